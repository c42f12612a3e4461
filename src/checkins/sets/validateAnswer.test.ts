/*
 * Runs `validateAnswer` over a table of question kinds and values and compares the whole result:
 * the error text, or the value handed back unchanged. The questions carry just the fields that the
 * check reads.
 */
import { expect, test } from 'vitest';
import type { CheckInQuestionComponent } from '@/core/cms/CheckInQuestionSet';
import { CHECK_IN_QUESTION_TYPE_MAP as types } from './CheckInSet';
import { validateAnswer } from './validateAnswer';

const text = { __typename: types.FreeText };
const chips = { __typename: types.Multi, multiple: true };
const radios = { __typename: types.Dropdown, multiple: false };
const slider = { __typename: types.Slide };

// The limit is inclusive: 500 characters pass and 501 don't. Rows without `optional` pass
// undefined, which the parameter's default turns into false.
test.each([
  { question: text, value: 'x'.repeat(500), error: undefined },
  { question: text, value: 'x'.repeat(501), error: 'This field must be less than 500 characters.' },
  { question: text, value: '', error: 'This field is required.' },
  { question: text, value: '', optional: true, error: 'Input an answer or hit skip.' },
  { question: chips, value: ['Art'], error: undefined },
  { question: chips, value: [], error: 'You have to select at least one option.' },
  { question: chips, value: [], optional: true, error: 'Select at least one option or hit skip.' },
  { question: radios, value: 'Art', error: undefined },
  { question: radios, value: null, error: 'You have to select at least one option.' },
  { question: radios, value: null, optional: true, error: 'Select an option or hit skip.' },
  { question: slider, value: 1, error: undefined },
  { question: { __typename: 'Unknown' }, value: 'x', error: 'This field is required.' },
])('$question.__typename takes $value: $error', ({ question, value, optional, error }) => {
  // The cast lets in partial questions and the kind 'Unknown', which has no case of its own and
  // ends in the default branch.
  const result = validateAnswer(question as CheckInQuestionComponent, value, optional);
  expect(result).toEqual(error ? { success: false, error } : { success: true, data: value });
});
