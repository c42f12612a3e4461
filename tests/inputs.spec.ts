/*
 * Tries the app's inputs one at a time on the design page, whose address names the section to
 * show. It uses Playwright's own `test`, so there is no student, sign-in or walk behind it. Each
 * test acts as a finger, mouse or keyboard would, then reads the outcome from what the page shows:
 * a "Reported" line, an accessible name, a value or the focus. Only the address tests meddle with
 * the network, to make requests fail or answer late.
 */
import { expect, type Page, test } from '@playwright/test';

/**
 * Section names may hold spaces: "search field" becomes `search%20field`.
 */
const open = (page: Page, section: string) => page.goto(`/_design?only=${encodeURIComponent(section)}`);

test('a slow drag over the whole slider reports each step once', async ({ page }) => {
  await open(page, 'sliders');
  const slider = page.getByRole('slider', { name: 'How far are you?' });
  const { x, y, width, height } = (await slider.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  // at its end the thumb stands half beside the track: it can be held there too
  const thumb = await slider.locator('img').first().boundingBox();
  // Three pixels inside the thumb's left edge, on the half that stands beyond the track.
  await page.mouse.move((thumb?.x ?? 0) + 3, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width, y + height / 2, { steps: 60 });
  await page.mouse.up();
  // The exact match checks the "once": a step reported twice, as in 1, 2, 2, 3, 4, would fail
  // here.
  await expect(page.getByText('Reported: 1, 2, 3, 4', { exact: true })).toBeVisible();

  await slider.press('ArrowLeft');
  await expect(slider).toHaveAttribute('aria-valuetext', 'I am applying');
});

test('regions are chosen on the map, by finger and by keyboard', async ({ page }) => {
  await open(page, 'regions');
  await page.getByRole('button', { name: 'Pick from a map' }).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByRole('button', { name: 'Confirm' })).toBeDisabled();

  // One state on the map takes its whole region along: NV brings the six of Far West, UT the five
  // of its own region.
  await sheet.getByTestId('NV').click();
  await sheet.getByTestId('UT').click();
  await expect(sheet.getByText('2 region with states selected')).toBeVisible();
  await expect(sheet.getByText('6/6 States')).toBeVisible();
  await expect(sheet.getByText('5/5 States')).toBeVisible();

  // with one state less the region is a choice of its own: a press unfolds it instead of switching it
  await sheet.getByRole('button', { name: 'Choose states of Far West' }).click();
  await sheet.getByRole('checkbox', { name: 'Hawaii' }).click();
  await sheet.getByRole('checkbox', { name: 'Far West, 5 of 6 states' }).press('Space');
  await expect(sheet.getByText('5/6 States')).toBeVisible();

  await sheet.getByRole('button', { name: 'Confirm' }).click();
  // Far West without Hawaii gives five codes and the other region five more, so ten are listed and
  // HI is missing.
  await expect(page.getByText('51 rows, selected: WA CA NV OR AK MT ID CO UT WY')).toBeVisible();
});

test('a picker works with the keyboard alone', async ({ page }) => {
  await open(page, 'picker');
  const field = page.getByRole('button', { name: /^Grading scale/ });
  await field.press('Enter');
  await expect(page.getByRole('dialog')).toBeFocused();
  // The focus starts on the dialog itself, so it is the second Tab that reaches the option Space
  // chooses, 5.0.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Space');
  await expect(field).toHaveAccessibleName('Grading scale: 5.0');
  // The focus has to come back to the field, so that someone without a mouse goes on from there.
  await expect(field).toBeFocused();
});

test('a press on the icon or the edge of a field leads into it', async ({ page }) => {
  await open(page, 'search field');
  const text = page.getByRole('textbox', { name: 'School', exact: true });
  const box = text.locator('..');
  for (const position of [
    { x: 28, y: 28 },
    { x: 120, y: 6 },
  ]) {
    // Without this the second round would pass on the focus that the first one left behind.
    await text.blur();
    await box.tap({ position });
    await expect(text).toBeFocused();
  }
});

test('a phone number that arrives at once brings its country', async ({ page }) => {
  await open(page, 'phone number');
  const number = page.getByRole('textbox', { name: 'Phone number' }).first();
  const country = page.getByRole('button', { name: /^Country/ }).first();
  // Each row holds what is filled in, what the field shows, what is reported and the country
  // button's name. The first number starts with 47, which is Norway's code too, and must stay a US
  // number; the third has no plus, and its 33 is still taken off as the code of France.
  for (const [text, shown, full, name] of [
    ['4795550114', '(479)-555-0114', '+14795550114', 'Country: United States, +1'],
    ['+1 (219) 555-0114', '(219)-555-0114', '+12195550114', 'Country: United States, +1'],
    ['33612345678', '612345678', '+33612345678', 'Country: France, +33'],
  ] as const) {
    // Emptied first, so that each number arrives whole in an empty field, as when pasted, and not
    // as a change to the one before.
    await number.fill('');
    await number.fill(text);
    await expect(number).toHaveValue(shown);
    await expect(page.getByText(`Reported: ${full}`)).toBeVisible();
    await expect(country).toHaveAccessibleName(name);
  }
});

test('a digit in the middle of a phone number can be corrected', async ({ page }) => {
  await open(page, 'phone number');
  const number = page.getByRole('textbox', { name: 'Phone number' }).first();
  await number.click();
  await page.keyboard.type('2195550114');
  // In (219)-555-0114 position 6 is just behind the hyphen. The first Backspace meets the hyphen,
  // the second the 9, and the 8 takes its place. A caret that jumped to the end meanwhile would
  // change the last digits instead.
  await number.evaluate((input: HTMLInputElement) => input.setSelectionRange(6, 6));
  // the first press takes away a character of the mask, which comes back, and leads to the digit
  for (const key of ['Backspace', 'Backspace', '8']) await page.keyboard.press(key);
  await expect(number).toHaveValue('(218)-555-0114');
});

test('addresses that could not be searched for are, with the search key, once there is a network', async ({
  page,
  context,
}) => {
  await open(page, 'address');
  await page.getByRole('button', { name: /^Address/ }).click();
  const field = page.getByRole('textbox', { name: 'Address' });
  await context.setOffline(true);
  await field.fill('12 Maple');
  await expect(page.getByText('Check your connection and try again')).toBeVisible();
  await context.setOffline(false);
  // The text is the same as before, so no new input starts this search: the key has to.
  await field.press('Enter');
  await expect(page.getByRole('dialog').getByRole('button').first()).toHaveAccessibleName(/^12 Maple/);
});

test('of two addresses pressed in turn the last one counts, and none after closing', async ({ page }) => {
  // the answer for the first press comes last
  let delay = 1500;
  await page.route('**/places/details/**', async (route) => {
    // The wait is taken before the shared delay changes: the first request is held for 1500 ms,
    // the next for 100, so the answers come back in reverse order.
    const wait = delay;
    delay = 100;
    await new Promise((resolve) => setTimeout(resolve, wait));
    // The app may have given up the request during the wait; continuing it then throws, which is
    // no failure of the test.
    await route.continue().catch(() => {});
  });
  await open(page, 'address');
  const field = page.getByRole('button', { name: /^Address/ });
  const suggestions = page.getByRole('dialog').getByRole('button');

  await field.click();
  await page.getByRole('textbox', { name: 'Address' }).fill('12 Maple');
  const last = (await suggestions.nth(1).textContent()) ?? '';
  await suggestions.nth(0).click();
  await suggestions.nth(1).click();
  await expect(field).toHaveAccessibleName(`Address: ${last}`);
  // Outlasts the 1500 ms of the first answer: if it still counted, it would have replaced the name
  // by now.
  await page.waitForTimeout(1600);
  await expect(field).toHaveAccessibleName(`Address: ${last}`);

  // The handler left the delay at 100. It is longer again, so that Escape comes before the answer,
  // and the wait of 1500 ms below ends after it.
  delay = 1000;
  await field.click();
  await page.getByRole('textbox', { name: 'Address' }).fill('12 Maple');
  await suggestions.nth(0).click();
  await page.keyboard.press('Escape');
  await page.waitForTimeout(1500);
  await expect(field).toHaveAccessibleName(`Address: ${last}`);
});

test('the text beside a checkbox is in the app’s own font', async ({ page }) => {
  await open(page, 'checkboxes');
  await expect(page.getByText('I accept the').first()).toHaveCSS('font-family', 'DMSans_400Regular');
});
