import { notifications } from '@/platform/notifications';

export const pushNotificationsReminder = {
  /** Whether the student still has to be asked. What can't be found out isn't asked for. */
  async shouldShowNotificationNoConditions(): Promise<boolean> {
    try {
      return (await notifications.getPermissions()).status !== 'granted';
    } catch (error) {
      console.error('The permission for notifications could not be read:', error);
      return false;
    }
  },
};
