/*
 * Follows a student from the stored profile through the edited form to the answers that are saved,
 * and checks which places keep the form from being valid.
 */
import { expect, test } from 'vitest';
import { getLocationAnswers, isLocationValid, readLocation } from './locationAnswers';

const school = { id: 12, full_name: 'ELM FORK HIGH', city: 'ELM FORK', state: 'IN', ceeb: '150012' };

// In each row the changes are laid over the form read from stored. A key in changes that is set to
// undefined still overwrites, which is how the school gets emptied.
test.each([
  {
    is: 'a new student in the US',
    stored: {},
    changes: { zipCode: '90210' },
    answers: { zip_code: '90210' },
  },
  {
    is: 'a new student in France who finds no school',
    stored: {},
    changes: { isInUS: false, countryCode: 'FR', highSchool: null },
    answers: { which_country_are_you_based_in: 'FR', highschool_attended: null },
  },
  {
    is: 'a student who moves abroad',
    stored: { zip_code: '90210', highschool_attended: school },
    changes: { isInUS: false, countryCode: 'FR' },
    answers: { which_country_are_you_based_in: 'FR', zip_code: null, highschool_attended: school },
  },
  {
    is: 'a student who comes back and empties the school',
    stored: { which_country_are_you_based_in: 'FR', zip_code: null, highschool_attended: school },
    changes: { isInUS: true, zipCode: '46307', highSchool: undefined },
    answers: { zip_code: '46307', which_country_are_you_based_in: null, highschool_attended: null },
  },
  {
    is: 'a student who never found the school',
    stored: { zip_code: '46307', highschool_attended: null },
    changes: {},
    answers: { zip_code: '46307', highschool_attended: null },
  },
])('$is', ({ stored, changes, answers }) => {
  const form = { ...readLocation(stored), ...changes };
  expect(isLocationValid(form)).toBe(true);
  const saved = getLocationAnswers(form, stored).map(({ questionKey, answer }) => [questionKey, answer]);
  // Compares lists of pairs, so the order counts as well: the current place, then the other place
  // if it is cleared, then the school. A key missing from answers must not be saved at all, as
  // with the school of the new US student.
  expect(saved).toEqual(Object.entries(answers));
});

// The second zip code ends in the letter O. In the third row a good zip code doesn't help, since
// the form is set to abroad and has no country.
test.each([
  { isInUS: true, zipCode: '9021', countryCode: '' },
  { isInUS: true, zipCode: '9021O', countryCode: '' },
  { isInUS: false, zipCode: '90210', countryCode: '' },
  { isInUS: false, zipCode: '', countryCode: 'US' },
])('there is no going on with $zipCode $countryCode', (form) => {
  expect(isLocationValid({ ...form, highSchool: undefined })).toBe(false);
});
