/*
 * Checks what `enterPhone` makes of a text along the two routes by which it can arrive. One helper
 * hands over the whole text as a single change; the other adds one digit at a time and gives each
 * result to the next call as the state before it. The routes matter because, without a plus, a
 * calling code is looked for only when more than three characters arrive at once.
 */
import { expect, test } from 'vitest';
import { findCountry } from './countries';
import { enterPhone } from './enterPhone';

const empty = { nationalNumber: '', useMask: false };

/**
 * A number that wasn't recognised comes back without a country, so `country` then shows the
 * selected one.
 */
const paste = (text: string, country = 'US', before = empty) => {
  const { countryCode, callingCode, nationalNumber, displayValue } = enterPhone(before, text, findCountry(country));
  return { country: countryCode ?? country, full: `+${callingCode}${nationalNumber}`, shown: displayValue };
};

/**
 * Each text is built on the bare national number, not on the masked one. The selected country
 * stays the same to the end, even if a result names another.
 */
const type = (text: string, country = 'US') => {
  let phone = { ...enterPhone(empty, ''), ...empty };
  for (const digit of text) phone = enterPhone(phone, phone.nationalNumber + digit, findCountry(country));
  return phone;
};

// With +1 before it 33612345678 is not valid, so it is tried again as +33612345678. The 011 of the
// British row becomes a plus before anything is parsed.
test.each([
  { is: 'a US number that would be Norwegian after a plus', text: '4795550114', in: 'US', full: '+14795550114' },
  { is: 'a US number that would be Belgian after a plus', text: '323-555-0123', in: 'US', full: '+13235550123' },
  { is: 'a US number with its code', text: '12195550114', in: 'US', full: '+12195550114' },
  { is: 'a US number in full notation', text: '+1 (219) 555-0114', in: 'US', full: '+12195550114' },
  { is: 'a Canadian number', text: '6045550114', in: 'CA', full: '+16045550114' },
  { is: 'a Canadian number with its code', text: '14165550114', in: 'CA', full: '+14165550114' },
  { is: 'a French number with its code', text: '33612345678', in: 'FR', full: '+33612345678' },
  { is: 'a French number as dialled from abroad', text: '0033612345678', in: 'FR', full: '+33612345678' },
  { is: 'a British number as dialled from the US', text: '011 44 7400 123456', in: 'GB', full: '+447400123456' },
  { is: 'a US number in Arabic digits', text: '٢١٩٥٥٥٠١١٤', in: 'US', full: '+12195550114' },
  { is: 'a Norwegian number that says so', text: '+47 95 55 01 14', in: 'NO', full: '+4795550114' },
])('with the US selected, $is is read as one of $in', ({ text, in: country, full }) => {
  expect(paste(text)).toMatchObject({ country, full });
});

// Only the shown text is compared: the national number keeps its plus here, so `full` would read
// +1+80012345678.
test.each(['+800 1234 5678', '+881 612 345 678'])('%s belongs to no country, so it is no US number', (text) => {
  const { shown } = paste(text);
  expect(shown).toBe(text.replaceAll(' ', ''));
});

// The mask stops at the last digit: after six digits there is no second hyphen yet, it comes with
// the seventh.
test('a US number shows in its mask, another one plain', () => {
  expect(paste('4795550114').shown).toBe('(479)-555-0114');
  expect(paste('33612345678').shown).toBe('612345678');
  expect(type('219555').displayValue).toBe('(219)-555');
});

test('deleting a digit never makes a number foreign', () => {
  // the nine digits that are left would be a number in Luxembourg
  const before = { nationalNumber: '3525550114', useMask: false };
  // The first nine digits agree, so 9 - 9 - 0 = 0 characters arrived and no calling code is looked
  // for.
  expect(paste('352555011', 'US', before)).toMatchObject({ country: 'US', full: '+1352555011' });
});

// Neither end of the two numbers agrees, so all 11 digits count as arrived, although the text is
// only one longer.
test('a number pasted over another one is recognised', () => {
  const before = { nationalNumber: '2195550114', useMask: true };
  expect(paste('33612345678', 'US', before)).toMatchObject({ country: 'FR', full: '+33612345678' });
});

test.each([
  { is: 'a French number with its 0', typed: '0612345678', country: 'FR', number: '612345678' },
  { is: 'a US number with a 1 before it', typed: '12195550114', country: 'US', number: '2195550114' },
  { is: 'a US number with a digit too many', typed: '21955501145', country: 'US', number: '2195550114' },
  { is: 'an Italian number, whose 0 belongs to it', typed: '0612345678', country: 'IT', number: '0612345678' },
  { is: 'the digits of a Norwegian number', typed: '4795550114', country: 'US', number: '4795550114' },
])('$is, typed digit by digit, ends as $number', ({ typed, country, number }) => {
  // `useMask` is true for the French and Italian rows too: it says that something arrived, while
  // the country decides whether the mask is shown.
  expect(type(typed, country)).toMatchObject({ nationalNumber: number, useMask: true });
});

test.each([
  { typed: '+33612345678', country: 'FR', number: '612345678' },
  // ten digits in, these two look like numbers from the US
  { typed: '+447400123456', country: 'GB', number: '7400123456' },
  { typed: '+919876543210', country: 'IN', number: '9876543210' },
])('$typed, typed digit by digit, switches to $country once it is complete', ({ typed, country, number }) => {
  // Until the last digit the national number keeps its plus, which is how the next change is known
  // to continue an international number.
  expect(type(typed.slice(0, -1)).countryCode).toBeUndefined();
  expect(type(typed)).toMatchObject({ countryCode: country, nationalNumber: number });
});
