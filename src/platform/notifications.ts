/*
 * Schedules and reads local reminders through expo-notifications, and translates the library's
 * objects into the app's smaller types. Loading the module already sets the handler for
 * notifications that arrive while the app is open. Asking for permission and scheduling both wait
 * for the Android channel first, which is created once and shared.
 */
import * as Expo from 'expo-notifications';
import type { NotificationPermissions, NotificationResponse, Notifications } from './notifications.types';

const channelId = 'reminders';

// without a handler, Android drops what comes due while the app is open
Expo.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: false,
  }),
});

/** Android shows nothing, and since version 13 doesn't even ask for the permission, before the app has a channel. */
let channel: Promise<unknown> | undefined;
function createChannel() {
  // The promise itself is kept, so calls that overlap wait for the same creation instead of
  // starting a second one.
  channel ??= Expo.setNotificationChannelAsync(channelId, {
    name: 'Reminders',
    importance: Expo.AndroidImportance.DEFAULT,
  });
  return channel;
}

/**
 * `granted` decides before `status` does. Without it, anything other than "undetermined" counts as
 * denied.
 */
const readPermissions = ({
  granted,
  status,
  canAskAgain,
}: Expo.NotificationPermissionsStatus): NotificationPermissions => ({
  status: granted ? 'granted' : status === 'undetermined' ? 'undetermined' : 'denied',
  canAskAgain,
});

const readResponse = ({ notification }: Expo.NotificationResponse): NotificationResponse => ({
  identifier: notification.request.identifier,
  data: notification.request.content.data ?? {},
});

export const notifications: Notifications = {
  getPermissions: async () => readPermissions(await Expo.getPermissionsAsync()),
  requestPermissions: async () => {
    await createChannel();
    return readPermissions(await Expo.requestPermissionsAsync());
  },
  schedule: async ({ identifier, title, body, data, date }) => {
    // The trigger below names this channel, so it has to exist by then, even if permission was
    // never asked for in this run.
    await createChannel();
    await Expo.scheduleNotificationAsync({
      identifier,
      content: { title, body, data },
      trigger: { type: Expo.SchedulableTriggerInputTypes.DATE, date, channelId },
    });
  },
  // Reading `value` as the moment relies on triggers of the DATE kind, the only kind that
  // `schedule` creates. Missing texts become empty ones, missing data an empty object.
  getScheduled: async () =>
    (await Expo.getAllScheduledNotificationsAsync()).map(({ identifier, content, trigger }) => ({
      identifier,
      title: content.title ?? '',
      body: content.body ?? '',
      data: content.data ?? {},
      // Android tells the moment, but the library's types don't
      date: new Date((trigger as unknown as { value: number }).value),
    })),
  cancel: (identifier) => Expo.cancelScheduledNotificationAsync(identifier),
  onResponse: (callback) => {
    const subscription = Expo.addNotificationResponseReceivedListener((response) => callback(readResponse(response)));
    return () => subscription.remove();
  },
  // For a tap that came before `onResponse` was listening, such as the one that opened the app.
  getLastResponse: () => {
    const response = Expo.getLastNotificationResponse();
    // Without a response, the library's empty answer is passed on as it is.
    return response && readResponse(response);
  },
};
