import type { Country, CountryCode } from './countries';
import { layIntoPhoneMask, toDialable } from './phoneMask';
import { sanitizeAutofillPhone, withoutTrunkPrefix } from './phoneUtils';

type PhoneEntry = { nationalNumber: string; useMask: boolean };

type EnteredPhone = PhoneEntry & {
  displayValue: string;
  callingCode: string;
  /** The country of a number that was recognised. */
  countryCode?: CountryCode;
};

/** How long the part of `after` is that wasn't there before, however much was deleted for it. */
function countArrived(before: string, after: string): number {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start++;
  let end = 0;
  while (end < shorter - start && before.at(-1 - end) === after.at(-1 - end)) end++;
  return after.length - start - end;
}

/** What one change of the text means: a digit typed or deleted, or a whole number that was pasted or filled in. */
export function enterPhone(before: PhoneEntry, text: string, country?: Pick<Country, 'cca2' | 'callingCode'>) {
  const currentCode = country?.callingCode ?? '1';
  // an American dials 011 where others write "+"; no number of the country itself begins with it
  const entered = toDialable(text).replace(currentCode === '1' ? /^011/ : /^$/, '+');
  const nothing: EnteredPhone = { nationalNumber: '', useMask: false, displayValue: '', callingCode: currentCode };
  if (!entered) return nothing;

  const arrived = countArrived(before.nationalNumber, entered);
  const isWritten = entered.startsWith('+');
  const phone = sanitizeAutofillPhone(entered, currentCode, arrived > 3 || isWritten);
  const { didDetectCountryCode, callingCode, countryCode = didDetectCountryCode ? country?.cca2 : undefined } = phone;

  // a calling code that is still being typed
  if (isWritten && !didDetectCountryCode) {
    return { ...nothing, nationalNumber: entered, displayValue: entered };
  }

  const isUS = (countryCode ?? country?.cca2) === 'US';
  const digits = withoutTrunkPrefix(phone.nationalNumber, callingCode);
  const nationalNumber = isUS ? digits.slice(0, 10) : digits;
  const result: EnteredPhone = {
    nationalNumber,
    callingCode,
    countryCode,
    // deleting from a plain number leaves it plain
    useMask: before.useMask || arrived > 0,
    displayValue: isUS ? layIntoPhoneMask(nationalNumber) : nationalNumber,
  };
  return result;
}
