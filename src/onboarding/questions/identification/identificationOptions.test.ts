/*
 * Runs both readers of a stored answer over the same cases and shows where they differ: an earlier
 * race whose code is not among the options chooses nothing, yet still reads as "Other". When both
 * forms are stored, race_ethnicity wins over race.
 */
import { expect, test } from 'vitest';
import { formatIdentificationForDisplay, readIdentification, type StoredIdentification } from './identificationOptions';

const female = { id: 2, code: 'female', gender: 'Female' };
const white = { id: 6, code: 'white', raceEthnicity: 'White' };
const race = { race: 'Asian', code: 'asian' };

test.each<{ is: string; stored: StoredIdentification | null; code: string | undefined; words: string | undefined }>([
  { is: "today's answer", stored: { gender: female, race_ethnicity: white }, code: 'white', words: 'Female, White' },
  { is: 'an older one', stored: { gender: female, race }, code: 'asian', words: 'Female, Asian' },
  { is: 'both forms', stored: { race_ethnicity: white, race }, code: 'white', words: 'White' },
  {
    is: 'an older one whose race is no option any more',
    stored: { gender: null, race: { race: 'Other', code: 'other' } },
    code: undefined,
    words: 'Other',
  },
  { is: 'nothing', stored: null, code: undefined, words: undefined },
])('$is chooses $code and reads "$words"', ({ stored, code, words }) => {
  expect(readIdentification(stored).race_ethnicity?.code).toBe(code);
  // Unlike readIdentification, the formatter does not accept null, so nothing stored is passed to
  // it as an empty object.
  expect(formatIdentificationForDisplay(stored ?? {})).toBe(words);
});
