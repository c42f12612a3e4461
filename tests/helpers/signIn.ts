import { expect, type Page } from '@playwright/test';
import type { Backend } from './walk';

export const codeField = (page: Page) => page.getByRole('textbox', { name: /^Verification code/ });

/** From the sign-in page on, until the code can be typed. */
export async function askForCode(page: Page, phone: string): Promise<void> {
  await page.getByRole('textbox', { name: 'Phone number' }).click();
  await page.keyboard.type(phone.replace('+1', ''));
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await expect(codeField(page)).toBeFocused();
}

/** By phone, from the sign-in page on. */
export async function signIn(page: Page, backend: Backend, phone: string): Promise<void> {
  await askForCode(page, phone);
  await page.keyboard.type(await backend.readCode(phone));
  await page.waitForURL(/\/explore\/swipes$/);
}
