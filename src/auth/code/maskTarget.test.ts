/*
 * Compares the masked text for a phone number and an address, and also for values too short or
 * incomplete to mask and for no target at all.
 */
import { expect, test } from 'vitest';
import { maskTarget } from './maskTarget';

test.each([
  { phone: '+12195550114', shown: '* (***) *** 0114' },
  { phone: '+12', shown: '+12' },
  { email: 'maya@school.test', shown: 'm***@school.test' },
  { email: '@school.test', shown: '@school.test' },
  { email: 'maya', shown: 'maya' },
  { shown: '' },
])('a code to $phone$email went to "$shown"', ({ phone, email, shown }) => {
  const phoneNumber = phone ? { fullPhoneNumber: phone, country: {} } : undefined;
  expect(maskTarget({ phoneNumber, email: email ? { email } : undefined })).toBe(shown);
});
