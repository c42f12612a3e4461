/*
 * Checks which marketing attributes come out of a stored profile, without sending anything. The
 * table takes one kind of answer at a time, including shapes that earlier versions stored, and the
 * last test mixes unreadable answers with a good one.
 */
import { expect, test, vi } from 'vitest';
import { mapToBrazeAttributes } from './brazeAttributes';

/**
 * Both states lie in the same region, so the expected list shows that there is one entry per state
 * and not one per region.
 */
const montana = { name: 'MT', region: 'Rocky Mountains' };
const utah = { name: 'UT', region: 'Rocky Mountains' };

// `undefined` and `null` differ here: attributes with `undefined` are filtered out before the
// comparison, while `null` is expected as a value. So the numerator "3.5.7" is missing from the
// result, but a skipped zip code gives `home_zip: null`. The key `constructor` exists on every
// plain object and must still not be taken for a question.
test.each<{ is: string; profile: object; attributes: object }>([
  { is: 'nothing', profile: {}, attributes: {} },
  {
    is: 'a home',
    profile: { zip_code: '90210' },
    attributes: { home_zip: '90210', home_state: 'CA', home_country: 'US' },
  },
  {
    is: 'a home abroad',
    profile: { zip_code: null, highschool_attended: null },
    attributes: { home_zip: null, home_state: '', home_country: null, high_school: null, high_school_CEEB: null },
  },
  {
    is: 'states on the map',
    profile: { school_proximity: { type: 'mapPick', states: [montana, utah] } },
    attributes: {
      geo_preference: 'regional',
      regional_preference: ['MT:Rocky Mountains', 'UT:Rocky Mountains'],
    },
  },
  {
    is: 'states on the map of an earlier version',
    profile: {
      school_proximity: {
        states: [
          { ...montana, selected: false },
          { ...utah, selected: true },
        ],
      },
    },
    attributes: { geo_preference: 'regional', regional_preference: ['UT:Rocky Mountains'] },
  },
  {
    is: 'a distance',
    profile: { school_proximity: { type: 'closeToHome', distanceMiles: 50 } },
    attributes: { geo_preference: 'proximity' },
  },
  {
    is: 'any size',
    profile: { size_of_school_range: ['<1,000', '15,000+'] },
    attributes: { size_preference: ['<1,000-15,000+'], size_min: 0, size_max: 15000 },
  },
  {
    is: 'a GPA that is no number',
    profile: { unweighted_gpa: { numerator: '3.5.7', denominator: '4' } },
    attributes: { GPA_denominator: 4 },
  },
  {
    is: 'an identity of an earlier version',
    profile: { how_do_you_identify: { gender: { gender: 'Female' }, race: { race: 'Asian' }, ethnicity: null } },
    attributes: { gender: 'female', race: 'asian' },
  },
  {
    is: 'interests, chosen and not',
    profile: { academic_interests: ['art', 'health'], fit_classification: [], criteria_interests: null },
    attributes: { academic_interests: 'art,health', institution_interests: '' },
  },
  { is: 'what nobody asks for', profile: { push_notifications: 'granted', constructor: 1 }, attributes: {} },
])('a student with $is', ({ profile, attributes }) => {
  // without a value nothing is told
  const told = Object.entries(mapToBrazeAttributes(profile)).filter(([, value]) => value !== undefined);
  expect(Object.fromEntries(told)).toEqual(attributes);
});

// A string has no `join`, and `in` throws on a string, so the first two answers fail in their
// mappers. Each is skipped with a warning, which the spy silences, and the year still comes
// through.
test('an answer that nobody can read keeps none of the others back', () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const profile = { academic_interests: 'art', school_proximity: 'near', graduation_year: 2027 };
  expect(mapToBrazeAttributes(profile)).toEqual({ graduation_year: 2027 });
});
