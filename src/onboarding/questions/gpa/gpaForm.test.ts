/*
 * Checks the rules of the GPA form without drawing it: which input findGpaErrors turns down, and
 * what getGpaAnswers stores after edits. The table varies one valid form case by case, while the
 * other two tests go from a stored profile through readGpaForm and toggleField to the answers.
 */
import { expect, test } from 'vitest';
import { findGpaErrors, type GpaForm, getGpaAnswers, readGpaForm, toggleField } from './gpaForm';

const empty = readGpaForm({});

test.each<{ changes: Partial<GpaForm>; errors: ReturnType<typeof findGpaErrors> }>([
  { changes: { unweightedGpa: '' }, errors: { unweightedGpa: 'Required' } },
  { changes: { unweightedGpa: '0' }, errors: {} },
  { changes: { unweightedGpa: '4.5' }, errors: { unweightedGpa: 'Enter a value between 0 and 4' } },
  { changes: { unweightedGpa: '4.5', unweightedGpaScale: 12 }, errors: {} },
  { changes: { unweightedGpa: '.' }, errors: { unweightedGpa: 'Enter a value between 0 and 4' } },
  { changes: { unweightedGpa: '3.5.7' }, errors: { unweightedGpa: 'Enter a value between 0 and 4' } },
  { changes: { weightedGpa: '4.5' }, errors: {} },
  { changes: { weightedGpa: '5.5' }, errors: { weightedGpa: 'Enter a value between 0 and 5' } },
  { changes: { addedFields: ['sat'], sat: '' }, errors: { sat: 'Enter your SAT score or remove this field' } },
  { changes: { addedFields: ['sat', 'act'], sat: '1600', act: '0' }, errors: { act: 'Must be between 1 and 36' } },
  { changes: { addedFields: ['ib'], ib: { inProgram: true, predictedScore: '' } }, errors: {} },
  { changes: { ib: { inProgram: true, predictedScore: '46' } }, errors: { ib: 'Must be between 1 and 45' } },
])('$changes: $errors', ({ changes, errors }) => {
  // The 3.7 keeps 'Required' out of the cases about other fields. It stands before changes, so a
  // case can still replace it.
  expect(findGpaErrors({ ...empty, unweightedGpa: '3.7', ...changes })).toEqual(errors);
});

test('scores come in their own order, and one that is gone is cleared', () => {
  const stored = {
    unweighted_gpa: { numerator: '10', denominator: '12' },
    weighted_gpa: { numerator: '11', denominator: '12' },
    sat_score: { sat: { selected_option: 'taken_sat', sat_score: 1100 } },
  };
  let form = readGpaForm(stored);
  expect(form).toMatchObject({ unweightedGpaScale: 12, addedFields: ['sat'], sat: '1100' });
  // From ['sat'] the steps give ['sat', 'ib'], ['ib'], ['ib', 'ap'], ['ib'] and ['ib', 'act']. ACT
  // is added after IB, yet its answer comes first, as OPTIONAL_FIELDS sets the order.
  for (const id of ['ib', 'sat', 'ap', 'ap', 'act'] as const) form = toggleField(form, id);
  form = { ...form, unweightedGpa: '3.7', unweightedGpaScale: 4, weightedGpa: '', act: '31' };

  // SAT was stored and is gone, so it gets null. AP was never stored and is gone again, so it gets
  // no answer at all.
  expect(getGpaAnswers(form, stored)).toEqual([
    { questionKey: 'unweighted_gpa', answer: { numerator: '3.7', denominator: '4' } },
    { questionKey: 'weighted_gpa', answer: null },
    { questionKey: 'sat_score', answer: null },
    { questionKey: 'act_score', answer: { act: { selected_option: 'taken_act', act_score: 31 } } },
    { questionKey: 'classes_ib', answer: { in_ib_program: true, predicted_score: null } },
  ]);
});

test('a stored score without a number waits for it, or goes', () => {
  // An object without a score still counts as stored, which ticks SAT with an empty text.
  const stored = { unweighted_gpa: { numerator: '3', denominator: '5' }, sat_score: { sat: {} } };
  const form = readGpaForm(stored);
  // 5 is not among the scale options, so the form falls back to 4.
  expect(form.unweightedGpaScale).toBe(4);
  expect(findGpaErrors(form)).toHaveProperty('sat');
  expect(getGpaAnswers(toggleField(form, 'sat'), stored)).toContainEqual({ questionKey: 'sat_score', answer: null });
});
