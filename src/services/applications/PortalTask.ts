/** One thing to do: from a checklist, or the student's own. */
export type PortalTask = {
  /** Begins with "temp-" until the back end has answered. */
  task_id: string;
  task: string;
  custom_title?: string;
  /** A calendar day; what follows the first ten letters doesn't count. */
  due_date: string | null;
  /** 1 to 3; none is 0 or null. */
  expected_effort: number | null;
  tag?: string;
  school_inun?: number;
  school_name: string;
  checklist_id?: string;
  checklist_title?: string;
  completed: boolean;
  completed_at: string | null;
};

/** The same task as the page of its school shows it. */
export type InstitutionalTask = {
  taskId: string;
  taskName: string;
  /** Null while the task is open. */
  completedAt: string | null;
  dueDate?: string | null;
  /** 0 to 3 */
  effortLevel?: number | null;
  tag?: string | null;
};

/** The tasks of the student's checklist for one school; one without a checklist has no id. */
export type InstitutionalTasksResponse = { checklistId?: string | null; tasks?: InstitutionalTask[] };

export type PortalTasksResponse = {
  tasks: PortalTask[];
  summary: { completed_tasks: number; total_tasks: number };
};

/** What the task editor sends. */
export type PortalTaskInput = {
  /** Only of a task that exists. */
  task_id?: string;
  title: string;
  tags: string;
  expectedEffort?: number | null;
  deadline?: string;
  /** An INUN id */
  school?: string;
};

export type TaskUpdateAction = 'complete' | 'activate' | 'delete';
export type TaskUpdate = { taskIds: string[]; action: TaskUpdateAction };
