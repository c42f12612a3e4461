/*
 * Runs saving, clearing and following of deadline reminders against one shared list of scheduled
 * notifications, under a fixed time zone and a fake clock. Results are checked in two ways: by
 * what was passed to `notifications.schedule`, and by which identifiers can be read back
 * afterwards. That list outlives a single test, so it is emptied after each one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { notifications } from '@/platform/notifications';
import type { ApplicationRequirementsResult } from '@/services/applications/ApplicationRequirementsResult';
import type { DeadlineDays } from '@/services/applications/deadlines';
import { applicationDeadlineUtils } from './applicationDeadlineUtils';
import { followDeadlines } from './followDeadlines';
import { savedListDeadlineUtils } from './savedListDeadlineUtils';
import { scheduledReminders } from './scheduledReminders';

const { getDeadlines, saveAllDeadlines, clearAllDeadlines, getAllDeadlinesNotifications } = savedListDeadlineUtils;

const requirements = (row: object) =>
  ({ ApplicationRequirementsData: [row] }) as unknown as ApplicationRequirementsResult;
/**
 * The spy has no replacement, so the real `schedule` still runs and `read` can find what was put
 * there.
 */
const scheduled = vi.spyOn(notifications, 'schedule');

beforeEach(() => {
  vi.stubEnv('TZ', 'America/Los_Angeles');
  vi.useFakeTimers({ now: new Date('2025-10-31T17:00:00Z') }); // ten in the morning there
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(async () => {
  await scheduledReminders.cancel(await scheduledReminders.read());
  scheduled.mockClear();
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

test('reminders ring at nine by the clock of the day, whatever the clocks did since', async () => {
  const deadlines = getDeadlines(
    requirements({ ea_1_dt: '2025-10-31', ed_1_dt: '2025-11-01', regular_deadline: '2026-01-01' }),
  );
  // what is due today can't be reminded of any more
  expect(deadlines.map(({ type }) => type)).toEqual(['Early Decision I Deadline', 'Regular Decision Deadline']);

  // `getDeadlines` returns each deadline with `enabled: false`; saved like that, they would be
  // cancelled instead of scheduled.
  await saveAllDeadlines(
    42,
    'River College',
    deadlines.map((deadline) => ({ ...deadline, enabled: true })),
  );
  // Nine o'clock is 16:00 UTC on 1 November (UTC-7) but 17:00 UTC on 1 January (UTC-8), after the
  // clocks went back.
  expect(scheduled.mock.calls.map(([{ identifier, date }]) => [identifier, date.toISOString()])).toEqual([
    ['42-Early Decision I Deadline', '2025-11-01T16:00:00.000Z'],
    ['42-Regular Decision Deadline', '2026-01-01T17:00:00.000Z'],
  ]);
  expect(scheduled.mock.calls[0]?.[0]).toMatchObject({
    body: "River College's Early Decision I Deadline is due today. Check the application requirements now!",
    data: { link: 'application/42' },
  });
});

/**
 * Months count from 0, so this is 5 November, still ahead of the fake clock; a past time would be
 * skipped with a warning.
 */
const remind = (inunId: number, label: string) =>
  applicationDeadlineUtils.scheduleDeadlineNotification(
    `${inunId}-${label}`,
    inunId,
    new Date(2025, 10, 5),
    'River College',
    label,
  );

test('one school at a time: others keep theirs, and so does a deadline that was not offered', async () => {
  await remind(4, 'Regular Decision Deadline');
  await remind(42, 'Early Action I Deadline');
  await remind(42, 'Regular Decision Deadline');

  const offered = getDeadlines(requirements({ regular_deadline: '2025-11-05' }));
  expect(await getAllDeadlinesNotifications(42, offered)).toMatchObject([{ enabled: true }]);
  // `offered` itself still says `enabled: false`, as the lookup returned copies. Saving it
  // therefore cancels the regular reminder, while Early Action I, absent from the list, stays.
  await saveAllDeadlines(42, 'River College', offered);
  expect(await scheduledReminders.read()).toEqual(['4-Regular Decision Deadline', '42-Early Action I Deadline']);
  await clearAllDeadlines(42);
  expect(await scheduledReminders.read()).toEqual(['4-Regular Decision Deadline']);
});

test('reminders follow deadlines that a school moves or drops', async () => {
  for (const label of ['Early Action I', 'Early Decision I', 'Regular Decision']) await remind(42, `${label} Deadline`);
  await remind(4, 'Regular Decision Deadline'); // a school that isn't on the device any more
  // Forgets the four calls made above, not the reminders, so that only calls by `followDeadlines`
  // count.
  scheduled.mockClear();

  // One case each: a day already past and a dropped date both cancel, and a move from the 5th to
  // the 7th reschedules.
  const school = { inun_id: 42, ea_1_dt: '2025-10-20', ed_1_dt: null, regular_deadline: '2025-11-07' };
  await followDeadlines([school as DeadlineDays]);
  expect(await scheduledReminders.read()).toEqual(['4-Regular Decision Deadline', '42-Regular Decision Deadline']);
  // The row has no school name: the text is carried over from the existing reminder, and only the
  // date changes.
  expect(scheduled.mock.calls.map(([{ body, date }]) => [body, date])).toEqual([
    [expect.stringContaining("River College's Regular Decision Deadline is due today"), new Date(2025, 10, 7, 9)],
  ]);
  // The times now match, so a second run schedules nothing.
  await followDeadlines([school as DeadlineDays]);
  expect(scheduled).toHaveBeenCalledOnce();
});
