import { parsePhoneNumberFromString } from 'libphonenumber-js/min';
import { z } from 'zod';

const parse = (text: string) => parsePhoneNumberFromString(text);

/** A phone number of any country. It comes out in the international form, without the 0 that some countries dial. */
export const phoneRule = (messages: { missing: string; invalid: string }) =>
  z
    .string(messages.missing)
    .trim()
    .min(1, messages.missing)
    .refine((text) => parse(text)?.isValid(), messages.invalid)
    .transform((text) => parse(text)?.number ?? text);
