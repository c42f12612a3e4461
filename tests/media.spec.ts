/*
 * Walks through the media gallery of a school: its stories, videos and photos, the gestures that
 * turn them and the ways out. `openGallery` signs a new student in and lays the gallery over the
 * swipes page, which is why closing it is checked by that page's address. Position is read from
 * the counter, and the state of a video from its buttons and from the element itself. Routes that
 * abort or delay requests are set before the step that would send them.
 */
import type { Page } from '@playwright/test';
import { openLink } from './helpers/openLink';
import { readEvents } from './helpers/readEvents';
import { signIn } from './helpers/signIn';
import { type Backend, expect, SYNC, test } from './helpers/walk';

/** Has 40 media: two stories, three videos and 35 photos. */
const GALLERY = '/school/9014/media/gallery';
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
/**
 * Exact, because "1 of 3" is also the beginning of "1 of 35".
 */
const counter = (page: Page, text: string) => page.getByText(text, { exact: true });

async function openGallery(page: Page, backend: Backend, path: string) {
  // `signIn` expects the sign-in page, and the link needs a running app, so the order is fixed:
  // load, sign in, open.
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);
  await openLink(page, path);
  await expect(button(page, 'Close gallery')).toBeVisible(SYNC);
}

/** Moves a finger sideways, over the middle of the page unless told where. */
async function drag(page: Page, distance: number, from = { x: 200, y: 350 }) {
  // A negative distance goes to the left, which leads to the next page. The way is cut into ten
  // small moves, so that the page can follow the finger before it lifts.
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(from.x + distance / 2, from.y, { steps: 5 });
  await page.mouse.move(from.x + distance, from.y, { steps: 5 });
  await page.mouse.up();
}

test('a story leads to its page, and back to the same slide', async ({ page, backend }) => {
  await openGallery(page, backend, GALLERY);
  await expect(counter(page, '1 of 40')).toBeVisible();
  const slide = page.getByRole('slider', { name: /^A week in seven pictures/ });

  await page.waitForTimeout(300); // nobody taps in the moment it appears
  // as quick as a student who looks for the end
  for (let tap = 0; tap < 6; tap++) await page.mouse.click(300, 350);
  // Six taps from the first slide: 1 + 6 = 7, so none was lost and none went past the end.
  await expect(slide).toHaveAttribute('aria-valuenow', '7');
  await button(page, 'See what is next').click();
  await page.waitForURL('/my-tasks');
  // longer than a slide lasts: the story waits, and closes nothing
  await page.waitForTimeout(6000);
  await expect(page).toHaveURL('/my-tasks');

  await page.goBack();
  await expect(counter(page, '1 of 40')).toBeVisible();
  // The slide has to survive the way to another page and back; a story built anew would stand at
  // 1.
  await expect(slide).toHaveAttribute('aria-valuenow', '7');
});

test('pages turn under the finger, tabs sort them, and a silenced video is followed by silent ones', async ({
  page,
  backend,
}) => {
  await page.route(/evening-lights/, (route) => route.abort());
  // a photo and a story share this id
  await openGallery(page, backend, `${GALLERY}?mediaId=2&mediaType=photo`);
  await expect(counter(page, '7 of 40')).toBeVisible();
  await drag(page, -100);
  // The counter reads 7 before the drag as well, so a check without a wait would pass even if the
  // page were about to turn.
  await page.waitForTimeout(500);
  await expect(counter(page, '7 of 40')).toBeVisible();
  // One pixel more than the drag before, and the page turns: 100 px is still too short.
  await drag(page, -101);
  await expect(counter(page, '8 of 40')).toBeVisible();
  await page.getByRole('tab', { name: 'All' }).click();
  await expect(counter(page, '1 of 40')).toBeVisible();

  await page.getByRole('tab', { name: 'Videos' }).click();
  await expect(counter(page, '1 of 3')).toBeVisible();
  await button(page, 'Turn sound off').click();
  // The button names what a press would do, so "Show tabs" means that they are hidden while the
  // film plays.
  await expect(button(page, 'Show tabs')).toBeVisible();
  await drag(page, -150);
  await expect(counter(page, '2 of 3')).toBeVisible();
  // it can't be loaded, and hides nothing
  await expect(button(page, 'Hide tabs')).toBeVisible();
  await expect(button(page, 'Turn sound on')).toBeVisible();
  // Reads the elements themselves, since the button's name alone doesn't prove that the sound is
  // off.
  const isSilent = () => page.evaluate(() => [...document.querySelectorAll('video')].every(({ muted }) => muted));
  expect(await isSilent()).toBe(true);

  // with the network back, a press plays it after all
  await page.unrouteAll();
  // The address was blocked at first, so this press has to load the video again and not just
  // resume it.
  await button(page, 'Play video').click();
  const hasBegun = () =>
    page.evaluate(() => (document.querySelector<HTMLVideoElement>('[src*=evening-lights]')?.currentTime ?? 0) > 0);
  await expect.poll(hasBegun).toBe(true);

  // a hasty press closes the gallery, not the page below it
  await button(page, 'Close gallery').dblclick();
  await page.waitForURL(/\/explore\/swipes$/);
});

test('a film stops, goes on and is moved by its bar, which turns no page', async ({ page, backend }) => {
  await openGallery(page, backend, GALLERY);
  await page.getByRole('tab', { name: 'Videos' }).click();
  // Paused first, or the film would run on and the time read after the drag would no longer match
  // the bar.
  await button(page, 'Pause video').click();
  await expect(button(page, 'Play video')).toBeVisible();

  const bar = page.getByRole('slider', { name: 'Position in the video' });
  // it sinks as the thumbnails go
  await expect(button(page, 'Show thumbnails')).toBeVisible();
  // Hovering waits until the bar has stopped moving; measured earlier, its place would be out of
  // date for the drag.
  await bar.hover();
  const { x = 0, y = 0, width = 0, height = 0 } = (await bar.boundingBox()) ?? {};
  // Starts at 90 % of the bar and goes back by half its width, to 40 %.
  await drag(page, -0.5 * width, { x: x + 0.9 * width, y: y + height / 2 });
  const readTime = () => page.evaluate(() => document.querySelector('video')?.currentTime);
  // 40 % of 20 seconds
  await expect.poll(readTime).toBeCloseTo(8, 0);
  // The same movement over the picture would be long enough to turn the page.
  await expect(counter(page, '1 of 3')).toBeVisible();
  await button(page, 'Play video').click();
  await expect(button(page, 'Pause video')).toBeVisible();
});

test('a student asks once for more pictures of a school that has only one', async ({
  page,
  backend,
  request,
  walk,
}) => {
  await openGallery(page, backend, '/school/9012/media/gallery');
  await expect(counter(page, '1 of 1')).toBeVisible();
  // The second press comes before or after the button is disabled; either way one request may be
  // reported.
  await button(page, 'Request more media').dblclick();
  await expect(button(page, 'Requested')).toBeDisabled();

  expect(await readEvents(request, walk, 'MediaRequested')).toHaveLength(1);
});

test('without a network every way out of a gallery works', async ({ page, backend }) => {
  // Set before the gallery opens, so that no video is already loaded when the network goes.
  await page.route(/\/videos\/|ShaderSlideTransition/, (route) => route.abort());
  await openGallery(page, backend, GALLERY);
  await page.context().setOffline(true);
  await expect(page.getByRole('slider', { name: /^A week in seven pictures/ })).toBeVisible();

  await page.getByRole('tab', { name: 'Videos' }).click();
  // With no video loaded its length is unknown, and the time left stands at zero.
  await expect(page.getByLabel('00:00 left').first()).toBeVisible();
  await button(page, 'Play video').click();
  // A press on play that can't succeed must not keep the pages from turning or the gallery from
  // closing.
  await drag(page, -150);
  await expect(counter(page, '2 of 3')).toBeVisible();
  await button(page, 'Close gallery').click();
  await page.waitForURL(/\/explore\/swipes$/);
});

test('a story that a link opens waits for a slow network', async ({ page, context, backend }) => {
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);
  // Set after signing in, so that only what the link asks for is slowed down.
  await context.route(/\/cms\//, async (route) => {
    await page.waitForTimeout(2500); // longer than the school's page waits
    await route.continue();
  });
  await openLink(page, '/school/9014/featured/2');
  await expect(page.getByRole('slider', { name: /^One picture/ })).toBeVisible(SYNC);
  // Some requests may still be in their wait; their handlers are dropped without failing the test
  // when the page closes under them.
  await context.unrouteAll({ behavior: 'ignoreErrors' });
});
