import type { PortalTask, PortalTaskInput, PortalTasksResponse, TaskUpdate } from './PortalTask';

/*
 * What a change does to the list that the student sees, before the back end has answered.
 */

export function changeTasks(list: PortalTasksResponse, { taskIds, action }: TaskUpdate): PortalTasksResponse {
  if (action === 'delete')
    return recount(
      list,
      list.tasks.filter(({ task_id }) => !taskIds.includes(task_id)),
    );
  const completed = action === 'complete';
  const change = { completed, completed_at: completed ? new Date().toISOString() : null };
  return recount(
    list,
    list.tasks.map((task) => (taskIds.includes(task.task_id) ? { ...task, ...change } : task)),
  );
}

/** After a failure: the tasks of that change as they were, and all others as they have become since. */
export function restoreTasks(now: PortalTasksResponse, before: PortalTasksResponse, taskIds: string[]) {
  const current = new Map(now.tasks.map((task) => [task.task_id, task]));
  const earlier = before.tasks.flatMap((task) => {
    const kept = taskIds.includes(task.task_id) ? task : current.get(task.task_id);
    return kept ?? [];
  });
  const known = new Set(before.tasks.map(({ task_id }) => task_id));
  return recount(now, [...earlier, ...now.tasks.filter(({ task_id }) => !known.has(task_id))]);
}

/** What only the back end knows is taken from the last task, until the list has been read again. */
export function addTask(list: PortalTasksResponse, input: PortalTaskInput): PortalTasksResponse {
  const last = list.tasks.at(-1);
  if (!last) return list;
  const { custom_title: _, ...rest } = last;
  const task = { ...rest, ...toTask(input), task_id: `${TEMPORARY}${new Date().toISOString()}`, completed: false };
  return {
    ...list,
    tasks: [...list.tasks, task],
    summary: { ...list.summary, total_tasks: list.summary.total_tasks + 1 },
  };
}

export const editTask = (list: PortalTasksResponse, input: PortalTaskInput): PortalTasksResponse => ({
  ...list,
  tasks: list.tasks.map((task) => (task.task_id === input.task_id ? { ...task, ...toTask(input) } : task)),
});

const TEMPORARY = 'temp-';
/** The back end doesn't know it yet, so nothing can be done with it. */
export const isBeingCreated = ({ task_id }: Pick<PortalTask, 'task_id'>): boolean => task_id.startsWith(TEMPORARY);

const toTask = ({ title, tags, expectedEffort, deadline, school }: PortalTaskInput) => ({
  task: title,
  tag: tags,
  expected_effort: expectedEffort ?? null,
  due_date: deadline ?? null,
  school_inun: school ? Number(school) : undefined,
});

const recount = (list: PortalTasksResponse, tasks: PortalTask[]): PortalTasksResponse => ({
  ...list,
  tasks,
  summary: {
    ...list.summary,
    completed_tasks: tasks.filter(({ completed }) => completed).length,
    total_tasks: tasks.length,
  },
});
