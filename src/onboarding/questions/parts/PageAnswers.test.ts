/*
 * Checks how PageAnswers tells an answer the student gave from one that only stood on the page,
 * and what it gives to be stored in either case. The profile at opening and the one at saving
 * differ on purpose, so a result shows which of them it came from.
 */
import { expect, test } from 'vitest';
import { type PageAnswer, PageAnswers } from './PageAnswers';

const shown = { unweighted_gpa: { numerator: 3.2, denominator: 4 }, sat_score: 1200, campus_setting: null };
const current = { unweighted_gpa: { numerator: 3.8, denominator: 4 }, sat_score: 1300, zip_code: '46307' };

/** What is given after the page has shown these values of one question, one after another. */
function give(questionKey: string, ...values: unknown[]) {
  // The first value opens the page and the later ones are followed. A single value is never
  // followed before toGiven, like a page that is left untouched.
  const [first, ...later] = values.map((answer): PageAnswer[] => [{ questionKey, answer }]) as [PageAnswer[]];
  const page = new PageAnswers(shown, first);
  for (const answers of later) page.follow(answers);
  return page.toGiven(later.at(-1) ?? first, current);
}

// With 1200, 1250, 1200 the result is 1200 and not the 1300 of the other device, because setting
// back is an answer too. The last row opens with 1600 where 1200 was stored: that difference alone
// makes it an answer.
test.each([
  {
    is: 'left as it was, while another device changed it',
    key: 'unweighted_gpa',
    values: [{ denominator: 4, numerator: 3.2 }],
    given: { answer: current.unweighted_gpa, isLeft: true },
  },
  { is: 'changed', key: 'sat_score', values: [1200, 1250], given: { answer: 1250 } },
  { is: 'taken away', key: 'sat_score', values: [1200, null], given: { answer: null } },
  { is: 'changed and set back', key: 'sat_score', values: [1200, 1250, 1200], given: { answer: 1200 } },
  { is: 'only preselected', key: 'graduation_year', values: [2027], given: { answer: 2027, isLeft: true } },
  { is: 'as preselected in the end', key: 'graduation_year', values: [2027, 2028, 2027], given: { answer: 2027 } },
  { is: 'empty, but came meanwhile', key: 'zip_code', values: [null], given: { answer: '46307', isLeft: true } },
  { is: 'of no use any more', key: 'sat_score', values: [1600], given: { answer: 1600 } },
])('an answer that is $is', ({ key, values, given }) => {
  expect(give(key, ...values)).toEqual([{ questionKey: key, ...given }]);
});

// The need is as it was at opening, so it counts as left. The second key was tried but is missing
// from the new answers, so it comes back as null.
test('what a failed save may have stored is cleared when she takes it away before the next one', () => {
  const need = { questionKey: 'onboarding_financial_need', answer: 'MODERATE' };
  const page = new PageAnswers({}, [need]);
  page.noteFailure([need, { questionKey: 'onboarding_financial_sai', answer: 1500 }]);
  expect(page.toGiven([need], {})).toEqual([
    { ...need, isLeft: true },
    { questionKey: 'onboarding_financial_sai', answer: null },
  ]);
});
