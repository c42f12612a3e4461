/*
 * Runs a record through both steps, from shares of 1 to sorted slices. The 0.4% rounds to 0 but
 * stays, while the group with null is left out.
 */
import { expect, test } from 'vitest';
import { getDiversityData, getDiversitySlices } from './diversityData';

test('the largest group comes first, equal ones in their fixed order, a small one as 0%', () => {
  const slices = getDiversitySlices(
    getDiversityData({
      EN_WHITE_NONHISPANIC_P: 0.4,
      EN_BLACK_NONHISPANIC_P: 0.25,
      EN_HISPANIC_ETHNICITY_P: 0.25,
      EN_ISLANDER_NONHISPANIC_P: 0.004,
      EN_NONRES_ALIEN_P: null,
    }),
  );
  expect(slices.map(({ label, value }) => `${value}% ${label}`)).toEqual([
    '40% White',
    '25% Hispanic',
    '25% Black',
    '0% Pacific Islander',
  ]);
});
