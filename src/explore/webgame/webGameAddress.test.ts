import { expect, test } from 'vitest';
import { getWebGameAddress, isGamePage } from './webGameAddress';

const base = 'https://games.test';
const query = '?mode=app&utm_medium=mobile&utm_source=novari-app';

test.each([
  { id: '12', sourceType: 'zadezud', segment: '0', address: `${base}/12/zadezud/0${query}` },
  {
    id: 'a/b?c#d',
    sourceType: 'game_ditl',
    segment: '1 2',
    address: `${base}/a%2Fb%3Fc%23d/day-in-the-life/1%202${query}`,
  },
  { id: '..', sourceType: 'zadezud', segment: '0', address: undefined },
  { id: '12', sourceType: 'toString', segment: '0', address: undefined },
  { id: '12', sourceType: 'zadezud', segment: undefined, address: undefined },
])('the game $sourceType $segment of $id is at $address', ({ address, ...route }) => {
  expect(getWebGameAddress(route, base)).toBe(address);
});

test.each([
  { url: 'https://games.test/13/zadezud/1', isShown: true },
  { url: 'about:blank', isShown: true },
  { url: 'https://games.test.evil.test/', isShown: false },
  { url: 'https://games.test?next=1', isShown: false },
])('$url shows inside the game: $isShown', ({ url, isShown }) => {
  expect(isGamePage(url, base)).toBe(isShown);
});
