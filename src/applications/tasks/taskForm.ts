/*
 * Defines the values of the task form and converts them in both directions. A stored task becomes
 * form values through toTaskForm, taskSchema checks them on saving, and toTaskInput turns them
 * into what the back end takes.
 */
import dayjs from 'dayjs';
import { z } from 'zod';
import { readStoredDay } from '@/core/utils/calendarDay';
import type { PortalTask, PortalTaskInput } from '@/services/applications/PortalTask';

/**
 * The tag picker uses each text as both id and title. A stored tag that isn't written exactly like
 * one of these shows as an empty field.
 */
export const taskTags = [
  'Research & List Building',
  'Essays',
  'Scholarships',
  'Financial Aid',
  'Extracurriculars',
  'SAT/ACT Testing',
  'AP/IB Courses',
  'Planning',
  'Coursework',
  'Application',
  'Interviews',
  'Portfolio/Additional Materials',
  'Other',
  'Recommendations',
];

export const taskSchema = z.object({
  /** Only of a task that exists. */
  task_id: z.string().optional(),
  title: z.string().trim().min(1, 'Task title is required'),
  school_inun: z.number().nullish(),
  deadline: z.date('Deadline is required').nullish(),
  tag: z.string().min(1, 'Tag is required'),
  expected_effort: z.number().min(0).max(3).nullish(),
});
export type TaskForm = z.infer<typeof taskSchema>;

/**
 * A new task already has a tag, so only its title must be filled in before it can be saved.
 */
export const toTaskForm = (task?: PortalTask): TaskForm =>
  task
    ? {
        task_id: task.task_id,
        title: task.task,
        school_inun: task.school_inun,
        deadline: readStoredDay(task.due_date),
        tag: task.tag as string, // the form tells when it is missing
        expected_effort: task.expected_effort,
      }
    : { title: '', tag: 'Other', expected_effort: 0 };

/**
 * Fields without a value are left out. Effort is compared with undefined, because a plain truth
 * test would drop a chosen 0. A deadline on 5 March 2025, local time, is sent as
 * 2025-03-05T12:00:00.000Z.
 */
export const toTaskInput = ({
  task_id,
  title,
  tag,
  expected_effort,
  deadline,
  school_inun,
}: TaskForm): PortalTaskInput => ({
  ...(task_id && { task_id }),
  title,
  tags: tag,
  ...(expected_effort !== undefined && { expectedEffort: expected_effort }),
  // noon is the same day in (almost) every zone, whoever reads it as a moment
  ...(deadline && { deadline: `${dayjs(deadline).format('YYYY-MM-DD')}T12:00:00.000Z` }),
  ...(school_inun && { school: String(school_inun) }),
});
