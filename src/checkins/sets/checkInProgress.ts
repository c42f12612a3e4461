import type { CheckInQuestionSet } from '@/core/cms/CheckInQuestionSet';
import { readDatabaseTime } from '@/core/utils/databaseTime';
import type { CheckInAnswer } from '@/services/checkins/CheckInService';
import type { CheckInHistory, CheckInQuestionEntry, CheckInSet } from './CheckInSet';

type Answers = Map<string, CheckInAnswer>;

const momentOf = ({ answered_at }: CheckInAnswer) => readDatabaseTime(answered_at)?.getTime() ?? 0;

/** By question. Of several answers to one, the last that was given counts. */
function findAnswers(rows: readonly CheckInAnswer[]): Answers {
  const answers: Answers = new Map();
  for (const row of rows) {
    const question = row.strapi_document_id ?? '';
    const earlier = answers.get(question);
    if (!earlier || momentOf(row) >= momentOf(earlier)) answers.set(question, row);
  }
  return answers;
}

/** The set with the student's answers. A question that editors have deleted could never be answered: it is left out. */
function layInAnswers(set: CheckInQuestionSet, answers: Answers): CheckInSet {
  const questions = set.questions.flatMap(({ id, check_in_question }): CheckInQuestionEntry[] => {
    if (!check_in_question) return [];
    const answer = answers.get(check_in_question.documentId);
    return [
      { id, check_in_question: { ...check_in_question, answer: answer && (answer.answer_value ?? { answer: null }) } },
    ];
  });
  return { ...set, questions };
}

const isAnswered = ({ check_in_question }: CheckInQuestionEntry) => check_in_question.answer !== undefined;

/** -1 when nothing is left to ask. */
export const findFirstUnanswered = ({ questions }: CheckInSet) => questions.findIndex((entry) => !isAnswered(entry));
export const hasAnswers = ({ questions }: CheckInSet) => questions.some(isAnswered);

/** The check-in that is open now, of those meant for this student. The device may hold them from yesterday. */
export function findCurrentSet(
  sets: readonly CheckInQuestionSet[],
  rows: readonly CheckInAnswer[],
  now = new Date(),
): CheckInSet | null {
  const current = sets.find(({ expiration_date }) => {
    const end = readDatabaseTime(expiration_date);
    return !end || end >= now;
  });
  return current ? layInAnswers(current, findAnswers(rows)) : null;
}

/** `sets`: all that were ever opened, the newest first. */
export function findCompletedSets(sets: readonly CheckInQuestionSet[], rows: readonly CheckInAnswer[]): CheckInHistory {
  const answers = findAnswers(rows);
  const all = sets.map((set) => layInAnswers(set, answers));
  const isComplete = (set: CheckInSet) => set.questions.length > 0 && set.questions.every(isAnswered);
  const firstGap = all.findIndex((set) => !isComplete(set));
  return {
    streak: firstGap < 0 ? all.length : firstGap,
    completedSets: all.filter(isComplete).map((set) => ({ ...set, completedAt: findCompletedAt(set, answers) })),
  };
}

function findCompletedAt({ questions }: CheckInSet, answers: Answers): string {
  const given = questions.flatMap(({ check_in_question }) => answers.get(check_in_question.documentId) ?? []);
  return given.reduce((last, row) => (momentOf(row) > momentOf(last) ? row : last)).answered_at ?? '';
}
