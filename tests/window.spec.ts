import { expect, test } from '@playwright/test';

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
