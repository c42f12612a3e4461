import { expect, test } from '@playwright/test';
import { openPage } from './helpers/openPage';

test('a wide window shows a phone in its middle, which stays one when the window changes', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto('/_design?only=menu');
  const menu = page.getByRole('button', { name: 'Size' });
  await menu.click();
  // what opens beside a button was placed by where the button is in the window
  const [button, choices] = [await menu.boundingBox(), await page.getByRole('menu').boundingBox()];
  if (!button || !choices) throw new Error('The menu is not open');
  expect(Math.abs(choices.x - button.x)).toBeLessThan(20);
  expect(choices.x).toBeGreaterThan(445);
  expect(choices.x + choices.width).toBeLessThan(835);
  await page.getByRole('menuitem', { name: 'Large' }).click();

  const widthOfPage = () => page.evaluate(() => document.getElementById('root')?.getBoundingClientRect().width);
  expect(await widthOfPage()).toBe(390);
  await page.setViewportSize({ width: 360, height: 640 });
  expect(await widthOfPage()).toBe(360);
  await expect(menu).toHaveText('Large');
});

test('letters that a bad network kept back come later', async ({ page }) => {
  let failures = 0;
  // by itself a browser asks twice
  await page.route(/DMSans_400Regular\..*ttf/, (route) => (++failures > 3 ? route.continue() : route.abort()));
  await page.goto('/_design?only=text');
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
  const left = await heading.evaluateHandle((element) => new WeakRef(element));
  await page.goBack();
  await start.waitFor();
  const browser = await page.context().newCDPSession(page);
  const isKept = async () => {
    await browser.send('HeapProfiler.collectGarbage');
    return left.evaluate((found) => found.deref() !== undefined);
  };
  await expect.poll(isKept).toBe(false);
});
