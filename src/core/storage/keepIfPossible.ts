import { kvStore } from './kvStore';

/** Stores what the app can do without. On a full device it holds until the app closes, and nothing else fails for it. */
export function keepIfPossible(key: string, value: string): void {
  try {
    kvStore.set(key, value);
  } catch (error) {
    console.warn('[Storage] Could not be kept:', key, error);
  }
}
