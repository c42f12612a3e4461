/*
 * Checks the neighbour found in a comma-separated list, including a space after the comma, the
 * last id, an unknown id and no list.
 */
import { expect, test } from 'vitest';
import { nextFeature } from './nextFeature';

test.each([
  { list: '3,7,9', from: '7', next: '9' },
  { list: '3,7,9', from: '9', next: undefined },
  { list: '3, 7', from: '3', next: '7' },
  { list: '3,7,9', from: '8', next: undefined },
  { list: undefined, from: '0', next: undefined },
])('after $from of $list comes $next', ({ list, from, next }) => {
  expect(nextFeature(list, from)).toBe(next);
});
