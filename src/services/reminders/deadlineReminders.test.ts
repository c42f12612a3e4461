import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { resettableStores } from '@/core/storage/resettableStores';
import { notifications } from '@/platform/notifications';
import type { ApplicationRequirementsResult } from '@/services/applications/ApplicationRequirementsResult';
import { applicationDeadlineUtils } from './applicationDeadlineUtils';
import { savedListDeadlineUtils } from './savedListDeadlineUtils';
import { scheduledReminders } from './scheduledReminders';

const { getDeadlines, saveAllDeadlines, clearAllDeadlines, getAllDeadlinesNotifications } = savedListDeadlineUtils;

const requirements = (row: object) =>
  ({ ApplicationRequirementsData: [row] }) as unknown as ApplicationRequirementsResult;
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

  await saveAllDeadlines(
    42,
    'River College',
    deadlines.map((deadline) => ({ ...deadline, enabled: true })),
  );
  expect(scheduled.mock.calls.map(([{ identifier, date }]) => [identifier, date.toISOString()])).toEqual([
    ['42-Early Decision I Deadline', '2025-11-01T16:00:00.000Z'],
    ['42-Regular Decision Deadline', '2026-01-01T17:00:00.000Z'],
  ]);
  expect(scheduled.mock.calls[0]?.[0]).toMatchObject({
    body: "River College's Early Decision I Deadline is due today. Check the application requirements now!",
    data: { link: 'application/42' },
  });
});

test('one school at a time: others keep theirs, and so does a deadline that was not offered', async () => {
  const remind = (inunId: number, label: string) =>
    applicationDeadlineUtils.scheduleDeadlineNotification(
      `${inunId}-${label}`,
      inunId,
      new Date(2025, 10, 5),
      'River College',
      label,
    );
  await remind(4, 'Regular Decision Deadline');
  await remind(42, 'Early Action I Deadline');
  await remind(42, 'Regular Decision Deadline');

  const offered = getDeadlines(requirements({ regular_deadline: '2025-11-05' }));
  expect(await getAllDeadlinesNotifications(42, offered)).toMatchObject([{ enabled: true }]);
  await saveAllDeadlines(42, 'River College', offered);
  expect(await scheduledReminders.read()).toEqual(['4-Regular Decision Deadline', '42-Early Action I Deadline']);
  await clearAllDeadlines(42);
  expect(await scheduledReminders.read()).toEqual(['4-Regular Decision Deadline']);
});

test('after a sign-out no reminder is left for the next student', async () => {
  const tomorrow = new Date(2025, 10, 1);
  for (const id of [4, 42]) {
    await applicationDeadlineUtils.scheduleDeadlineNotification(`${id}-x`, id, tomorrow, 'River College', 'x');
  }
  resettableStores.resetAll();
  await vi.waitFor(async () => expect(await scheduledReminders.read()).toEqual([]));
});
