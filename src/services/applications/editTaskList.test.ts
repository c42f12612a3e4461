/*
 * Checks the list edits that are shown before the back end answers: deleting, ticking, undoing and
 * adding tasks. The helpers build small lists whose summary is counted from the tasks, so an
 * expected count follows from the tasks given.
 */
import { expect, test } from 'vitest';
import { addTask, changeTasks, isBeingCreated, restoreTasks } from './editTaskList';
import type { PortalTask, PortalTasksResponse } from './PortalTask';

const toTask = (task_id: string, more: Partial<PortalTask> = {}): PortalTask => ({
  task_id,
  task: task_id,
  due_date: null,
  expected_effort: null,
  school_name: '',
  completed: false,
  completed_at: null,
  ...more,
});
const toList = (...tasks: PortalTask[]): PortalTasksResponse => ({
  tasks,
  summary: { completed_tasks: tasks.filter(({ completed }) => completed).length, total_tasks: tasks.length },
});
const idsOf = (list: PortalTasksResponse) => list.tasks.map(({ task_id }) => task_id);

test('a deletion that fails late brings its own task back, not what was deleted or added since', () => {
  const before = toList(toTask('a', { completed: true }), toTask('b'), toTask('c'));
  const withoutA = changeTasks(before, { taskIds: ['a'], action: 'delete' });
  const since = changeTasks(withoutA, { taskIds: ['b'], action: 'delete' });
  // Stands for a task that arrived after the deletion, so the earlier list doesn't know it.
  const now = { ...since, tasks: [...since.tasks, toTask('new')] };

  // Only `a` is named as failed: it returns to its old first place, `b` stays deleted though the
  // earlier list has it, and `new` follows at the end.
  const restored = restoreTasks(now, before, ['a']);
  expect(idsOf(restored)).toEqual(['a', 'c', 'new']);
  // Counted afresh: `a` is the one completed task among three.
  expect(restored.summary).toEqual({ completed_tasks: 1, total_tasks: 3 });
});

test('a ticked task is done now, an opened one never was', () => {
  const list = toList(toTask('a'), toTask('b', { completed: true, completed_at: '2025-01-01T00:00:00.000Z' }));
  // An id that isn't in the list changes nothing and raises no error.
  const ticked = changeTasks(list, { taskIds: ['a', 'unknown'], action: 'complete' });
  expect(ticked.tasks[0]).toMatchObject({ completed: true, completed_at: expect.stringMatching(/Z$/) });
  expect(ticked.summary.completed_tasks).toBe(2);
  const opened = changeTasks(ticked, { taskIds: ['b'], action: 'activate' });
  expect(opened.tasks[1]).toMatchObject({ completed: false, completed_at: null });
});

test('a new task stands at the end and waits for its id', () => {
  // The last task serves as the pattern for a new one, so it carries values here that must not be
  // passed on.
  const list = toList(toTask('a', { completed: true, custom_title: 'Old', due_date: '2025-11-01', school_inun: 4 }));
  const added = addTask(list, { title: 'Visit', tags: 'Other', expectedEffort: 0 }).tasks.at(-1);
  expect(added).toMatchObject({ task: 'Visit', tag: 'Other', due_date: null, completed: false });
  expect(added).not.toHaveProperty('custom_title');
  expect(added?.school_inun).toBeUndefined();
  expect(added && isBeingCreated(added)).toBe(true);
  // Without a last task there is no pattern, and the list comes back unchanged.
  expect(addTask(toList(), { title: 'Visit', tags: 'Other' }).tasks).toEqual([]);
});
