/*
 * Reads and changes one student's tasks in the database. A checklist's tasks come from the
 * checklists table, while the student's state of them is a JSON object in user_checklists, keyed
 * by task id; a task that the student adds is nothing but such a state, under a checklist of its
 * own. Reading joins the two and lets the student's values win. Writing touches only the states,
 * and each statement is limited to the student given to the constructor.
 */
import { randomUUID } from 'node:crypto';
import type { PGlite } from '@electric-sql/pglite';

/** A task's state as a student's checklist holds it. Those that a student adds have a title of their own. */
type Status = {
  completed: boolean;
  completed_at: string | null;
  order?: number;
  custom_title?: string;
  /**
   * Null means that the student's task has no day, while a missing value falls back to the day in
   * the checklist.
   */
  due_date?: string | null;
  expected_effort?: number | null;
  tag?: string;
  school_inun?: number;
};

type Row = {
  checklist_id: string;
  title: string;
  tasks: { task_id: string; task: string; tag: string; due_date: string | null }[];
  task_status: Record<string, Status>;
};

type TaskInput = {
  task_id?: string;
  title: string;
  tags?: string;
  expectedEffort?: number | null;
  deadline?: string | null;
  school?: string;
};

/** Where the tasks go that a student adds outside of any checklist. */
const ownChecklist = 'my-own';

/** A student's tasks. They live in the checklists, so that the app's synced copies and these answers agree. */
export class TaskList {
  private readonly database: PGlite;
  private readonly student: string;

  constructor(database: PGlite, student: string) {
    this.database = database;
    this.student = student;
  }

  async getAll() {
    const { rows } = await this.database.query<Row>(
      `SELECT checklist_id, title, tasks, task_status FROM user_checklists JOIN checklists USING (checklist_id)
       WHERE supabase_id = $1 ORDER BY checklist_id`,
      [this.student],
    );
    const names = await this.schoolNames(rows);
    // Goes through the states, not the checklist's tasks, so a task without a state isn't listed.
    // A row whose states are null adds nothing.
    const tasks = rows.flatMap((row) =>
      Object.entries(row.task_status ?? {})
        .sort(([, one], [, other]) => (one.order ?? 999) - (other.order ?? 999))
        .map(([task_id, status]) => {
          const known = row.tasks.find((task) => task.task_id === task_id);
          return {
            task_id,
            task: status.custom_title ?? known?.task ?? '',
            custom_title: status.custom_title,
            due_date: status.due_date === undefined ? (known?.due_date ?? null) : status.due_date,
            expected_effort: status.expected_effort ?? null,
            tag: status.tag ?? known?.tag ?? 'Other',
            school_inun: status.school_inun,
            school_name: names.get(status.school_inun ?? 0) ?? '',
            checklist_id: row.checklist_id,
            checklist_title: row.title,
            completed: status.completed,
            completed_at: status.completed_at,
          };
        }),
    );
    // the next one first, those without a day last
    const day = (task: (typeof tasks)[number]) => task.due_date?.slice(0, 10) || 'none';
    // Days are compared as text, and 'none' lands behind them because digits sort before letters.
    // The sort is stable, so tasks of the same day keep the order they got above.
    tasks.sort((one, other) => day(one).localeCompare(day(other)));
    const completed_tasks = tasks.filter((task) => task.completed).length;
    return { tasks, summary: { completed_tasks, total_tasks: tasks.length } };
  }

  /** What there is to do for one school: the checklist of the portal that takes its applications, and own tasks. */
  async getForSchool(inunId: number) {
    const { rows } = await this.database.query<{ checklist_id: string }>(
      `SELECT checklist_id FROM user_checklists JOIN checklists USING (checklist_id), application_requirements_json r
       WHERE supabase_id = $2 AND r.inun_id = $1 AND r.nested_portal_essays->0->>'portal_name' = app_portal->>'portal'`,
      [inunId, this.student],
    );
    // Null when no checklist fits; then nothing matches by checklist, and only tasks with this
    // school's number remain.
    const checklistId = rows[0]?.checklist_id ?? null;
    const { tasks } = await this.getAll();
    return {
      checklistId,
      tasks: tasks
        .filter((task) => task.school_inun === inunId || task.checklist_id === checklistId)
        .map((task) => ({
          taskId: task.task_id,
          taskName: task.task,
          dueDate: task.due_date,
          completedAt: task.completed_at,
          effortLevel: task.expected_effort,
          tag: task.tag,
        })),
    };
  }

  /**
   * Completing and activating merge two fields into a task's state, so its title, day and order
   * stay; deleting removes the whole key. An id that the student doesn't have changes nothing, as
   * the WHERE asks for the key.
   */
  async change(taskIds: string[], action: 'complete' | 'activate' | 'delete'): Promise<void> {
    const completed = action === 'complete';
    const change = JSON.stringify({ completed, completed_at: completed ? new Date().toISOString() : null });
    for (const id of taskIds) {
      await this.database.query(
        `UPDATE user_checklists SET updated_at = now(), task_status = ${
          action === 'delete' ? 'task_status - $2' : 'jsonb_set(task_status, ARRAY[$2], task_status->$2 || $3::jsonb)'
        } WHERE supabase_id = $1 AND task_status ? $2`,
        action === 'delete' ? [this.student, id] : [this.student, id, change],
      );
    }
  }

  async create(input: TaskInput): Promise<string> {
    const id = randomUUID();
    // The update below can only change a row that exists, so the first own task makes the row;
    // later calls find it and insert nothing.
    await this.database.query(
      `INSERT INTO user_checklists (id, supabase_id, checklist_id, task_status)
       SELECT gen_random_uuid(), $1, $2, '{}' WHERE NOT EXISTS
         (SELECT 1 FROM user_checklists WHERE supabase_id = $1 AND checklist_id = $2)`,
      [this.student, ownChecklist],
    );
    // Milliseconds are far above the 999 that getAll assumes for a missing order, so a new task
    // follows the older ones.
    const status: Status = { completed: false, completed_at: null, order: Date.now(), ...toStatus(input) };
    await this.database.query(
      `UPDATE user_checklists SET updated_at = now(), task_status = task_status || jsonb_build_object($3::text, $4::jsonb)
       WHERE supabase_id = $1 AND checklist_id = $2`,
      [this.student, ownChecklist, id, JSON.stringify(status)],
    );
    return id;
  }

  /** False when the student has no such task. */
  async update(input: TaskInput): Promise<boolean> {
    // The school is taken out before the merge, because toStatus leaves it out when none is given
    // and the old one would otherwise stay. The completed state and the order aren't part of the
    // input, so they survive.
    const { affectedRows } = await this.database.query(
      `UPDATE user_checklists SET updated_at = now(),
         task_status = jsonb_set(task_status, ARRAY[$2], (task_status->$2) - 'school_inun' || $3::jsonb)
       WHERE supabase_id = $1 AND task_status ? $2`,
      [this.student, input.task_id, JSON.stringify(toStatus(input))],
    );
    return (affectedRows ?? 0) > 0;
  }

  private async schoolNames(rows: Row[]): Promise<Map<number, string>> {
    const ids = rows.flatMap((row) =>
      Object.values(row.task_status ?? {}).flatMap(({ school_inun }) => school_inun ?? []),
    );
    const { rows: schools } = await this.database.query<{ id: number; name: string }>(
      `SELECT inun_id AS id, payload->>'NAME' AS name FROM schools_json WHERE inun_id = ANY($1)`,
      [ids],
    );
    // The keys must be numbers, since getAll looks a name up by the number in the state and a Map
    // doesn't match 5 with '5'.
    return new Map(schools.map(({ id, name }) => [Number(id), name]));
  }
}

/**
 * Fills tag, effort and day when they are left out, so an update without a deadline stores null,
 * which getAll takes as no day rather than the checklist's. A school of '5' becomes 5.
 */
const toStatus = ({ title, tags, expectedEffort, deadline, school }: TaskInput) => ({
  custom_title: title,
  tag: tags ?? 'Other',
  expected_effort: expectedEffort ?? null,
  due_date: deadline ?? null,
  ...(school && { school_inun: Number(school) }),
});
