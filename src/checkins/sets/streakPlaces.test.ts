/*
 * Checks which places a streak fills: for 2 weeks, those above 5 - 2, so 4 and 5.
 */
import { expect, test } from 'vitest';
import { streakPlaces } from './streakPlaces';

test.each([
  { weeks: 0, places: [] },
  { weeks: 2, places: [4, 5] },
  { weeks: 7, places: [1, 2, 3, 4, 5] },
])('$weeks weeks fill the places $places', ({ weeks, places }) => {
  const filled = streakPlaces(weeks).filter(({ isFilled }) => isFilled);
  expect(filled.map(({ place }) => place)).toEqual(places);
});
