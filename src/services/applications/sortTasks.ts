import type { SortedTask, TaskStatusEntry, UserChecklist } from './UserChecklist';

/** The tasks by their order; those without one come last, as they are stored. */
export function sortTasks(tasks: UserChecklist['tasks'], statuses: Record<string, TaskStatusEntry>): SortedTask[] {
  const place = ({ order }: SortedTask) => order ?? Number.MAX_VALUE;
  return Object.entries(statuses)
    .map(([taskId, entry]) => ({
      ...entry,
      taskId,
      task: tasks.find((task) => task.task_id === taskId)?.task,
      completed: entry.completed === true,
    }))
    .sort((first, second) => place(first) - place(second));
}
