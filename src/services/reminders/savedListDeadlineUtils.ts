import { type Deadline, type DeadlineDays, getDeadlines, isPast } from '@/services/applications/deadlines';
import { applicationDeadlineUtils } from './applicationDeadlineUtils';
import { scheduledReminders } from './scheduledReminders';

const { getDeadlineNotificationIdentifier, scheduleDeadlineNotification } = applicationDeadlineUtils;

/** `enabled`: a reminder is on, or is to be. */
export type DeadlineReminder = Deadline & { enabled: boolean };

/** The reminders of one saved school. */
export const savedListDeadlineUtils = {
  /** The deadlines that are still to come. */
  getDeadlines: (
    requirements: { ApplicationRequirementsData: DeadlineDays[] } | null | undefined,
  ): DeadlineReminder[] =>
    (requirements?.ApplicationRequirementsData ?? [])
      .flatMap(getDeadlines)
      .filter((deadline) => !isPast(deadline))
      .map((deadline) => ({ ...deadline, enabled: false })),

  /** The same deadlines, with the reminders that are on at this moment. */
  async getAllDeadlinesNotifications(inunId: number, deadlines: DeadlineReminder[]): Promise<DeadlineReminder[]> {
    const scheduled = await scheduledReminders.read();
    return deadlines.map((deadline) => ({
      ...deadline,
      enabled: scheduled.includes(getDeadlineNotificationIdentifier(inunId, deadline.type)),
    }));
  },

  async clearAllDeadlines(inunId: number): Promise<void> {
    const prefix = getDeadlineNotificationIdentifier(inunId, '');
    const scheduled = await scheduledReminders.read();
    await scheduledReminders.cancel(scheduled.filter((identifier) => identifier.startsWith(prefix)));
  },

  /** One entry for all schools: the device has one list. */
  getDeadlinesQueryKey: scheduledReminders.getKey,

  /** A reminder of a deadline that isn't among these stays: today's may still have to ring. */
  async saveAllDeadlines(inunId: number, schoolName: string, deadlines: DeadlineReminder[]): Promise<void> {
    const toIdentifier = ({ type }: DeadlineReminder) => getDeadlineNotificationIdentifier(inunId, type);
    await scheduledReminders.cancel(deadlines.filter(({ enabled }) => !enabled).map(toIdentifier));
    for (const deadline of deadlines.filter(({ enabled }) => enabled)) {
      await scheduleDeadlineNotification(toIdentifier(deadline), inunId, deadline.date, schoolName, deadline.type);
    }
  },
};
