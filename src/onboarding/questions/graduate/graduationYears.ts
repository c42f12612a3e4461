/**
 * Builds the graduation question from a user type and a stored year, which both arrive as unknown
 * and are checked here. The user type picks the heading and the first year, and the stored year is
 * kept only if it is among the years that result.
 */
type Heading = { title: string; subtitle: string };

const STUDENT: Heading = { title: 'Graduating in...', subtitle: 'Select the year of your graduation' };

const HEADINGS: Record<string, Heading> = {
  hs_student: STUDENT,
  parent_or_guardian: {
    title: 'With a child graduating H.S. in...',
    subtitle: "Select the year of your child's graduation",
  },
  counselor: {
    title: 'With a student graduating H.S. in...',
    subtitle: "Select the year of your student's graduation",
  },
  college_student: { title: 'Who graduated H.S. in...', subtitle: 'Select the year of your graduation' },
  non_student: {
    title: 'Who graduated H.S. in...',
    subtitle: 'Select the year of your graduation or when you turned 18 if you did not graduate',
  },
};

const LAST_YEAR = 2031;
const DEFAULT_YEAR = 2027;

/** What the question about graduation asks a kind of user, the years that it offers, and the one it starts with. */
export function getGraduationQuestion(userType: unknown, storedYear: unknown) {
  const hasGraduated = userType === 'college_student' || userType === 'non_student';
  const firstYear = hasGraduated ? 2020 : 2026;
  // The + 1 includes the last year: 2031 - 2026 + 1 gives the six years from 2026 to 2031.
  const years = Array.from({ length: LAST_YEAR - firstYear + 1 }, (_, index) => firstYear + index);
  // Object.hasOwn keeps inherited names such as "toString" from being taken for a heading.
  const heading = typeof userType === 'string' && Object.hasOwn(HEADINGS, userType) ? HEADINGS[userType] : undefined;
  // Strict equality, so the text "2028" matches no year. The default lies in both ranges, which
  // keeps the starting year among those offered.
  const year = years.find((offered) => offered === storedYear) ?? DEFAULT_YEAR;
  return { ...(heading ?? STUDENT), years, year };
}
