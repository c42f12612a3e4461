/*
 * Checks which answers are stored when a choice is compared with the earlier one. A key missing
 * from answers must be left out: choosing only 'hbcu' stores no null for identity.
 */
import { expect, test } from 'vitest';
import { getInterestAnswers } from './interestAnswers';

const nothing = { identity: [], fit: [] };

test.each([
  {
    is: 'nothing, now or before',
    chosen: nothing,
    before: nothing,
    answers: { identity_classification: null, fit_classification: null },
  },
  {
    is: 'only kinds of schools',
    chosen: { identity: [], fit: ['hbcu'] },
    before: nothing,
    answers: { fit_classification: ['hbcu'] },
  },
  {
    is: 'nothing any more',
    chosen: nothing,
    before: { identity: ['athlete'], fit: [] },
    answers: { identity_classification: null },
  },
])('a student who chose $is stores just that', ({ chosen, before, answers }) => {
  const stored = getInterestAnswers(chosen, before).map(({ questionKey, answer }) => [questionKey, answer]);
  // Object.entries keeps the keys in the order written, so the order of the answers is checked
  // too.
  expect(stored).toEqual(Object.entries(answers));
});
