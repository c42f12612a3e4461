/*
 * Checks how getAcademicSummary turns a school's columns into percentages, decides whether there
 * is a card, and lists the programmes. Each case passes only the columns it needs.
 */
import { expect, test } from 'vitest';
import { getAcademicSummary } from './academicSummary';

// A graduation rate of 0.854 is expected as 86, where rounding to the nearest would give 85, while
// an acceptance rate of 0.0734 gives 7. The retention of 85 is a percentage already.
test.each([
  { school: { GRS_BACH_4YR_P: 0.854, ACCEPTANCE_RATE: 0.0734, RETENTION_FRSH_P: 85 }, rates: [86, 7, 85] },
  // a school that nobody finished yet tells so; one that keeps quiet shows no "0%"
  { school: { GRS_BACH_4YR_P: 0, ACCEPTANCE_RATE: 0.5 }, rates: [0, 50, undefined] },
])('the rates of $school', ({ school, rates }) => {
  const { graduationRate, acceptanceRate, firstYearRetentionRate, okToRender } = getAcademicSummary(school);
  expect([graduationRate, acceptanceRate, firstYearRetentionRate]).toEqual(rates);
  expect(okToRender).toBe(true);
});

test('without any rate there is no card', () => {
  expect(getAcademicSummary({ MAIN_CALENDAR: 'SEM', GRS_BACH_4YR_P: 0 }).okToRender).toBe(false);
});

test('the programmes that a school offers, in the order of their columns', () => {
  // Information Technology is put first here but expected last, which shows that the object's own
  // order doesn't count. The false column has to be left out.
  const school = {
    ACADEMICS_IT: true,
    ACADEMICS_COMPUTERENGINEERING: true,
    ACADEMICS_COMPSCI: true,
    ACADEMICS_ED: false,
  };
  expect(getAcademicSummary(school as never).offeredPrograms).toEqual([
    'Computer Science',
    'Computer Engineering',
    'Information Technology',
  ]);
});
