import dayjs from 'dayjs';
import type { Theme } from '@/design/theme/lightTheme';
import type { ApplicationRequirementsResult } from '@/services/applications/ApplicationRequirementsResult';
import { scheduledReminders } from './scheduledReminders';

/** By whole days left; those below 0 are past. */
function getDeadlineColor(daysLeft: number, { colors }: Pick<Theme, 'colors'>): string {
  if (daysLeft < 0) return colors.neutrals[400];
  if (daysLeft <= 7) return colors.error[500];
  if (daysLeft <= 30) return colors.brand.orange;
  return colors.success[500];
}

/** Gives each screen rows of its own, which it may change. */
function processApplicationData<Row extends object, Essay>(
  data: ApplicationRequirementsResult<Row, Essay> | null | undefined,
): ApplicationRequirementsResult<Row, Essay> | null {
  return data
    ? { ...data, ApplicationRequirementsData: data.ApplicationRequirementsData.map((row) => ({ ...row })) }
    : null;
}

/** Without a label it is what all reminders of the school begin with. */
const getDeadlineNotificationIdentifier = (inunId: number | string, label: string): string => `${inunId}-${label}`;

/** At nine in the morning of the deadline, by the clock on the wall. */
export const getReminderTime = (deadline: Date): Date => dayjs(deadline).hour(9).startOf('hour').toDate();

async function scheduleDeadlineNotification(
  identifier: string,
  inunId: number | string,
  deadline: Date,
  schoolName: string,
  label: string,
): Promise<void> {
  const date = getReminderTime(deadline);
  if (date < new Date()) {
    console.warn(`[Notification] Skipped scheduling for ${identifier} - time already passed (${dayjs(date).format()})`);
    return;
  }
  await scheduledReminders.schedule({
    identifier,
    title: 'Reminder! You have a deadline coming up',
    body: `${schoolName}'s ${label} is due today. Check the application requirements now!`,
    data: { link: `application/${inunId}` },
    date,
  });
}

export const applicationDeadlineUtils = {
  getDeadlineColor,
  processApplicationData,
  getDeadlineNotificationIdentifier,
  scheduleDeadlineNotification,
};
