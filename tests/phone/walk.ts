import { type Backend, test as base, expect, SYNC } from '../helpers/walk';
import { Network } from './device/Network';
import { Phone } from './device/Phone';

export { expect, SYNC };

/** A walk through the app as it runs on a phone. What the phone reports makes it fail. */
export const test = base.extend<{ phone: Phone }>({
  phone: async ({ baseURL, walk }, use) => {
    const phone = new Phone(new Network(String(baseURL), { 'x-walk': walk }));
    await use(phone);
    phone.throwAway();
    if (phone.reports.length > 0) throw new Error(`The phone reported:\n${phone.reports.join('\n')}`);
  },
});

export async function signIn(phone: Phone, backend: Backend, number: string): Promise<void> {
  await phone.type('Phone number', number.replace('+1', ''));
  await phone.press('Continue');
  await phone.see(/^Verification code/);
  await phone.type(/^Verification code/, await backend.readCode(number));
  await phone.see('Bulletin');
}
