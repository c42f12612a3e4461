import type { EmailRecord, PhoneRecord } from '../session/AnonymousContext';

type Target = { phoneNumber?: PhoneRecord; email?: EmailRecord };

/** Enough of a number or an address to recognise it, and not enough for whoever looks over the shoulder. */
export function maskTarget({ phoneNumber, email }: Target): string {
  const phone = phoneNumber?.fullPhoneNumber;
  if (phone) return phone.length < 4 ? phone : `* (***) *** ${phone.slice(-4)}`;

  const address = email?.email ?? '';
  const [name, domain] = address.split('@');
  return name && domain ? `${name.slice(0, 1)}***@${domain}` : address;
}
