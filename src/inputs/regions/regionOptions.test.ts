/*
 * Checks which rows `toggleRegion` and `selectStates` select and in what order they leave them,
 * starting from the 51 default rows. The end of the list tells what was switched last.
 */
import { expect, test } from 'vitest';
import { selectStates, toggleRegion } from './regionOptions';
import { DEFAULT_MAP_OPTIONS, type RegionName, type StateMapOption } from './StateMapOption';

/**
 * Null, the answer for a partly selected region, becomes an empty list here, which the length and
 * code checks would then reject.
 */
const press = (options: readonly StateMapOption[], region: RegionName) => toggleRegion(options, region) ?? [];
const codes = (options: readonly StateMapOption[]) => options.map(({ name }) => name).join(' ');

test('a region that is switched on or off moves to the end of the list', () => {
  const farWest = press(DEFAULT_MAP_OPTIONS, 'Far West');
  const both = press(farWest, 'Rocky Mountains');
  expect(both).toHaveLength(51);
  expect(codes(both.filter(({ selected }) => selected))).toBe('WA CA NV OR AK HI MT ID CO UT WY');
  // Eleven rows are the six of the Far West and the five of the Rocky Mountains, in the order of
  // the presses.
  expect(codes(both.slice(-11))).toBe('WA CA NV OR AK HI MT ID CO UT WY');

  const mountains = press(both, 'Far West');
  expect(codes(mountains.filter(({ selected }) => selected))).toBe('MT ID CO UT WY');
  // Switching off moves rows as well: the Far West is last again, though unselected.
  expect(codes(mountains.slice(-6))).toBe('WA CA NV OR AK HI');
});

test('a region with only some states selected stays as it is', () => {
  const withoutHawaii = press(DEFAULT_MAP_OPTIONS, 'Far West').map((option) =>
    option.name === 'HI' ? { ...option, selected: false } : option,
  );
  expect(toggleRegion(withoutHawaii, 'Far West')).toBeNull();
});

test('a stored choice comes back as it was made', () => {
  // The last name matches no default row and is dropped, so the total stays 48 unselected and 3
  // selected.
  const chosen = ['WA', 'CA', 'MT', 'a former state'];
  const options = selectStates(chosen);
  expect(options).toHaveLength(51);
  expect(codes(options.filter(({ selected }) => selected))).toBe('WA CA MT');
});
