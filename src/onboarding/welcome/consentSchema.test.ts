/*
 * Runs the consent schema over a table of forms and compares the messages it gives with the
 * expected ones.
 */
import { expect, test } from 'vitest';
import { consentSchema } from './consentSchema';

/**
 * A complete form that passes; the cases override only the fields they are about.
 */
const no = { emailEnabled: 'no', mailBoxEnabled: 'no', email: '', mailBox: null };
/**
 * Has no `lat` or `lng`, which the schema leaves optional.
 */
const home = { description: '12 Elm Street, Crown Point, IN' };

test.each([
  { is: 'two refusals', form: no, messages: [] },
  {
    is: 'no answer yet',
    form: { ...no, emailEnabled: null, mailBoxEnabled: null },
    messages: ['Please select an option', 'Please select an option'],
  },
  { is: 'e-mail without an address', form: { ...no, emailEnabled: 'yes' }, messages: ['Please enter an email'] },
  {
    is: 'half an e-mail address',
    form: { ...no, emailEnabled: 'yes', email: 'nia@' },
    messages: ['Please enter a valid email'],
  },
  {
    is: 'an e-mail address from the keyboard',
    form: { ...no, emailEnabled: 'yes', email: 'nia@example.com ' },
    messages: [],
  },
  { is: 'half an e-mail address that nobody needs', form: { ...no, email: 'nia@' }, messages: [] },
  { is: 'mail to nowhere', form: { ...no, mailBoxEnabled: 'yes' }, messages: ['Please select a valid address'] },
  { is: 'mail to an address without a position', form: { ...no, mailBoxEnabled: 'yes', mailBox: home }, messages: [] },
])('$is: $messages', ({ form, messages }) => {
  // A valid form has no `error`, so the fallback makes it an empty list. Order and repeats count:
  // two unanswered choices must give the same message twice.
  expect(consentSchema.safeParse(form).error?.issues.map(({ message }) => message) ?? []).toEqual(messages);
});
