/*
 * Holds the rules of the account form and derives the form's type from them, so the two can't
 * drift apart.
 */
import { z } from 'zod';
import { isOldEnough } from '@/services/user/birthDay';

/**
 * Trimming comes first: "   " counts as missing, and " A " as too short.
 */
const nameRule = (field: string) =>
  z.string().trim().min(1, `${field} is required`).min(2, `${field} must be at least 2 characters long`);

export const accountSchema = z.object({
  firstName: nameRule('First name'),
  lastName: nameRule('Last name'),
  email: z.email({ error: ({ input }) => (input ? 'Please enter a valid email' : 'Email is required') }),
  phone: z.string(),
  dob: z
    .date('Date of birth is required')
    .refine((day) => isOldEnough(day), 'You must be 13+ to have a Novari account'),
});

export type AccountForm = z.infer<typeof accountSchema>;
