/*
 * Tests the pace at which Tiko's messages appear, with the browser's clock stopped and moved on by
 * hand. Each loop steps to just before a message is due, sees that it is absent, then steps past
 * that moment and sees it once. The Next button stays disabled until the last message is out.
 */
import type { Page } from '@playwright/test';
import { openPage } from './helpers/openPage';
import { signIn } from './helpers/signIn';
import { expect, test } from './helpers/walk';

/** From here on time passes only when a walk says so, and with it the motion in which a bubble appears. */
async function stopTime({ clock }: Page): Promise<void> {
  await clock.install();
  // The target lies a second ahead because the clock has run on since it was installed and can't
  // be paused at a moment already past.
  await clock.pauseAt(Date.now() + 1000);
}

test('Tiko says one thing a second, then lets the student go back', async ({ page, backend }) => {
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);
  await openPage(page, '/_design?only=typewriter');

  await stopTime(page);
  await page.getByRole('button', { name: 'Typewriter' }).click();
  const next = page.getByRole('button', { name: 'Next' });
  for (const text of ['Way to go!', 'That takes you one step closer', 'Ready for the next one?']) {
    await expect(next).toBeDisabled();
    // 950 and 50 make one second: each text is absent at 950 ms of its turn and there at 1000, so
    // the three appear at 1, 2 and 3 seconds.
    await page.clock.runFor(950);
    await expect(page.getByText(text)).toHaveCount(0);
    await page.clock.runFor(50);
    await expect(page.getByText(text)).toHaveCount(1);
  }
  // Time has to run again before the click, or whatever is timed on the way back would stand
  // still.
  await page.clock.resume();
  await next.click();
  await page.waitForURL('/_design?only=typewriter');
});

test('in a chat each message takes Tiko its time, and the last one lets the student go on', async ({ page }) => {
  await page.goto('/_design?only=chat');
  const next = page.getByRole('button', { name: 'Next' });
  await expect(next).toBeDisabled();

  await stopTime(page);
  // The chat began under the real clock, so it is started anew to have all its messages fall under
  // the stopped one.
  await page.getByRole('button', { name: 'Start again' }).click();
  for (const text of ['Confirm a few things', 'Be honest', 'A list']) {
    // A turn takes 1050 ms here: at 300 Tiko is still typing, and by the end the message is there.
    await page.clock.runFor(300);
    await expect(page.getByRole('img', { name: 'Tiko is typing', includeHidden: true })).toHaveCount(1);
    await expect(page.getByText(text)).toHaveCount(0);
    await expect(next).toBeDisabled();
    await page.clock.runFor(750);
    await expect(page.getByText(text)).toHaveCount(1);
  }
  await expect(page.getByText('Got it!')).toHaveCount(1);
  await expect(next).toBeEnabled();
});
