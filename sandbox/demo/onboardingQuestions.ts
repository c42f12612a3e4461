import { CONST_STAGING_ONBOARDING_QUESTIONS as questions } from '../../src/services/onboarding/builtInQuestions.ts';

/** Answers that lead elsewhere than to the question's usual successor. */
const transitions: [from: string, answer: string, to: string][] = [
  ['currently_in_high_school', 'true', 'graduation_year'],
  ['currently_in_high_school', 'false', 'non_student_identification'],
  ['know_if_colleges_applying_to', 'true', 'known_colleges_to_apply_to'],
  ['know_if_colleges_applying_to', 'false', 'size_of_school_range'],
];

const ids = new Map(questions.map(({ question_key, id }) => [question_key, id]));

/** The id under which answers to a question are stored. */
export function questionId(key: string): string {
  const id = ids.get(key);
  if (!id) throw new Error(`There is no question "${key}"`);
  return id;
}

/** The questionnaire that the app brings along, as the back end holds it. */
export const buildQuestions = () =>
  questions.map((question) => ({
    ...question,
    is_active: question.is_active === 1,
    group_code_json: JSON.parse(question.group_code_json),
  }));

export const buildTransitions = () =>
  transitions.map(([from, answer_value, to], index) => ({
    id: `7a000000-0000-4000-8000-${String(index + 1).padStart(12, '0')}`,
    from_question_id: questionId(from),
    answer_value,
    to_question_id: questionId(to),
  }));
