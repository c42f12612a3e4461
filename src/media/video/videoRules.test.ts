/*
 * Pins down the edges of the time and track rules: times that are unknown, overrun or not a
 * number, and places outside the track.
 */
import { expect, test } from 'vitest';
import { formatRemainingTime, isAtEnd, shareOfTrack } from './videoRules';

test.each([
  { what: 'a minute and more', duration: 90, currentTime: 7, shows: '01:23' },
  { what: 'part of a second', duration: 5, currentTime: 0.2, shows: '00:04' },
  { what: 'an hour and more', duration: 3700, currentTime: 0, shows: '01:40' },
  { what: 'a video that isn’t known yet', duration: 0, currentTime: 0, shows: '00:00' },
  { what: 'a player past its end', duration: 5, currentTime: 5.1, shows: '00:00' },
  { what: 'a player without times', duration: Number.NaN, currentTime: 1, shows: '00:00' },
])('$what shows $shows', ({ shows, ...times }) => {
  expect(formatRemainingTime(times)).toBe(shows);
});

test('a video ends half a second early, but not before it is known', () => {
  // With 5 seconds and a margin of 0.5 the end begins at 4.5; a duration of 0 never counts as
  // ended.
  const at = (currentTime: number, duration = 5) => isAtEnd({ currentTime, duration });
  expect([at(4.4), at(4.5), at(5), at(0, 0)]).toEqual([false, true, true, false]);
});

test('a finger beyond the track is at its end', () => {
  // 50 / 200 gives 0.25, while -20 and 300 are held at 0 and 1.
  expect([-20, 50, 300].map((x) => shareOfTrack(x, 200))).toEqual([0, 0.25, 1]);
});
