/*
 * Checks the sign-in form and turns its fields into one pair of method and value.
 */
import { z } from 'zod';
import { phoneRule } from '../session/phoneRule';

const EMAIL_MISSING = 'Please enter an email address';

/**
 * The e-mail is trimmed first, so spaces alone count as missing. The pipe stops there, and the
 * format is checked only for a value that isn't empty.
 */
const rules = {
  phone: phoneRule({ missing: 'Please enter a phone number', invalid: 'Please enter a valid phone number' }),
  email: z.string().trim().min(1, EMAIL_MISSING).pipe(z.email('Please enter a valid email address')),
};

/** Where the code shall go: only the field of the chosen method counts. */
export const contactSchema = z
  .object({ selectedMethod: z.enum(['phone', 'email']), phone: z.string(), email: z.string() })
  .transform(({ selectedMethod: method, ...fields }, context) => {
    // The path puts the message on the chosen field.
    const result = rules[method].safeParse(fields[method]);
    if (result.success) return { method, value: result.data };
    const message = result.error.issues[0]?.message;
    context.issues.push({ code: 'custom', path: [method], message, input: fields[method] });
    return z.NEVER;
  });
