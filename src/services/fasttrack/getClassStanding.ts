export type ClassStanding = 'senior' | 'junior' | 'sophomore';

const standings: ClassStanding[] = ['senior', 'junior', 'sophomore'];
const AUGUST = 7;

/** Whether a student who leaves high school in that year is a senior, a junior or a sophomore today. */
export function getClassStanding(graduationYear: number, today = new Date()): ClassStanding | undefined {
  const hasSchoolYearBegun = today.getMonth() >= AUGUST;
  return standings[graduationYear - today.getFullYear() - (hasSchoolYearBegun ? 1 : 0)];
}
