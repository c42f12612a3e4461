/**
 * The student's answer to a question of the weekly check-in: a text, the chosen option or options, or 1 to 5 on a
 * slider; null when the question was skipped.
 */
export type CheckInAnswerValue = { answer: string | string[] | number | null };
