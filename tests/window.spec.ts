/*
 * Checks what depends on the browser itself: the size of the window, painting, fonts, style sheets
 * and memory. Most tests open a page of the design catalogue, which needs no sign-in, and measure
 * the document from inside the browser; the one about matches prepares its data on the server
 * first. Where a test compares two states, the first is read before the change, so the order of
 * the steps matters.
 */
import { openPage } from './helpers/openPage';
import { signIn } from './helpers/signIn';
import { expect, SYNC, test } from './helpers/walk';

test('a wide window shows a phone in its middle, which stays one when the window changes', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto('/_design?only=menu');
  const menu = page.getByRole('button', { name: 'Size' });
  await menu.click();
  // what opens beside a button was placed by where the button is in the window
  const [button, choices] = [await menu.boundingBox(), await page.getByRole('menu').boundingBox()];
  if (!button || !choices) throw new Error('The menu is not open');
  expect(Math.abs(choices.x - button.x)).toBeLessThan(20);
  // The phone is 390 wide in a window of 1280, so it runs from (1280 - 390) / 2 = 445 to 835, and
  // the menu must lie between the two.
  expect(choices.x).toBeGreaterThan(445);
  expect(choices.x + choices.width).toBeLessThan(835);
  await page.getByRole('menuitem', { name: 'Large' }).click();

  const widthOfPage = () => page.evaluate(() => document.getElementById('root')?.getBoundingClientRect().width);
  expect(await widthOfPage()).toBe(390);
  // Narrower than the phone's 390, so the page takes the whole 360. The choice of Large must
  // outlast the change, which it wouldn't if the page were built anew.
  await page.setViewportSize({ width: 360, height: 640 });
  expect(await widthOfPage()).toBe(360);
  await expect(menu).toHaveText('Large');
});

test('in a wide window, a panel that changes what lies behind it keeps to the round corners of its card', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto('/_design?only=menu');
  await page.getByRole('button', { name: 'Size' }).waitFor();
  await page.evaluate(() => {
    const card = document.createElement('div');
    card.style.cssText =
      'position: fixed; inset: 200px 50px auto; height: 100px; border-radius: 20px; overflow: hidden';
    // The inversion sits on a child without corners of its own, so only the card's clipping can
    // keep it inside the curve.
    card.innerHTML = '<div style="height: 100%; backdrop-filter: invert(1)"></div>';
    document.body.append(card);
  });
  const { x, y } = await page.evaluate(() => document.body.getBoundingClientRect());
  // The card starts 50 across and 200 down from the body's corner. With a radius of 20 the curve's
  // centre is at (20, 20), and even the inner point (3, 3) of this square is about 24 away from
  // it, so the square lies outside the curve and must look the same with and without the panel.
  const corner = { x: x + 50, y: y + 200, width: 3, height: 3 };
  const withPanel = await page.screenshot({ clip: corner });
  await page.evaluate(() => document.body.lastElementChild?.remove());
  expect(withPanel.equals(await page.screenshot({ clip: corner }))).toBe(true);
});

test('in a zoomed window a match keeps its name, and the reasons give way', async ({ page, backend }) => {
  const student = await backend.createStudent('exploring');
  const { id, phone } = student;
  const { id: school, name } = await backend.findNewSchool(student, { isVerified: true });
  // Leaves one match that has reasons and is neither saved nor dismissed, so the page has a single
  // known card to show. If none qualified, the comparison would be with NULL and nothing would be
  // deleted.
  await backend.sql(
    `DELETE FROM matched_schools WHERE supabase_id = $1 AND id <>
       (SELECT id FROM matched_schools WHERE supabase_id = $1 AND why_you_matched IS NOT NULL AND inun_id IS NOT NULL
          AND saved IS NOT TRUE AND dismissed IS NOT TRUE LIMIT 1)`,
    id,
  );
  // Points the remaining match at the school found above, whose name the heading is looked up by.
  await backend.sql('UPDATE matched_schools SET inun_id = $2 WHERE supabase_id = $1', id, school);
  // A window of 1280 by 800 zoomed to 150% has about this much room: 1280 / 1.5 = 853 and 800 /
  // 1.5 = 533.
  await page.setViewportSize({ width: 853, height: 533 });
  await page.goto('/');
  await signIn(page, backend, phone);
  await openPage(page, '/schools/recs');
  const title = page.getByRole('heading', { name });
  const reason = page.getByText(/^Why you matched/).first();
  await expect(title).toBeInViewport({ ratio: 1, ...SYNC });
  await expect(reason).toBeHidden();
  // Only the height grows, so it is the lack of height that hid the reasons.
  await page.setViewportSize({ width: 853, height: 900 });
  await expect(reason).toBeVisible();
  await expect(title).toBeInViewport({ ratio: 1 });
});

test('letters that a bad network kept back come later', async ({ page }) => {
  // Counts each request for the font, and the first three are aborted. The browser's own two can't
  // succeed, so the font loads only if the app asks again.
  let failures = 0;
  // by itself a browser asks twice
  await page.route(/DMSans_400Regular\..*ttf/, (route) => (++failures > 3 ? route.continue() : route.abort()));
  await page.goto('/_design?only=text');
  // Some browsers give the family name in quotes, which are taken off before comparing.
  const isLoaded = () =>
    page.evaluate(() =>
      [...document.fonts].some(
        ({ family, status }) => family.replaceAll('"', '') === 'DMSans_400Regular' && status === 'loaded',
      ),
    );
  await expect.poll(isLoaded).toBe(true);
});

test('the styles of what opens are added to the others, which stay as they are', async ({ page }) => {
  await page.goto('/_design?only=sheets');
  const opener = page.getByRole('button', { name: 'With a field' });
  await opener.waitFor();
  const readRules = () =>
    page.evaluate(() => document.querySelector<HTMLStyleElement>('#unistyles-web')?.sheet?.cssRules.length ?? 0);
  const before = await readRules();
  // The handle keeps the counter in the page, where the observer goes on raising it until it is
  // read at the end. Rewriting the element's text would replace its child nodes and be counted,
  // while a rule inserted into the sheet leaves them alone.
  const rewritten = await page.evaluateHandle(() => {
    const found = { times: 0 };
    const styles = document.querySelector('#unistyles-web');
    if (styles) new MutationObserver(() => found.times++).observe(styles, { childList: true });
    return found;
  });
  await opener.click();
  await expect(page.getByRole('textbox', { name: 'Note' })).toBeVisible();
  expect(await readRules()).toBeGreaterThan(before);
  expect(await rewritten.jsonValue()).toEqual({ times: 0 });
});

test('a page that was left leaves the memory too', async ({ page }) => {
  await page.goto('/');
  const start = page.getByRole('textbox', { name: 'Phone number' });
  await start.waitFor();
  await openPage(page, '/_design?only=detail');
  const heading = page.getByRole('heading').first();
  await heading.waitFor();
  await page.waitForTimeout(500); // its lists are drawn a second time
  // A weak reference lets the test ask for the heading later without itself keeping it in memory.
  const left = await heading.evaluateHandle((element) => new WeakRef(element));
  await page.goBack();
  await start.waitFor();
  const browser = await page.context().newCDPSession(page);
  // Collection is forced before each look, since an unreachable element otherwise stays until the
  // browser chooses to clear it. It is polled because the app may let go of the page a little
  // after going back.
  const isKept = async () => {
    await browser.send('HeapProfiler.collectGarbage');
    return left.evaluate((found) => found.deref() !== undefined);
  };
  await expect.poll(isKept).toBe(false);
});
