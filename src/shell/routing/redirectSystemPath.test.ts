/*
 * Sends each link through redirectSystemPath twice, once into a running app and once as the link
 * that starts it. A row without `atStart` expects its address back unchanged at the start.
 */
import { expect, test } from 'vitest';
import { redirectSystemPath } from './redirectSystemPath';

// In the first row the scheme and slashes are cut off, then everything from "#" on. Nothing is
// left, so no page is named.
test.each([
  { is: 'the way back from Google', path: 'novari://#access_token=secret', running: null, atStart: '/' },
  { is: 'the way back with an error', path: 'novari://?error=denied', running: null, atStart: '/' },
  { is: 'an invitation', path: 'novari:///invite/7', running: 'novari:///invite/7', atStart: 'novari:///invite/7' },
  { is: 'a page behind two slashes', path: 'novari://dl/school/5', running: 'novari://dl/school/5' },
])('$is', ({ path, running, atStart = path }) => {
  expect(redirectSystemPath({ path, initial: false })).toBe(running);
  expect(redirectSystemPath({ path, initial: true })).toBe(atStart);
});
