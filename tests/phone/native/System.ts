import type { Device } from './device.types';
import { Views } from './views/Views';

type Emitter = { emit(name: string, payload: unknown): void };

/** What the parts of the native side share, and what a walk can do with the phone. */
export class System {
  readonly device: Device;
  readonly views: Views;
  /** What JavaScript offers to the native side, such as starting the app. */
  readonly callable = new Map<string, () => unknown>();
  /** Reminders that the app has set, by identifier. */
  readonly reminders = new Map<string, { content: object; moment: Date }>();
  /** What Android asks over the app; `press` tells whether there is such a button. */
  dialog?: { text: string; press(button: string): boolean };
  /** The page of the browser that the app has opened over itself. */
  browserPage?: string;
  /** How many pictures Skia has drawn. */
  drawings = 0;
  hasLeftApp = false;

  constructor(device: Device) {
    this.device = device;
    this.views = new Views(device);
  }

  /** Tells the app's listeners what has happened on the phone. */
  emit(name: string, payload?: unknown): void {
    (this.callable.get('RCTDeviceEventEmitter')?.() as Emitter | undefined)?.emit(name, payload);
  }

  startApp(): void {
    const registry = this.callable.get('AppRegistry')?.() as { runApplication(name: string, start: object): void };
    registry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  }

  /** What a store keeps when the app ends. */
  storeOf(name: string): Record<string, unknown> {
    this.device.storage[name] ??= {};
    return this.device.storage[name];
  }
}
