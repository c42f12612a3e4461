/** A task of one of the student's checklists. What the student's own entry holds besides stays on it. */
export type BackpackTask = {
  taskId: string;
  task: string;
  due_date?: string | null;
  completed?: boolean;
  completed_at?: string | null;
  order?: number | null;
  custom_title?: string | null;
  /** Calendar days from today; negative once the day has passed. */
  daysToDue?: number;
  priority: 'overdue' | 'next7days' | 'future' | 'none';
  checklist_title: string;
  checklist_id: string;
};

export type BackpackTaskSummary = {
  overdue: number;
  next7days: number;
  completed: number;
  incomplete: number;
  /** What presses most, in two words. */
  displayValue: string | null;
};

export type BackpackUpcomingTasks = {
  /** The next three. */
  tasks: BackpackTask[];
  /** Every task that isn't done, whenever it is due. */
  count: number;
  /** Every task of the next 30 days, done or not. */
  totalUpcomingCount: number;
};

export type BackpackEntityDetails = {
  /** INUN id of a school, provider id of a programme provider. */
  entityId: number | string;
  entityType: 'school' | 'institution';
  name: string;
  imageUrl: string | null;
};

/** The student's progress in numbers. */
export type BackpackCounts = {
  /** Cards of the feed that were seen or answered. */
  prompts: number;
  /** Saved schools and programme providers. */
  schools: number;
  schoolsOnly: number;
  /** Tasks that aren't done. */
  tasks: number;
  checklists: number;
  essays: number;
  resources: number;
  /** Liked and super-liked cards, careers apart. */
  interests: number;
  careerPaths: number;
  superlikes: number;
  /** Matches that wait for an answer. */
  recs: number;
  latestSavedSchool: BackpackEntityDetails | null;
  taskSummary: BackpackTaskSummary;
  upcomingTasks: BackpackUpcomingTasks;
};

export const noCounts: BackpackCounts = {
  prompts: 0,
  schools: 0,
  schoolsOnly: 0,
  tasks: 0,
  checklists: 0,
  essays: 0,
  resources: 0,
  interests: 0,
  careerPaths: 0,
  superlikes: 0,
  recs: 0,
  latestSavedSchool: null,
  taskSummary: { overdue: 0, next7days: 0, completed: 0, incomplete: 0, displayValue: null },
  upcomingTasks: { tasks: [], count: 0, totalUpcomingCount: 0 },
};
