import type { CheckInSet } from '@/checkins/sets/CheckInSet';

/** In whole percent, and never more than is done: 29 of 50 tasks are 57. */
export function getCompletion({ completed, incomplete }: { completed: number; incomplete: number }): number {
  const all = completed + incomplete;
  return all === 0 ? 0 : Math.floor((completed / all) * 100);
}

/** A check-in without questions has nothing left to answer. */
export const isAnswered = ({ questions }: Pick<CheckInSet, 'questions'>): boolean =>
  questions.every(({ check_in_question }) => Boolean(check_in_question.answer));

export const STREAK_DOTS = [1, 2, 3, 4, 5] as const;

/** The weeks fill the dots from the right. */
export const isDotFilled = (dot: number, weeks: number): boolean => dot > STREAK_DOTS.length - weeks;
