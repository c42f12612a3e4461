/*
 * Holds the rules for the profile form and the messages shown when they are broken.
 */
import { z } from 'zod';
import { isOldEnough } from '@/services/user/birthDay';
import { phoneRule } from '../session/phoneRule';

/**
 * An empty name breaks both rules, and the order puts "is required" first. A single letter breaks
 * only the second.
 */
const nameRule = (field: string) =>
  z.string().min(1, `${field} is required`).min(2, `${field} must be at least 2 characters`);

export const profileSchema = z.object({
  firstName: nameRule('First name'),
  lastName: nameRule('Last name'),
  email: z.email({ error: ({ input }) => (input ? 'Please enter a valid email' : 'Email is required') }),
  phone: phoneRule({ missing: 'Phone number is required', invalid: 'Please enter a valid phone number' }),
  dob: z
    .date('Date of birth is required')
    .refine((day) => isOldEnough(day), 'You must be 13+ to have a Novari account'),
  information_consent: z.boolean(),
  terms: z.boolean().refine((isAccepted) => isAccepted, 'You must agree to the terms and conditions'),
  sms_consent: z.boolean(),
});

/**
 * What the fields hold while they are filled in; Profile is what save gets after the check.
 */
export type ProfileInput = z.input<typeof profileSchema>;
export type Profile = z.output<typeof profileSchema>;
