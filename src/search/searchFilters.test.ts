/*
 * Checks how the sheet's choices become filters for the search, and how active filters are put
 * into words. Proximity gets a case of its own, because false alone counts as no filter.
 */
import { expect, test } from 'vitest';
import { getActiveFilters, getFilterLabel, toSearchFilters } from './searchFilters';

test('the filters go out as they were chosen, and read in the order of the options', () => {
  const filters = toSearchFilters({
    selectivity: 75,
    college_size: [15000, 99999],
    campus_setting: ['rural', 'urban'],
    control: '1',
  });
  expect(filters).toEqual({
    campus_setting: ['rural', 'urban'],
    college_size: [15000, 99999],
    selectivity: 75,
    control: '1',
    proximity: false,
  });
  // Rural was chosen first but is read second, and proximity false yields no label.
  expect(getActiveFilters(filters).map((name) => getFilterLabel(filters ?? {}, name))).toEqual([
    'Campus Setting Urban, Rural',
    'Size 15k+',
    'Selectivity Very Low > 60%',
    'Public',
  ]);
});

test.each([
  { chosen: { proximity: false }, filters: undefined },
  { chosen: { proximity: true }, filters: { proximity: true } },
])('$chosen becomes $filters', ({ chosen, filters }) => {
  // toEqual passes over keys that are undefined, so the unset filters needn't be listed.
  expect(toSearchFilters(chosen)).toEqual(filters);
});
