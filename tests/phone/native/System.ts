import type { Device } from './device.types';
import { Views } from './views/Views';

type Reminder = { content: object; moment: Date };
type Emitter = { emit(name: string, payload: unknown): void };

/** What the parts of the native side share, and what a walk can do with the phone. */
export class System {
  readonly device: Device;
  readonly views: Views;
  /** What JavaScript offers to the native side, such as starting the app. */
  readonly callable = new Map<string, () => unknown>();
  /** What Android asks over the app; `press` tells whether there is such a button. */
  dialog?: { text: string; press(button: string): boolean; goBack(): void };
  /** What the app has handed over to another one: a text, or a file's address. */
  shared?: string;
  /** Every film's player, by the number that its view knows. */
  readonly players: { playing: boolean; source: { uri: string } }[] = [];
  /** The page of the browser that the app has opened over itself. */
  browserPage?: string;
  /** The address that the app has left to Android: a page for the browser, or a mail. */
  leftToAndroid?: string;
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

  /** What Android tells of a reminder that the student has pressed. */
  answerTo(reminder: string): object {
    return { notification: { request: { identifier: reminder, content: this.reminders[reminder]?.content } } };
  }

  /** The student presses a reminder while the app runs. */
  pressReminder(reminder: string): void {
    globalThis.expo.modules.ExpoNotificationsEmitter?.emit('onDidReceiveNotificationResponse', this.answerTo(reminder));
  }

  startApp(): void {
    const registry = this.callable.get('AppRegistry')?.() as { runApplication(name: string, start: object): void };
    registry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  }

  /** What the app has set, by identifier. Android keeps it when the app ends. */
  get reminders(): Record<string, Reminder> {
    return this.storeOf('reminders') as Record<string, Reminder>;
  }

  /** What a store keeps when the app ends. */
  storeOf(name: string): Record<string, unknown> {
    this.device.storage[name] ??= {};
    return this.device.storage[name];
  }
}
