/*
 * Walks through the pages of two providers as a signed-in student, opened by a link over the
 * running app. One test saves a provider and compares the page with the rows on the server; the
 * other sends questions through the concierge while the back end fails or stalls. Faults and
 * events belong to the walk, so parallel tests don't disturb each other's counts. What depends on
 * the first sync gets the longer SYNC timeout.
 */
import type { Page } from '@playwright/test';
import { openLink } from './helpers/openLink';
import { readEvents } from './helpers/readEvents';
import { signIn } from './helpers/signIn';
import { expect, SYNC, test } from './helpers/walk';

/** From now on, where a heading has been seen: what is drawn before its place is known jumps. */
async function watchTops(page: Page, heading: string): Promise<Set<number>> {
  const tops = new Set<number>();
  // Both this function and the script below reach only documents loaded afterwards, so `watchTops`
  // has to be called before `page.goto`.
  await page.exposeFunction('noteTop', (top: number) => tops.add(top));
  await page.addInitScript((text) => {
    const look = () => {
      const found = [...document.querySelectorAll('[role=heading], h1')].find(
        ({ textContent }) => textContent === text,
      );
      // A heading that is still fully transparent doesn't count, so a page may lay itself out
      // unseen and then fade in.
      const isSeen = found?.checkVisibility({ opacityProperty: true });
      if (isSeen) Reflect.get(window, 'noteTop')(Math.round(found?.getBoundingClientRect().top ?? 0));
      // Looks again in every frame, since a jump may last no longer than one.
      requestAnimationFrame(look);
    };
    look();
  }, heading);
  return tops;
}

/**
 * Pages opened earlier stay in the document below, so the last match is the one in front.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

test('a provider that left the list is saved again, counted once', async ({ page, backend }) => {
  const { id, phone } = await backend.createStudent('exploring');
  // A row marked as deleted stands for the provider that left the list; its source differs from
  // the one expected after saving.
  await backend.sql(
    `INSERT INTO saved_schools (id, supabase_id, provider_id, source, deleted, created_at, updated_at)
     VALUES (gen_random_uuid(), $1, 'brightwrench-trades', 'search', true, now(), now())`,
    id,
  );
  const read = () =>
    backend.sql(
      `SELECT source, deleted FROM saved_schools WHERE supabase_id = $1 AND provider_id = 'brightwrench-trades'`,
      id,
    );
  const readCount = async () => {
    const [row] = await backend.sql<{ progress: { schools_saved: number } }>(
      'SELECT progress FROM user_global_progress WHERE supabase_id = $1',
      id,
    );
    // A student without a progress row counts as having saved none.
    return row?.progress.schools_saved ?? 0;
  };
  const countBefore = await readCount();

  const tops = await watchTops(page, 'Brightwrench Trades Academy');
  await page.goto('/');
  await signIn(page, backend, phone);
  // its record may still be on the way: the page appears by itself
  await openLink(page, '/institution/brightwrench-trades');
  await expect(page.getByText('Umberfield, OH')).toBeVisible(SYNC);
  // Two quick presses must neither undo the save nor count it twice: the count below may rise by
  // one only.
  await button(page, 'Save this institution').dblclick();
  await expect(page.getByText('has been added to your favorites')).toBeVisible();
  // A precision of -1 allows a spread of less than 5 px. Had the heading never been seen, the
  // result would be -Infinity and fail.
  expect(Math.max(...tops) - Math.min(...tops)).toBeCloseTo(0, -1);
  await expect(page.getByRole('img', { name: 'Saved' })).toBeVisible();
  // One row in all: saving again must not leave the deleted one beside a new one.
  await expect.poll(read, SYNC).toEqual([{ source: 'EMERGING_PATHWAY_DETAILS', deleted: false }]);
  await expect.poll(readCount, SYNC).toBe(countBefore + 1);

  // a program in full
  await button(page, 'Electrician Apprenticeship, learn more').click();
  await expect(page.getByText('PAID', { exact: true })).toBeVisible();
});

test('the concierge keeps every word when the server fails, and asks in order', async ({
  page,
  backend,
  request,
  walk,
}) => {
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);
  await openLink(page, '/institution/loopcamp');
  await page.getByRole('button', { name: /^Express interest/ }).click(SYNC);
  await button(page, 'Continue').click();
  await expect(page.getByText('Select all that apply')).toBeVisible();
  await button(page, 'Continue').click();
  await expect(page.getByText('At least one must be selected')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Student housing' }).click();
  await page.getByLabel('Add detail to Student housing').fill('On campus?');
  await page.getByRole('checkbox', { name: 'Financial aid and scholarships' }).click();
  await page.getByLabel('Add detail to Financial aid').fill('Any grants?');
  await button(page, 'Continue').click();
  await expect(page.getByText('At least one must be selected')).not.toBeInViewport({ timeout: 2000 });

  await page.getByLabel('Email').fill('ada@example.org');
  // With no status given, `fail` answers 500.
  await backend.fail('/api/provider/loopcamp/contact', { method: 'POST' });
  await button(page, 'Confirm contact').click();
  await expect(page.getByText(/There was a problem processing your request/)).toBeVisible();
  await expect(page.getByLabel('Email')).toHaveValue('ada@example.org');

  // who goes back while it is being sent stays there
  await backend.fail('/api/provider/loopcamp/contact', { method: 'POST', status: undefined, hang: 1000 });
  await button(page, 'Confirm contact').click();
  // The undefined status replaced the default 500 and drops out of the JSON, so the call is only
  // held up. Its success arrives after the student has gone back, and must not pull her forward
  // again.
  await page.goBack();
  await expect(page.getByText('Your questions are on their way')).toBeVisible();
  await expect(page).toHaveURL(/what-you-need$/);
  await button(page, 'Continue').click();
  await button(page, 'Confirm contact').click();
  await expect(page.getByText('You’re all set!')).toBeVisible();
  await button(page, 'Read full email').click();
  // Housing was ticked first, yet financial aid comes first in the e-mail: the order isn't that of
  // the ticks. `[\s\S]` lets the match run over line breaks.
  await expect(page.getByText(/Any grants\?[\s\S]*On campus\?/).last()).toBeVisible();
  await button(page, 'Close').click();
  // Of three attempts the one answered with 500 isn't reported; the delayed one and the last one
  // are.
  expect(await readEvents(request, walk, 'SchoolContacted')).toHaveLength(2);

  await button(page, 'Continue').click();
  await page.waitForURL('/institution/loopcamp');
});
