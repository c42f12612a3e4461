import { parseDigits } from 'libphonenumber-js/min';

/** How a US number is written: each 9 stands for a digit. */
export const PHONE_MASK = '(999)-999-9999';

/** As much of the mask as the digits fill. What follows the last digit stays away, or nobody could delete past it. */
export function layIntoPhoneMask(digits: string): string {
  let text = '';
  let used = 0;
  for (const position of PHONE_MASK) {
    if (used === digits.length) break;
    text += position === '9' ? digits[used++] : position;
  }
  return text;
}

/** Digits, after the plus sign that marks a number as an international one. */
export function toDialable(text: string): string {
  return (text.trimStart().startsWith('+') ? '+' : '') + parseDigits(text);
}
