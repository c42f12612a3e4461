type Listener = (payload?: unknown) => void;

const listeners = new Map<string, Set<Listener>>();

/** Carries the few events between parts of the app that don't know each other; their names are in `NOVARI_EVENTS`. */
export const EventHandler = {
  on(event: string, listener: Listener): void {
    const known = listeners.get(event) ?? new Set();
    listeners.set(event, known.add(listener));
  },
  emit(event: string, payload?: unknown): void {
    for (const listener of [...(listeners.get(event) ?? [])]) listener(payload);
  },
  removeListener(event: string, listener: Listener): void {
    listeners.get(event)?.delete(listener);
  },
};
