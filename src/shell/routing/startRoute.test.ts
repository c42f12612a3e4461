/*
 * Holds down two decisions about the app's start: which page comes first for whom, and which
 * linked addresses are left to find their own way. In the first table a compulsory update outranks
 * everything else, whether somebody is signed in or not.
 */
import { expect, test } from 'vitest';
import { findsItsOwnWay, getStartRoute } from './startRoute';

test.each([
  { who: 'nobody', user: undefined, forced: false, route: '/login/base-welcome' },
  { who: 'a new student', user: { onboarding_completed: false }, forced: false, route: '/onboarding' },
  {
    who: 'a student',
    user: { onboarding_completed: true },
    forced: false,
    route: '/(authenticated)/(tabs)/explore/swipes',
  },
  {
    who: 'a student with an old version',
    user: { onboarding_completed: true },
    forced: true,
    route: '/update-available',
  },
  { who: 'nobody, with an old version', user: undefined, forced: true, route: '/update-available' },
])('$who starts at $route', ({ user, forced, route }) => {
  expect(getStartRoute({ user, forceUpdateRequired: forced })).toBe(route);
});

// "/invite" fails because a link folder needs another segment behind it, and "/dl/school/forty"
// because the school must be given in digits.
test.each([
  { path: '/dl/school/42', own: true },
  { path: '/invite/abc', own: true },
  { path: '/campaign/abc', own: true },
  { path: '/invite', own: false },
  { path: '/dl/school/forty', own: false },
  { path: '/schools/list', own: false },
  { path: '/', own: false },
])('a start at "$path" finds its own way: $own', ({ path, own }) => {
  expect(findsItsOwnWay(path)).toBe(own);
});
