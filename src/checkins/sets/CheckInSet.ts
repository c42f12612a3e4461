import type { CheckInQuestion, CheckInQuestionComponent, CheckInQuestionSet } from '@/core/cms/CheckInQuestionSet';
import type { CheckInAnswerValue } from '@/services/checkins/CheckInAnswerValue';

export type CheckInQuestionEntry = {
  id: string;
  check_in_question: Omit<CheckInQuestion, 'answer'> & {
    /** Missing until the student has answered; a skipped question has one too, which holds null. */
    answer?: CheckInAnswerValue;
  };
};

/** A check-in with what this student has answered. */
export type CheckInSet = Omit<CheckInQuestionSet, 'questions'> & { questions: CheckInQuestionEntry[] };

/** `completedAt`: when its last answer was given. */
export type CompletedCheckInSet = CheckInSet & { completedAt: string };

export type CheckInHistory = {
  /** The newest first. */
  completedSets: CompletedCheckInSet[];
  /** How many sets in a row are complete, back from the newest. */
  streak: number;
};

type Type = CheckInQuestionComponent['__typename'];
export type QuestionOf<Name extends Type> = Extract<CheckInQuestionComponent, { __typename: Name }>;

/** The kinds of questions that the app can ask. */
export const CHECK_IN_QUESTION_TYPE_MAP = {
  FreeText: 'ComponentCheckInQuestionFreeTextQuestion',
  Dropdown: 'ComponentCheckInQuestionDropdownQuestion',
  Slide: 'ComponentCheckInQuestionSlideQuestion',
  Multi: 'ComponentCheckInQuestionMultiQuestion',
} as const satisfies Record<string, Type>;
