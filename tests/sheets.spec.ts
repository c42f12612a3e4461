/*
 * Tries out sheets and full-screen cards on the app's design page, and in two tests on its real
 * pages. Most checks depend on timing: they press, drag or go back while something still moves,
 * and the fixed waits choose the moment. Raw mouse moves stand in for the finger, because a drag
 * has to be looked at halfway or caught again. Closing is checked by the element's absence from
 * the document, not just from view.
 */
import { expect, type Page, test } from '@playwright/test';
import { openLink } from './helpers/openLink';

/**
 * Leaves the button pressed, so that the caller can look at the sheet in mid-drag or move on; the
 * caller also has to release it. The 12 steps send moves on the way and not one jump.
 */
const dragDown = async (page: Page, from: { x: number; y: number }, distance: number) => {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(from.x, from.y + distance, { steps: 12 });
};

test('a sheet follows the finger and closes by every way out', async ({ page }) => {
  await page.goto('/_design?only=sheets');
  const question = page.getByText('Are you sure?');
  const open = async () => {
    await page.getByRole('button', { name: 'Message', exact: true }).click();
    await expect(question).toBeInViewport();
    await page.waitForTimeout(500); // it has come to rest
  };
  await open();
  await expect(page.getByRole('dialog', { name: 'Remove school' })).toBeFocused(); // a screen reader says its name
  await page.keyboard.press('Escape');
  await expect(question).toHaveCount(0);

  // Functions, so that each way out is taken after a fresh opening in the loop below.
  const waysOut = {
    Escape: () => page.keyboard.press('Escape'),
    'the browser’s Back': () => page.goBack(),
    'a press beside it': () => page.mouse.click(195, 60),
    'its cross': () => page.getByRole('button', { name: 'Close', exact: true }).last().click(),
    'its button': () => page.getByRole('button', { name: 'Remove' }).click(),
  };
  for (const [way, leave] of Object.entries(waysOut)) {
    await open();
    await leave();
    // The name of the way out is the message of a failed check, which would otherwise look the
    // same for all five.
    await expect(question, way).toHaveCount(0);
  }

  // the page answers while the sheet slides away, also to the press that opens it again
  const opener = (await page.getByRole('button', { name: 'Message', exact: true }).boundingBox()) ?? { x: 0, y: 0 };
  await open();
  await page.keyboard.press('Escape');
  await page.waitForTimeout(250);
  // Pressed by coordinates, measured while no sheet was open. A locator's click would wait until
  // nothing covers the button, and so miss the moment that matters.
  await page.mouse.click(opener.x + 20, opener.y + 20);
  // Long enough for a late end of the first closing to show: it mustn't take the reopened sheet
  // with it.
  await page.waitForTimeout(1000);
  await expect(question).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(question).toHaveCount(0);

  await open();
  const { x, y } = (await question.boundingBox()) ?? { x: 0, y: 0 };
  await dragDown(page, { x: x + 20, y }, 60);
  // After 60 points of dragging, more than 30 are asked for, so the sheet may lag behind the
  // finger a little.
  expect((await question.boundingBox())?.y).toBeGreaterThan(y + 30);
  await page.mouse.move(x + 20, y + 280, { steps: 12 });
  await page.mouse.up();
  await expect(question).toHaveCount(0);

  // caught on its way out and pushed up again, it closes as before
  await open();
  // x and y still hold from the opening before, as the sheet comes to rest in the same place.
  await dragDown(page, { x: x + 20, y }, 150);
  await page.mouse.up();
  // No wait before this press: it has to catch the sheet while it moves. The pointer then goes
  // from 150 below the starting point to 40 above it.
  await page.mouse.down();
  await page.mouse.move(x + 20, y - 40, { steps: 12 });
  await page.mouse.up();
  await page.waitForTimeout(700);
  await page.mouse.click(195, 60);
  await expect(question).toHaveCount(0);
});

test('what a sheet holds stays above the keyboard', async ({ page }) => {
  // a phone's keyboard covers the page and leaves less of it to be seen
  await page.addInitScript(() => {
    // Takes 320 off the visible height while an input has the focus. The script is added before
    // the page loads, so the app finds this height from its start.
    const height = () => innerHeight - (document.activeElement instanceof HTMLInputElement ? 320 : 0);
    Object.defineProperty(window.visualViewport, 'height', { get: height });
  });
  await page.goto('/_design?only=sheets');
  await page.getByRole('button', { name: 'With a field' }).click();
  await page.getByRole('textbox', { name: 'Note' }).click();
  const save = page.getByRole('button', { name: 'Save' });
  // For a page 844 high the keyboard begins at 524; the top of the button has to lie above 494,
  // which leaves 30 for the part below it.
  await expect.poll(async () => (await save.boundingBox())?.y).toBeLessThan(844 - 320 - 30);
});

test('on a small phone the end of a long sheet scrolls into sight above its button', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await page.goto('/_design?only=sheets');
  await page.getByRole('button', { name: 'Long, with a foot' }).click();
  const done = page.getByRole('button', { name: 'Done' });
  await expect(done).toBeInViewport({ ratio: 1 });
  const last = page.getByText('Line 20');
  await last.scrollIntoViewIfNeeded();
  await last.click(); // nothing lies over it
  await done.click();
  await expect(done).toHaveCount(0);
});

test('a sheet closes for whoever goes back before it has come up', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: /^Country/ }).waitFor();
  // Runs inside the page to send Escape in the first frames in which the dialog exists. Commands
  // from outside could come after it has risen.
  await page.evaluate(async () => {
    document.querySelector<HTMLElement>('[aria-label^="Country"]')?.click();
    while (!document.querySelector('[role=dialog]')) await new Promise(requestAnimationFrame);
    document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', cancelable: true }));
  });
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a card over the whole screen closes from 101 points on, and opens again at once', async ({ page }) => {
  await page.goto('/_design?only=carousels');
  const card = page.getByRole('dialog');
  // the loop holds each card three times, of which one is read aloud
  const small = page.getByRole('button', { name: /^Tell us about a place/ });
  const open = async () => {
    await small.click();
    await expect(card).toBeFocused(); // the keyboard and a screen reader are in it
    await page.waitForTimeout(700); // it has grown to its full size
  };
  // Measures the card before each pull, and waits after the release until it has sprung back or
  // closed. The calls with 100 and 101 pin down the limit from both sides.
  const pull = async (distance: number) => {
    const { x, y } = (await card.boundingBox()) ?? { x: 0, y: 0 };
    await dragDown(page, { x: x + 150, y: y + 20 }, distance);
    await page.mouse.up();
    await page.waitForTimeout(800);
  };

  await open();
  await pull(100);
  await expect(card).toBeVisible();
  await pull(101);
  await expect(card).toHaveCount(0);

  await open();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await page.waitForTimeout(400);
  await small.click();
  await page.waitForTimeout(1200); // past the end of the first closing
  await expect(card).toBeVisible();
});

test('with fewer cards in a carousel, the one in the middle is still read aloud', async ({ page }) => {
  await page.goto('/_design?only=carousels');
  await page.getByRole('button', { name: 'Three cards' }).click();
  await expect(page.getByRole('button', { name: /^Tell us about a place/ })).toBeInViewport({ ratio: 1 });
});

for (const { over, only, opener } of [
  { over: 'a sheet', only: 'sheets', opener: 'Message' },
  { over: 'a card over the whole screen', only: 'carousels', opener: /^Tell us about a place/ },
]) {
  test(`a page that a link opens isn't covered by ${over}`, async ({ page }) => {
    await page.goto(`/_design?only=${only}`);
    await page.getByRole('button', { name: opener, exact: true }).click();
    await expect(page.getByRole('dialog')).toBeVisible();
    // The dialog is still open when the link arrives, so nothing but the change of page can take
    // it away.
    await openLink(page, '/login/welcome');
    await page.waitForURL('/login/welcome');
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
}
