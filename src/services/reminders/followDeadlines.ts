import { notifications } from '@/platform/notifications';
import { type DeadlineDays, getDeadlines } from '@/services/applications/deadlines';
import { applicationDeadlineUtils, getReminderTime } from './applicationDeadlineUtils';
import { scheduledReminders } from './scheduledReminders';

/**
 * A school may move a deadline, or drop it: the reminders that are on move along, or go. Those of schools that aren't
 * among these stay as they are.
 */
export async function followDeadlines(schools: DeadlineDays[]): Promise<void> {
  const times = new Map(
    schools.flatMap((school) =>
      getDeadlines(school).map(({ type, date }) => [toIdentifier(school, type), getReminderTime(date)] as const),
    ),
  );
  const prefixes = schools.map((school) => toIdentifier(school, ''));

  for (const reminder of await notifications.getScheduled()) {
    if (!prefixes.some((prefix) => reminder.identifier.startsWith(prefix))) continue;
    const date = times.get(reminder.identifier);
    if (date?.getTime() === reminder.date.getTime()) continue;
    if (date && date > new Date()) await scheduledReminders.schedule({ ...reminder, date });
    else await scheduledReminders.cancel([reminder.identifier]);
  }
}

const toIdentifier = ({ inun_id }: DeadlineDays, label: string) =>
  applicationDeadlineUtils.getDeadlineNotificationIdentifier(inun_id, label);
