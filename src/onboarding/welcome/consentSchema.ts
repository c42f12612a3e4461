import { z } from 'zod';

const choice = z
  .enum(['yes', 'no'])
  .nullable()
  .refine((value) => value !== null, 'Please select an option');
const address = z.object({
  description: z.string().min(1),
  lat: z.number().optional(),
  lng: z.number().optional(),
});

/** Who may write to the student, and where. An address counts only with its "Yes". */
export const consentSchema = z
  .object({
    emailEnabled: choice,
    mailBoxEnabled: choice,
    email: z.string().trim(), // keyboards put a blank after what they fill in
    mailBox: z.unknown(),
  })
  .superRefine(({ emailEnabled, email, mailBoxEnabled, mailBox }, context) => {
    const refuse = (field: string, message: string) => context.addIssue({ code: 'custom', path: [field], message });
    if (emailEnabled === 'yes' && email === '') refuse('email', 'Please enter an email');
    else if (emailEnabled === 'yes' && !z.email().safeParse(email).success)
      refuse('email', 'Please enter a valid email');
    if (mailBoxEnabled === 'yes' && !address.safeParse(mailBox).success) {
      refuse('mailBox', 'Please select a valid address');
    }
  });
