/*
 * Runs link texts through the parser and compares each address, with undefined for a link that
 * opens nothing.
 */
import { expect, test } from 'vitest';
import { deserializeDeepLinkPath } from './deserializeDeepLinkPath';

// The parser adds its own slash, so '/explore/swipes' becomes '//explore/swipes' and matches no
// page.
test.each([
  ['school.42.deadlines', '/school/42/deadlines'],
  [' school..42...rating ', '/school/42/rating'],
  ['explore.swipes', '/explore/swipes'],
  ['(authenticated).(tabs).schools.recs', '/schools/recs'],
  ['school.42.gallery', undefined],
  ['school.abc.rating', undefined],
  ['school.42.rating.more', undefined],
  ['/explore/swipes', undefined],
  ['https:.example.com', undefined],
  ['', undefined],
  [42, undefined],
])('a link to %j opens %j', (text, path) => {
  expect(deserializeDeepLinkPath(text)).toBe(path);
});
