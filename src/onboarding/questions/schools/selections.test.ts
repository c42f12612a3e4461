/*
 * Checks how stored answers are read into selections and written back, and how an entry is
 * toggled.
 */
import { expect, test } from 'vitest';
import { placeOf, readSelections, toggleById, toStoredMajors, toStoredSchools } from './selections';

test('an older entry is stored back whole', () => {
  const { schools } = readSelections({ know_if_colleges_applying_to: [{ id: 7, name: 'Elm College' }] });
  expect(toStoredSchools(schools)).toEqual([
    { id: 7, ipeds_id: 0, inum_id: 0, name: 'Elm College', short_name: 'Elm College' },
  ]);
  expect(schools.map(placeOf)).toEqual(['']);
});

// Anything that isn't an array reads as an empty list, and an empty list is stored as null. The
// string 'true' shows that a truthy value doesn't get through either.
test.each([null, undefined, 'true', false])(
  'an answer of %s selects nothing, and nothing is stored as null',
  (answer) => {
    const { schools, majors } = readSelections({ know_if_colleges_applying_to: answer, onboarding_majors: answer });
    expect([toStoredSchools(schools), toStoredMajors(majors)]).toEqual([null, null]);
  },
);

test('a second tap takes an entry out', () => {
  const [a, b] = [{ id: 1 }, { id: 2 }];
  // A fresh object with the same id must match, so this fails if entries are compared by
  // reference.
  expect(toggleById([a, b], { id: 1 })).toEqual([b]);
  expect(toggleById([b], a)).toEqual([b, a]);
});
