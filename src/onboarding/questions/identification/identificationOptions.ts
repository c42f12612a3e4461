/**
 * Holds the options for gender and for race or ethnicity, and turns a stored answer into a choice
 * among them or into words. A stored race may come in either of two forms, race_ethnicity or race.
 * For a choice, the second is mapped through its code to a current option; for display, its stored
 * text is used as it is. The arrays are in display order, which the ids do not follow.
 */
export const GENDER_OPTIONS = [
  { id: 2, code: 'female', gender: 'Female' },
  { id: 1, code: 'male', gender: 'Male' },
  { id: 3, code: 'other', gender: 'Non-binary' },
  { id: 4, code: 'ns', gender: 'Prefer not to say' },
] as const;

export const RACE_ETHNICITY_OPTIONS = [
  { id: 4, code: 'native_american', raceEthnicity: 'American Indian or Alaska Native' },
  { id: 2, code: 'asian', raceEthnicity: 'Asian' },
  { id: 3, code: 'black', raceEthnicity: 'Black or African American' },
  { id: 1, code: 'hispanic', raceEthnicity: 'Hispanic or Latino' },
  { id: 8, code: 'multi_racial', raceEthnicity: 'Multi-Racial' },
  { id: 5, code: 'pacific_islander', raceEthnicity: 'Native Hawaiian or Pacific Islander' },
  { id: 6, code: 'white', raceEthnicity: 'White' },
  { id: 7, code: 'ns', raceEthnicity: 'Prefer not to say' },
] as const;

/** An answer of an earlier version lacks the ids, and tells race and ethnicity apart. */
export type Gender = { id?: number; code: string; gender: string };
export type RaceEthnicity = { id?: number; code: string; raceEthnicity: string };
export type IdentificationAnswer = { gender: Gender; race_ethnicity: RaceEthnicity };
export type StoredIdentification = {
  gender?: Gender | null;
  race_ethnicity?: RaceEthnicity | null;
  race?: { race: string; code: string } | null;
  ethnicity?: { ethnicity: string; code: string } | null;
};

export const getGenderByCode = (code: string) => GENDER_OPTIONS.find((option) => option.code === code);
export const getRaceEthnicityByCode = (code: string) => RACE_ETHNICITY_OPTIONS.find((option) => option.code === code);

/** What the stored answer chooses among today's options. */
export function readIdentification(stored?: StoredIdentification | null): Partial<IdentificationAnswer> {
  // A race with the code 'asian' becomes the option with id 2, and the id is what marks its chip
  // as selected. The code 'other' finds nothing here.
  const earlierRace = stored?.race ? getRaceEthnicityByCode(stored.race.code) : undefined;
  // The ?? undefined turns a stored null into undefined, the one value that means no choice to the
  // option group.
  return { gender: stored?.gender ?? undefined, race_ethnicity: stored?.race_ethnicity ?? earlierRace };
}

/** The answer in words, such as "Female, White". */
export function formatIdentificationForDisplay(answer: StoredIdentification): string | undefined {
  // The || moves on to race for an empty text as well as for a missing one. Absent parts are then
  // dropped, so a lone "White" gets no comma.
  const parts = [answer.gender?.gender, answer.race_ethnicity?.raceEthnicity || answer.race?.race].filter(Boolean);
  return parts.length > 0 ? parts.join(', ') : undefined;
}
