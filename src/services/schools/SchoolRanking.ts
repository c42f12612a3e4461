/** A school's place among the student's saved schools, the highest value first. */
export type SchoolRanking<Field extends string = never> = {
  rank: number;
  /** How many schools took part. */
  total: number;
  label: string;
} & Record<Field, number>;

/** All rankings of one school; null where it has no place. */
export type DerivedSchoolData = {
  diversityRanking: SchoolRanking<'score'> | null;
  graduationRateRanking: SchoolRanking<'rate'> | null;
  costRanking: SchoolRanking<'cost'> | null;
  numberOfTeamsRanking: SchoolRanking<'teams'> | null;
  earlyCareerSalaryRanking: SchoolRanking<'salary'> | null;
  midCareerSalaryRanking: SchoolRanking<'salary'> | null;
  jobSatisfactionRanking: SchoolRanking<'rate'> | null;
};
