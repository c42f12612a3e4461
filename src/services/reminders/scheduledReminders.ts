import { attempt } from '@/core/queryCache/attempt';
import { queryClient } from '@/core/queryCache/queryClient';
import { getKey } from '@/core/queryCache/rqUtils';
import { notifications } from '@/platform/notifications';
import type { ScheduledNotification } from '@/platform/notifications.types';

/**
 * The reminders that wait on this device, by identifier. The device's list is the only record of them, so whatever
 * changes it goes through here: then every bell and switch of the app shows the change.
 */
export const scheduledReminders = {
  getKey: () => getKey(['has-notifications-enabled-saved-list']),
  read: async (): Promise<string[]> => (await notifications.getScheduled()).map(({ identifier }) => identifier),
  /** Takes the place of an earlier one with the same identifier. */
  schedule: (reminder: ScheduledNotification): Promise<void> => tellReaders(() => notifications.schedule(reminder)),
  cancel: (identifiers: string[]): Promise<void> =>
    tellReaders(async () => {
      for (const identifier of identifiers) await notifications.cancel(identifier);
    }),
};

async function tellReaders(change: () => Promise<void>): Promise<void> {
  try {
    await attempt(change);
  } finally {
    // some may have been changed before one failed
    await queryClient.invalidateQueries({ queryKey: scheduledReminders.getKey() });
  }
}
