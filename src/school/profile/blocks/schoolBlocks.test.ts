/*
 * Checks which links a school gets and in what order, and how the two test fields make one policy.
 */
import { expect, test } from 'vitest';
import { getSchoolLinks } from './getSchoolLinks';
import { getTestingPolicy } from './getTestingPolicy';

const social = {
  URL_FACEBOOK: 'facebook.test',
  URL_INSTAGRAM: 'instagram.test',
  URL_TWITTER: 'twitter.test',
  URL_LINKEDIN: 'linkedin.test',
  URL_YOUTUBE: 'youtube.test',
};

// With everything filled, LinkedIn and YouTube fall to the limit of three. With Facebook empty,
// LinkedIn moves up into the third place; the website of a single space is dropped by the trim.
test.each([
  {
    has: 'everything',
    school: { ...social, URL_ADDRESS: 'school.test', URL_ADDRESS_PRICE_CALC: 'price.test' },
    shown: ['web', 'pricing', 'facebook', 'instagram', 'twitter'],
  },
  {
    has: 'an empty address',
    school: { ...social, URL_ADDRESS: ' ', URL_FACEBOOK: '' },
    shown: ['instagram', 'twitter', 'linkedin'],
  },
  { has: 'nothing', school: { URL_ADDRESS: null }, shown: [] },
])('links of a school that has $has', ({ school, shown }) => {
  expect(getSchoolLinks(school).map(({ kind }) => kind)).toEqual(shown);
});

// When both fields are set, TEST_BLIND wins. The last case leaves FAIRTEST_OPTIONAL out
// altogether.
test.each([
  { school: { TEST_BLIND: 'X', FAIRTEST_OPTIONAL: 'X' }, policy: 'free' },
  { school: { TEST_BLIND: '', FAIRTEST_OPTIONAL: 'X' }, policy: 'optional' },
  { school: { TEST_BLIND: null }, policy: 'required' },
])('testing policy of $school', ({ school, policy }) => {
  expect(getTestingPolicy(school)).toBe(policy);
});
