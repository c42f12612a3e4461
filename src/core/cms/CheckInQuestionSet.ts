import type { CohortRecord } from './CohortRecord';

/** Each kind of question. A new one also needs its fields in `checkInQuestionSetFields`, or it comes without them. */
export type CheckInQuestionComponent =
  | { __typename: 'ComponentCheckInQuestionFreeTextQuestion'; id: string }
  | {
      __typename: 'ComponentCheckInQuestionDropdownQuestion';
      id: string;
      multiple: boolean | null;
      type: string | null;
    }
  | {
      __typename: 'ComponentCheckInQuestionSlideQuestion';
      id: string;
      slide_item: { label: string | null; value: number | null }[];
    }
  | {
      __typename: 'ComponentCheckInQuestionMultiQuestion';
      id: string;
      multiple: boolean | null;
      multi_item: { id: string; label: string | null; media: { url: string } | null }[];
    };

export type CheckInQuestion = {
  documentId: string;
  title: string | null;
  optional: boolean | null;
  hint: string | null;
  icon: { url: string } | null;
  question: CheckInQuestionComponent[];
  /** The student's saved answer, laid in after the fetch: the content service knows no student. */
  answer?: { answer: unknown } | null;
};

/** A check-in: questions that are open between two moments. */
export type CheckInQuestionSet = {
  documentId: string;
  release_date: string | null;
  expiration_date: string | null;
  name: string | null;
  questions: { id: string; check_in_question: CheckInQuestion | null }[];
  cohorts: CohortRecord[] | null;
};
