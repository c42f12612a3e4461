/*
 * Walks through the app's navigation as a signed-in student: the tab bar with its Explore menu,
 * going back, and links that either load the app or reach it while it runs. Another walk signs one
 * student out and a second one in on the same page, to see that nothing of the first remains.
 * Several tests end by counting tab bars or tabs, hidden ones included, since a second copy of the
 * main pages could lie unseen beneath the visible one.
 */
import type { Page } from '@playwright/test';
import { openLink } from './helpers/openLink';
import { openPage } from './helpers/openPage';
import { signIn } from './helpers/signIn';
import { signOut } from './helpers/signOut';
import { expect, SYNC, test } from './helpers/walk';

/**
 * Tied to the end of the address, so a page below the feed or a leftover query doesn't pass for
 * the feed.
 */
const FEED = /\/explore\/swipes$/;

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const menu = (page: Page) => page.getByRole('menu', { name: 'Explore' });

test('the tab bar and its menu lead to the main pages', async ({ page, backend }) => {
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);
  await expect(tab(page, 'Explore')).toHaveAttribute('aria-selected', 'true');

  // while the menu is open, a press beside it closes it and does nothing else
  const bulletin = await tab(page, 'Bulletin').boundingBox();
  // Explore is already the selected tab here, and pressing it then opens its menu.
  await tab(page, 'Explore').click();
  await expect(menu(page)).toBeVisible();
  // Pressed by coordinates, 20 pixels inside the corner of the Bulletin tab, because a locator's
  // click would wait for the tab to be uncovered. If the press went through to the tab, the
  // address would leave the feed and the check below would fail.
  await page.mouse.click((bulletin?.x ?? 0) + 20, (bulletin?.y ?? 0) + 20);
  await expect(menu(page)).toBeHidden();
  await expect(page).toHaveURL(FEED);

  await tab(page, 'Explore').click();
  await page.getByRole('menuitem', { name: 'Games' }).click();
  await page.waitForURL('/explore/games');
  await expect(menu(page)).toBeHidden();
  await tab(page, 'Schools').click();
  await page.waitForURL('/schools/list');
  await expect(tab(page, 'Schools')).toHaveAttribute('aria-selected', 'true');
  await expect(tab(page, 'Explore')).toHaveAttribute('aria-selected', 'false');
  await tab(page, 'Bulletin').click();
  await page.waitForURL('/home/bulletin');

  // a page of the tabs that another one over them leads to has the last tab behind it
  await page.getByRole('button', { name: 'Settings' }).first().click();
  await page.getByRole('link', { name: 'Share Profile' }).click();
  await page.waitForURL('/my-profile/share');
  await page.goBack();
  await page.waitForURL('/home/bulletin');
});

test('what is new for one student is not there for the next', async ({ page, backend, request, walk }) => {
  const [ada, ben] = [await backend.createStudent('exploring'), await backend.createStudent('exploring')];
  // Ben is left without matches, so a New mark seen after his sign-in could only come from Ada's.
  await backend.sql('DELETE FROM matched_schools WHERE supabase_id = $1', ben.id);
  const isNew = tab(page, 'Schools').getByRole('img', { name: 'New' });
  const readCrashUsers = async (): Promise<(string | undefined)[]> => {
    const params = { walk, service: 'crashReporting', name: 'setUser' };
    const events: { data: { user: { id: string } | null } }[] = await (
      await request.get('/sandbox/events', { params })
    ).json();
    // An event whose user is null becomes undefined, which is how the sign-out shows in the list.
    return events.map(({ data }) => data.user?.id);
  };

  await page.goto('/');
  await signIn(page, backend, ada.phone);
  await expect(isNew).toBeVisible(SYNC);
  await expect.poll(readCrashUsers, SYNC).toContain(ada.id);

  await signOut(page);
  // The list keeps the earlier events, Ada's id among them, so only its last entry tells who is
  // set now.
  await expect.poll(async () => (await readCrashUsers()).at(-1)).toBeUndefined();

  await signIn(page, backend, ben.phone);
  // Waiting for Ben's id comes first: a check for something hidden passes at once, even before his
  // sign-in has taken effect.
  await expect.poll(readCrashUsers, SYNC).toContain(ben.id);
  await expect(isNew).toBeHidden();
  // her pages aren't kept behind his, where the way back would lead
  await expect(page.getByRole('tablist', { includeHidden: true })).toHaveCount(1);
});

test('a link opens the page that it names, once', async ({ page, backend }) => {
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);

  // Dots in the path parameter stand for slashes: school.42.deadlines leads to
  // /school/42/deadlines.
  await page.goto('/invite/abc?path=school.42.deadlines');
  await page.waitForURL('/school/42/deadlines');
  // a page that is no more
  await page.goto('/invite/abc?path=school.43.prepare');
  await page.waitForURL('/school/43');
  // The same invite without a path must lead to the feed, not to the school that the link before
  // it named.
  await page.goto('/invite/abc');
  await page.waitForURL(FEED);
  await page.goto('/dl/school/42');
  await page.waitForURL('/school/42');
  // it has started the app: the main pages lie under it all the same
  await page.goBack();
  await expect(tab(page, 'Explore')).toBeVisible();
});

test('links that come while the app runs open no second app over it', async ({ page, backend }) => {
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);
  // The links run in one session, each starting from where the last one led, so an extra app
  // opened by any of them would still be there for the count at the end.
  for (const [link, opened] of [
    ['/invite/abc', FEED],
    ['/dl/school/42', '/school/42'],
    ['/campaign/abc', FEED],
    ['/dl/school/43', '/school/43'],
    // without a page of its own
    ['/school/44/prepare', '/school/44'],
    ['/institution/loopcamp/prepare', '/institution/loopcamp'],
    ['/no/such/page', FEED],
    ['/', FEED],
  ] as const) {
    await openLink(page, link);
    await page.waitForURL(opened);
  }
  await expect(page.getByRole('tab', { name: 'Schools', includeHidden: true })).toHaveCount(1);
});

test('where Tiko has nothing to say there is a way out', async ({ page, backend }) => {
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);
  await openPage(page, '/typewriter');
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(tab(page, 'Explore')).toBeVisible();
  // The tab bar alone could be showing beneath, so the page that was left must be gone as well.
  await expect(page.getByRole('button', { name: 'Next' })).toBeHidden();
});
