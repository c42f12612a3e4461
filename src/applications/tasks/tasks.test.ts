/*
 * Checks the pure functions behind the task list and the task form: filtering, short titles,
 * due-date colours, and the way from form to request and back. Date tests stub the time zone
 * before they build any date, because local midnight is a different instant in each zone.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { lightTheme } from '@/design/theme/lightTheme';
import type { PortalTask } from '@/services/applications/PortalTask';
import { findChecklists, findSchools, getDueDateColor, showTasks, toShortTitle } from './taskFilters';
import { taskSchema, toTaskForm, toTaskInput } from './taskForm';

// A stubbed TZ would otherwise carry over into the tests that follow.
afterEach(() => vi.unstubAllEnvs());

const toTask = (task_id: string, school_name: string, checklist_id: string, checklist_title = checklist_id) =>
  ({ task_id, task: task_id, school_name, checklist_id, checklist_title }) as PortalTask;

test('each filter offers what the other one leaves over', () => {
  const tasks = [
    toTask('1', 'River College', 'own'),
    toTask('2', 'Hill University', 'own'),
    toTask('3', '', 'letters'),
    toTask('4', 'River College', 'letters'),
    toTask('5', 'River College', 'nameless', ''),
  ];
  // The lower-case school still has to match "River College". Of the five tasks only 4 meets both
  // filters: 1 and 5 have another checklist, 2 fails twice, 3 names no school.
  const filters = { school: 'river college', checklistId: 'letters' };
  expect(showTasks(tasks, filters).map(({ task_id }) => task_id)).toEqual(['4']);
  expect(findSchools(tasks, filters)).toEqual(['River College']);
  // The chosen school must not narrow the schools on offer, or the student could not switch to
  // another.
  expect(findSchools(tasks, { school: 'Hill University' })).toEqual(['River College', 'Hill University']);
  expect([...findChecklists(showTasks(tasks, { school: 'River College' })).keys()]).toEqual(['own', 'letters']);
});

test.each([
  ['Application Checklist', 'Application Checklist'],
  ['State Apply Application Checklist', 'State Apply'],
  ['Paying for college', 'Paying for college'],
])('the checklist "%s" is offered as "%s"', (title, short) => {
  expect(toShortTitle(title)).toBe(short);
});

// Months count from zero, so 9 is October. Los Angeles leaves summer time on 2 November 2025:
// midnight on the 1st to midnight on the 8th is 169 hours, which divided by 24 and rounded up
// would wrongly give eight days.
test.each([
  { due: 'yesterday', day: 31, month: 9, color: lightTheme.colors.error[700] },
  { due: 'today', day: 1, month: 10, color: lightTheme.colors.error[500] },
  { due: 'in seven days, after the clocks have changed', day: 8, month: 10, color: lightTheme.colors.error[500] },
  { due: 'in eight days', day: 9, month: 10, color: lightTheme.colors.brand.orange },
  { due: 'in 31 days', day: 2, month: 11, color: lightTheme.colors.success[500] },
])('the colour of a task that is due $due', ({ day, month, color }) => {
  vi.stubEnv('TZ', 'America/Los_Angeles');
  expect(getDueDateColor(new Date(2025, month, day), lightTheme, new Date(2025, 10, 1, 23, 30))).toBe(color);
});

test('a new task sends only what was chosen', () => {
  const form = taskSchema.parse({ ...toTaskForm(), title: 'Visit' });
  // Compared as JSON because undefined fields drop out there, while a null would show.
  expect(JSON.stringify(toTaskInput(form))).toBe('{"title":"Visit","tags":"Other","expectedEffort":0}');
  expect(taskSchema.safeParse(toTaskForm()).error?.issues[0]?.message).toBe('Task title is required');
});

// One zone on each side of UTC: local midnight on 1 November is 07:00 UTC that day in Los Angeles,
// but 11:00 UTC on 31 October in Auckland.
test.each(['America/Los_Angeles', 'Pacific/Auckland'])('in %s a due date stays the day that was chosen', (zone) => {
  vi.stubEnv('TZ', zone);
  const { deadline } = toTaskInput({ ...toTaskForm(), title: 'Visit', deadline: new Date(2025, 10, 1) });
  expect(toTaskForm({ ...toTask('1', '', ''), due_date: deadline ?? null }).deadline).toEqual(new Date(2025, 10, 1));
});
