/*
 * Keeps the permission answer and the scheduled list as JSON in a browser store and reads them
 * afresh on each call, so no copy in memory can grow stale. Scheduling and cancelling rewrite the
 * whole list, then report what was asked. A custom window event takes the pressed entry off the
 * list and hands it to the listeners that `onResponse` has gathered.
 */
import { browserStore } from './browserStore.web';
import { confirm } from './confirm.web';
import type {
  LocalNotification,
  NotificationPermissions,
  NotificationResponse,
  Notifications,
} from './notifications.types';
import { report } from './report.web';

/**
 * JSON has no dates, so the moment is kept as ISO text and `getScheduled` turns it back into a
 * `Date`.
 */
type Scheduled = LocalNotification & { date: string };

const store = browserStore('notifications');
const listeners = new Set<(response: NotificationResponse) => void>();

const readPermissions = (): NotificationPermissions =>
  JSON.parse(store.get('permissions') ?? '{"status":"undetermined","canAskAgain":true}');

const readScheduled = (): Scheduled[] => JSON.parse(store.get('scheduled') ?? '[]');
const writeScheduled = (scheduled: Scheduled[]) => store.set('scheduled', JSON.stringify(scheduled));

/**
 * A browser can't show a notification at a later time. The list is kept all the same, and a test presses an entry with
 * `dispatchEvent(new CustomEvent('novari:notification', { detail: identifier }))` on the window.
 */
if (typeof window !== 'undefined') {
  window.addEventListener('novari:notification', (event) => {
    const pressed = readScheduled().find(({ identifier }) => identifier === (event as CustomEvent).detail);
    if (!pressed) return;
    // The entry goes before the listeners hear of it: one that reads the list no longer finds it,
    // and pressing the same identifier again does nothing.
    writeScheduled(readScheduled().filter(({ identifier }) => identifier !== pressed.identifier));
    for (const listener of listeners) listener({ identifier: pressed.identifier, data: pressed.data });
  });
}

export const notifications: Notifications = {
  getPermissions: async () => readPermissions(),
  requestPermissions: async () => {
    const before = readPermissions();
    // Once granted, or refused twice (`canAskAgain` is false by then), the stored answer comes
    // back without a dialog.
    if (before.status === 'granted' || !before.canAskAgain) return before;
    const granted = await confirm({
      title: 'Allow Novari to send you notifications?',
      confirmText: 'Allow',
      cancelText: 'Don’t allow',
    });
    // as on a phone, the second refusal is the last question
    const after: NotificationPermissions = granted
      ? { status: 'granted', canAskAgain: true }
      : { status: 'denied', canAskAgain: before.status === 'undetermined' };
    store.set('permissions', JSON.stringify(after));
    return after;
  },
  schedule: async ({ date, ...notification }) => {
    const others = readScheduled().filter(({ identifier }) => identifier !== notification.identifier);
    writeScheduled([...others, { ...notification, date: date.toISOString() }]);
    report('notifications', 'schedule', { ...notification, date });
  },
  // Entries whose moment has passed are only left out of the answer. They stay in the store, so
  // the window event can still press them.
  getScheduled: async () =>
    readScheduled()
      .map(({ date, ...notification }) => ({ ...notification, date: new Date(date) }))
      .filter(({ date }) => date > new Date()),
  cancel: async (identifier) => {
    writeScheduled(readScheduled().filter((scheduled) => scheduled.identifier !== identifier));
    report('notifications', 'cancel', { identifier });
  },
  onResponse: (callback) => {
    listeners.add(callback);
    return () => listeners.delete(callback);
  },
  getLastResponse: () => null,
};
