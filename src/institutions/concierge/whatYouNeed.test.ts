/*
 * Pins down which fields the form's schema complains about, and what `toQuestions` passes on in
 * which order.
 */
import { expect, test } from 'vitest';
import { emptyForm, toQuestions, type WhatYouNeedForm, whatYouNeedFormSchema } from './whatYouNeed';

/**
 * One letter more than `MAX_QUESTION_LENGTH` allows.
 */
const long = 'x'.repeat(301);

// `issues` holds the paths of the expected complaints. A single blank passes, because the schema
// asks for a non-empty string and does not trim.
test.each<{ is: string; form: Partial<WhatYouNeedForm>; issues: string[] }>([
  { is: 'nothing ticked', form: {}, issues: ['root'] },
  { is: 'a topic without a question', form: { other: true }, issues: ['otherQuestion'] },
  {
    is: 'a topic whose question was never there',
    form: { other: true, otherQuestion: undefined },
    issues: ['otherQuestion'],
  },
  { is: 'a question of blanks', form: { other: true, otherQuestion: ' ' }, issues: [] },
  {
    is: 'a question of 301 letters',
    form: { financial: true, financialQuestion: long },
    issues: ['financialQuestion'],
  },
  {
    is: 'one too long under a topic that is off',
    form: { financialQuestion: long, other: true, otherQuestion: 'Hi' },
    issues: ['financialQuestion'],
  },
])('a form with $is', ({ form, issues }) => {
  // Each row names just what differs from the empty form. A valid form yields no error object,
  // which becomes an empty list here.
  const { error } = whatYouNeedFormSchema.safeParse({ ...emptyForm, ...form });
  expect((error?.issues ?? []).map(({ path }) => path.join('.'))).toEqual(issues);
});

// Housing is set before money in this object, yet comes out second, as the order is that of
// `helpCategories`.
test('the provider reads about money first, and nothing of a topic that was taken back', () => {
  const form = {
    ...emptyForm,
    studentHousing: true,
    studentHousingQuestion: 'On campus?',
    financial: true,
    financialQuestion: 'Any grants?',
    otherQuestion: 'Never mind',
  };
  expect(toQuestions(form)).toEqual([
    { category: 'Financial aid and scholarships', question: 'Any grants?' },
    { category: 'Student housing', question: 'On campus?' },
  ]);
});
