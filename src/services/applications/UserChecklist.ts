/** What is kept of a task, under the task's id. */
export type TaskStatusEntry = {
  completed: boolean;
  /** When it was last ticked or unticked, as ISO text. */
  completed_at?: string | null;
  order?: number;
  /** The title of a task that the student added; such a task is not among the checklist's own. */
  custom_title?: string;
};

export type SortedTask = TaskStatusEntry & {
  taskId: string;
  /** The text of the checklist's own task. */
  task?: string;
};

/** One of the checklists that a student was given, with how far the student is. */
export type UserChecklist = {
  checklist_id: string;
  title: string;
  description: string;
  /** Null unless the checklist is meant for some students only. */
  segment: unknown;
  app_portal: { portal: string } | null;
  tasks: { task_id: string; task: string; due_date?: string | null }[];
  task_status: Record<string, TaskStatusEntry>;
  /** The entries of `task_status` in the order to show them in. */
  sortedTaskStatus: SortedTask[];
};
