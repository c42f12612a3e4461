/** The kinds of opportunity that a student can have recommended ("exploring_currently" stores the values). */
export const PRIMARY_INTEREST_OPTIONS = [
  {
    id: 0,
    value: 'colleges',
    title: 'Colleges & Universities',
    subtitle: 'Find the right school for you',
    icon: 'university',
  },
  {
    id: 1,
    value: 'community_colleges',
    title: 'Community Colleges',
    subtitle: "Find a community college that's a great fit for you",
    icon: 'collegeBuilding',
  },
  {
    id: 2,
    value: 'career_pathways',
    title: 'Career Pathways',
    subtitle: 'Map out your professional journey',
    icon: 'careerPathways',
  },
  { id: 3, value: 'jobs', title: 'Jobs', subtitle: 'Explore employment opportunities', icon: 'briefcase' },
  {
    id: 4,
    value: 'workforce_training',
    title: 'Workforce Training',
    subtitle: 'Hands-on skills & certifications',
    icon: 'workforceTraining',
  },
  {
    id: 5,
    value: 'summer_programs',
    title: 'Summer Programs',
    subtitle: 'Camps, internships, and enrichment',
    icon: 'sun',
  },
  {
    id: 6,
    value: 'gap_year_programs',
    title: 'Gap Year',
    subtitle: 'Take a year to prep for college life',
    icon: 'gapYear',
  },
] as const;

type PrimaryInterest = (typeof PRIMARY_INTEREST_OPTIONS)[number];

/**
 * Gives undefined for a value that the table lacks, so callers have to handle that case.
 */
export const getPrimaryInterestByValue = (value: string): PrimaryInterest | undefined =>
  PRIMARY_INTEREST_OPTIONS.find((option) => option.value === value);

/**
 * Keeps the order and any repeats of the given values, unlike getInitialPrimaryInterests, and
 * leaves out those that are not in the table.
 */
export const getPrimaryInterestsByValues = (values: readonly string[]): PrimaryInterest[] =>
  values.map(getPrimaryInterestByValue).filter((option) => option !== undefined);

/** What is ticked at first: the stored choice in the order of the table, or colleges for a new student. */
export function getInitialPrimaryInterests(stored: unknown): string[] {
  // The stored value is of unknown type, so anything that is not a list, null included, is treated
  // like a new student, and so is an empty list.
  if (!Array.isArray(stored) || stored.length === 0) return ['colleges'];
  // Walking the table instead of the stored list puts the values in order and drops repeats and
  // unknown ones: ['jobs', 'x', 'colleges', 'jobs'] becomes ['colleges', 'jobs'].
  return PRIMARY_INTEREST_OPTIONS.map(({ value }) => value).filter((value) => stored.includes(value));
}
