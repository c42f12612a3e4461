/*
 * Pins down how a due date becomes an urgency, and how checklist rows become the summary and the
 * short list of upcoming tasks. Both tests pass in the same fixed moment, so the results don't
 * depend on the day they run.
 */
import { expect, test, vi } from 'vitest';
import {
  type ChecklistRow,
  calculateTaskSummary,
  getUpcomingTasks,
  getUrgency,
  readBackpackTasks,
} from './readBackpackTasks';

/**
 * Months count from 0, so this is 4 March. The late hour matters: measured from 23:30 and not from
 * midnight, a task due today would round to -1 and be overdue.
 */
const now = new Date(2026, 2, 4, 23, 30);

test.each([
  { due: '2026-03-03', daysToDue: -1, priority: 'overdue' },
  { due: '2026-03-04', daysToDue: 0, priority: 'next7days' },
  // the clocks change between: that week is an hour short
  { due: '2026-03-11', daysToDue: 7, priority: 'next7days' },
  { due: '2026-03-12T00:00:00.000Z', daysToDue: 8, priority: 'future' },
  { due: 'soon', priority: 'future' },
  { due: null, priority: 'none' },
])('late on 4 March, a task due on $due is "$priority"', ({ due, ...urgency }) => {
  // What is left of each case after due is the whole expected result, so a daysToDue fails the
  // cases that list none.
  expect(getUrgency(due, now)).toEqual(urgency);
});

/**
 * Each task is named after its id, so the expected names below read as ids unless a custom title
 * replaces them.
 */
const row = (checklist_id: string, days: Record<string, string | null>, status: object): ChecklistRow => ({
  checklist_id,
  title: `${checklist_id} list`,
  tasks: JSON.stringify(Object.entries(days).map(([task_id, due_date]) => ({ task_id, task: task_id, due_date }))),
  task_status: JSON.stringify(status),
});

test('tasks count by what is left to do, and the next three are listed in order', () => {
  // The damaged row is logged on purpose.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const tasks = readBackpackTasks(
    [
      row(
        'essay',
        { late: '2026-03-01', today: '2026-03-04', ticked: '2026-03-14', far: '2026-04-04', month: '2026-04-03' },
        {
          late: { completed: false },
          today: { completed: false, order: 2, custom_title: 'Call grandma' },
          ticked: { completed: true },
          far: { completed: false },
          month: {},
          'my own': { completed: false, custom_title: 'Not one of the list' },
        },
      ),
      { ...row('damaged', {}, {}), task_status: '{' },
      row('money', { form: '2026-03-04' }, { form: { completed: false, order: 1 } }),
    ],
    now,
  );
  // Open are late, today, far, month and form; month has no completed flag at all. "my own" has no
  // definition and drops out.
  expect(calculateTaskSummary(tasks)).toEqual({
    overdue: 1,
    next7days: 2,
    completed: 1,
    incomplete: 5,
    displayValue: '1 tasks',
  });
  const upcoming = getUpcomingTasks(tasks);
  // form and today are both due on day 0, so order 1 goes before order 2 although its checklist
  // comes later. ticked follows on day 10.
  expect(upcoming.tasks.map(({ task }) => task)).toEqual(['form', 'Call grandma', 'ticked']);
  // month is exactly 30 days away and counts as upcoming; far, at 31, doesn't. With form, today
  // and ticked that makes 4.
  expect(upcoming).toMatchObject({ count: 5, totalUpcomingCount: 4 });
  expect(calculateTaskSummary(tasks.filter(({ taskId }) => taskId !== 'late')).displayValue).toBe('2 due soon');
  vi.restoreAllMocks();
});
