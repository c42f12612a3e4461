/*
 * Tests the financial form without rendering anything. The first table takes a profile through
 * reading, changing and answering; the second covers what is refused.
 */
import { expect, test } from 'vitest';
import { findFinancialErrors, getFinancialAnswers, readFinancialForm } from './financialForm';

/**
 * The index is 0 on purpose: a check for truthiness would take it for missing.
 */
const stored = {
  onboarding_financial_need: 'NECESSARY',
  onboarding_financial_sai: 0,
  onboarding_financial_parental_income_range: ['250'],
};

// Answers come in the order need, index, income. A detail that was never there is left out, while
// a removed one appears as null.
test.each([
  { is: 'a new student who changes nothing', profile: {}, changes: {}, answers: ['IMPORTANT'] },
  {
    is: 'a need that no longer exists',
    profile: { onboarding_financial_need: 'MUCH' },
    changes: {},
    answers: ['IMPORTANT'],
  },
  { is: 'everything stored, the index being 0', profile: stored, changes: {}, answers: ['NECESSARY', 0, ['250']] },
  {
    is: 'both details removed',
    profile: stored,
    changes: { addedSai: false, addedParentalIncome: false },
    answers: ['NECESSARY', null, null],
  },
  {
    is: 'an index that was added',
    profile: {},
    changes: { financialNeed: 0, addedSai: true, sai: '1500' },
    answers: ['NONE', 1500],
  },
])('$is: $answers', ({ profile, changes, answers }) => {
  // Spreading into a new object leaves `before` as it was read, which the removal case depends on.
  const before = readFinancialForm(profile);
  const form = { ...before, ...changes };
  expect(findFinancialErrors(form)).toEqual({});
  expect(getFinancialAnswers(form, before).map(({ answer }) => answer)).toEqual(answers);
});

// One row for each check of the index; 1000000 is just one above the limit.
test.each([
  { sai: '', error: 'Required' },
  { sai: '12-5', error: 'Must be a valid number' },
  { sai: '-1', error: 'Must be 0 or greater' },
  { sai: '1000000', error: 'Must be 999,999 or less' },
])('an index of "$sai" is refused: $error', ({ sai, error }) => {
  // The income is added but left empty, to show that both errors are reported together.
  const form = { ...readFinancialForm({}), addedSai: true, addedParentalIncome: true, sai };
  expect(findFinancialErrors(form)).toEqual({ sai: error, parentalIncome: 'Required' });
});
