/*
 * Checks the first and last year on offer and the year picked at the start, for several kinds of
 * user and stored values. A stored year counts only as a number within the offered range: 2022
 * holds for a college student but gives way to 2027 for a high-school student.
 */
import { expect, test } from 'vitest';
import { getGraduationQuestion } from './graduationYears';

test.each([
  { is: 'nobody in particular', userType: undefined, stored: undefined, first: 2026, year: 2027 },
  { is: 'a student with a year', userType: 'hs_student', stored: 2026, first: 2026, year: 2026 },
  { is: 'a student whose year was stored as a text', userType: 'hs_student', stored: '2028', first: 2026, year: 2027 },
  { is: 'a college student', userType: 'college_student', stored: 2022, first: 2020, year: 2022 },
  { is: 'a college student from long ago', userType: 'college_student', stored: 2019, first: 2020, year: 2027 },
  {
    is: 'a high-school student who was in college before',
    userType: 'hs_student',
    stored: 2022,
    first: 2026,
    year: 2027,
  },
])('$is starts on $year', ({ userType, stored, first, year }) => {
  const question = getGraduationQuestion(userType, stored);
  expect([question.years[0], question.years.at(-1), question.year]).toEqual([first, 2031, year]);
});
