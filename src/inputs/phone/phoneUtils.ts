import { type PhoneNumber, parsePhoneNumberFromString } from 'libphonenumber-js/min';
import type { CountryCode } from './countries';

type SanitizedPhone = {
  /** Without the country's calling code. */
  nationalNumber: string;
  callingCode: string;
  countryCode?: CountryCode;
  /** A whole number was recognised, and with it its country. */
  didDetectCountryCode: boolean;
};

/**
 * Looks whether a text that arrived at once, pasted or filled in by the phone, is a whole number. Without a plus sign
 * the current country comes first: 479-555-0114 is a US number and would be a Norwegian one with a plus before it.
 */
export function sanitizeAutofillPhone(text: string, callingCode: string, isJump: boolean): SanitizedPhone {
  const entered: SanitizedPhone = { nationalNumber: text, callingCode, didDetectCountryCode: false };
  if (!isJump || text.length <= 6) return entered;

  const digits = text.replace(/\D/g, '').replace(/^00/, '');
  // after a plus sign the first ten digits of a British or Indian number would do for a US one
  const national = /^\s*(\+|00)/.test(text) ? undefined : parseValid(`+${callingCode}${digits}`);
  const number = national ?? parseValid(`+${digits}`);
  // satellite phones and the like belong to no country, and must not pass for numbers of the chosen one
  if (!number?.country && number?.countryCallingCode !== callingCode) return entered;

  return {
    nationalNumber: number.nationalNumber,
    callingCode: number.countryCallingCode,
    countryCode: number.country as CountryCode | undefined,
    didDetectCountryCode: true,
  };
}

/**
 * A number that is complete goes without the digit that is dialled only inside the country: after +44 there is no 0,
 * after +1 no second 1.
 */
export function withoutTrunkPrefix(digits: string, callingCode: string): string {
  const nationalNumber = parseValid(`+${callingCode}${digits}`)?.nationalNumber;
  return nationalNumber && digits.endsWith(nationalNumber) ? nationalNumber : digits;
}

function parseValid(text: string): PhoneNumber | undefined {
  const number = parsePhoneNumberFromString(text);
  return number?.isValid() ? number : undefined;
}
