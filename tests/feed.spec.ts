/*
 * Checks the feed of cards: answering, saving, turning pages, and what remains after a reload.
 * createStudent first rewrites the student's prompts in the database, so that each test knows
 * which card comes first and which follows. This must happen before the sign-in, since the tests
 * expect exactly these cards from the start. Most gestures are made twice over, once as one that
 * must do nothing and once as one that must count, and the outcome is read from the cards, the
 * database or the reported events.
 */
import type { Page } from '@playwright/test';
import { pullUp } from './helpers/pullUp';
import { readEvents } from './helpers/readEvents';
import { signIn } from './helpers/signIn';
import { type Backend, expect, SYNC, test } from './helpers/walk';

const card = (page: Page, name: string) => page.getByRole('article', { name });

/** A student whose feed holds only these prompts, and one recommendation before the last of them. */
async function createStudent(backend: Backend, prompts: string[], seen = 0) {
  const student = await backend.createStudent('exploring');
  const { id } = student;
  // Keeps a single school that has an inun_id and is neither saved nor dismissed; IS NOT TRUE lets
  // null count as no. If there were none, the comparison with null would match no row and nothing
  // would be deleted.
  await backend.sql(
    `DELETE FROM matched_schools WHERE supabase_id = $1 AND id <>
       (SELECT id FROM matched_schools WHERE supabase_id = $1 AND inun_id IS NOT NULL AND saved IS NOT TRUE
          AND dismissed IS NOT TRUE LIMIT 1)`,
    id,
  );
  await backend.sql('DELETE FROM user_prompts WHERE supabase_id = $1', id);
  // Places count from 1, and the last prompt gets 100 to leave a gap for the recommendation. Five
  // prompts with seen = 1 get the orders 1, 2, 3, 4 and 100, and only the first is marked as
  // viewed. A text that prompts_json doesn't hold is silently left out by the join, so a typing
  // error shows up as a card that never comes.
  await backend.sql(
    `INSERT INTO user_prompts (supabase_id, prompt_id, sort_order, viewed)
     SELECT $1, prompt_id, CASE WHEN place = cardinality($2) THEN 100 ELSE place END, place <= $3 FROM unnest($2::text[]) WITH ORDINALITY AS wanted (text, place)
     JOIN prompts_json ON prompt_text = text`,
    id,
    prompts,
    seen,
  );
  return student;
}

/** Two strokes to the side, from one place (px) to the other. */
const thereAndBack = [
  [100, 200],
  [200, 100],
] as const;

test('an answer on each card leads to the next one, is stored, and is still there after a restart', async ({
  page,
  backend,
  request,
  walk,
}) => {
  test.slow(); // the app starts twice
  const { id, phone } = await createStudent(
    backend,
    ['Theater', 'Sing in a choir', 'Pick your campus', 'Chef', 'Lawyer'],
    1,
  );
  await page.goto('/');
  await signIn(page, backend, phone);

  const choir = card(page, 'Sing in a choir');
  await expect(choir).toBeInViewport(SYNC);
  const like = choir.getByRole('button', { name: 'Like', exact: true });
  // what a screen reader turns to is brought into sight: the page must not move aside, or back under the finger
  await expect(page.getByText('This is a preference card')).toBeVisible();
  // Asks the browser to centre the button sideways too, which would push the whole page aside if
  // anything around it could scroll that way. The card's left edge must stay at 0.
  await like.evaluate((button) => button.scrollIntoView({ inline: 'center' }));
  expect(await choir.boundingBox()).toMatchObject({ x: 0 });
  await like.click();
  const campus = card(page, 'Pick your campus');
  await expect(campus).toBeInViewport({ ratio: 0.9 });
  // a screen reader reads the new card, and Tab walks from it to the app's bar, not through the others
  await expect(campus).toBeFocused();
  // Collects the card that holds the focus after each Tab, or undefined outside of any card. A Set
  // keeps the order of first appearance, so the comparison also proves that the card comes before
  // the bar.
  const passed = new Set<string | undefined>();
  for (let press = 0; press < 8; press++) {
    await page.keyboard.press('Tab');
    passed.add(await page.evaluate(() => document.activeElement?.closest('[role="article"]')?.ariaLabel ?? undefined));
  }
  expect([...passed]).toEqual(['Pick your campus', undefined]);
  // pulled to the side, a choice isn't made
  const city = campus.getByRole('button', { name: 'Big city lights' });
  // Press and release both fall on the same button, so the browser itself sends a click; the feed
  // has to tell the pull from a press. "Stars at night" in the stored answer below shows that it
  // did.
  await city.hover({ position: { x: 90, y: 50 } });
  await page.mouse.down();
  await city.hover({ position: { x: 40, y: 50 } });
  await page.mouse.up();
  await campus.getByRole('button', { name: 'Stars at night' }).click();
  await expect(card(page, 'Chef')).toBeInViewport({ ratio: 0.9 });
  const match = card(page, 'We think you two would get along');
  // The recommendation has to be in the list before Chef is answered, or the feed could go
  // straight on to Lawyer.
  await expect(match).toBeAttached(SYNC);
  await card(page, 'Chef').getByRole('button', { name: 'Dislike' }).click();

  await expect(match).toBeInViewport({ ratio: 0.9 });
  await match.getByRole('button', { name: 'Save' }).click();
  await match.getByRole('button', { name: 'Dismiss' }).click(); // too late
  await expect(match.getByRole('button', { name: 'Saved' })).toBeDisabled();
  // the feed moves on behind the app's question
  await expect(card(page, 'Lawyer')).toBeInViewport({ ratio: 0.9 });
  await page.getByRole('button', { name: 'Not really' }).click();

  // The time of the action differs from run to run, so it is taken out of the JSON. The condition
  // on reacted leaves out Theater, which was only viewed, and Lawyer, which was never answered.
  const readAnswers = () =>
    backend.sql(
      `SELECT user_response - 'actionTime' AS answer, user_deleted FROM user_prompts
       WHERE supabase_id = $1 AND reacted ORDER BY sort_order, created_at`,
      id,
    );
  // In the order of the feed: choir, campus, Chef, recommendation. A dislike also marks its prompt
  // as deleted, and the late "Dismiss" has left no trace in the last answer.
  await expect.poll(readAnswers, SYNC).toEqual([
    { answer: { reaction: 'IMPORTANT' }, user_deleted: false },
    { answer: { selected: 'Stars at night', notSelected: 'Big city lights' }, user_deleted: false },
    { answer: { reaction: 'NOT_IMPORTANT' }, user_deleted: true },
    { answer: { saved: true, dismissed: false, reaction: 'IMPORTANT' }, user_deleted: false },
  ]);
  // The cast makes the count a plain number that can be compared with 1.
  const saved = await backend.sql(
    `SELECT count(*)::int FROM saved_schools WHERE supabase_id = $1 AND source = 'INTERRUPTION'`,
    id,
  );
  expect(saved).toEqual([{ count: 1 }]);
  expect(await readEvents(request, walk, 'PreferenceCaptured')).toHaveLength(1);

  await page.reload();
  await expect(match.getByRole('button', { name: 'Saved' })).toBeDisabled(SYNC);
  await expect(card(page, 'Sing in a choir')).not.toBeInViewport(); // it goes on where she was

  // removed on another device, it can be saved again from its card
  await backend.sql('UPDATE saved_schools SET deleted = true WHERE supabase_id = $1', id);
  // The page isn't reloaded, so the change has to reach it by itself. The exact name matters, as
  // "Save" would otherwise match "Saved" too.
  await expect(match.getByRole('button', { name: 'Save', exact: true })).toBeEnabled(SYNC);
});

test('without a super like left there is a way to take one back, and a double tap still likes', async ({
  page,
  backend,
}) => {
  const used = ['Theater', 'Accounting', 'Journalism', 'Nursing', 'History'];
  // The five used prompts take the places 1 to 5 and are marked as viewed, so the choir at 6 is
  // the first new card. The update below touches the viewed ones only and turns them into five
  // super likes, which leaves 0.
  const { id, phone } = await createStudent(backend, [...used, 'Sing in a choir', 'Lawyer'], used.length);
  await backend.sql(
    `UPDATE user_prompts SET reacted = true, user_response = '{"reaction": "EXTRA_IMPORTANT"}'
     WHERE supabase_id = $1 AND viewed`,
    id,
  );
  await page.goto('/');
  await signIn(page, backend, phone);

  const choir = card(page, 'Sing in a choir');
  await expect(choir).toBeInViewport(SYNC);
  await choir.getByRole('button', { name: 'Super like, 0 left' }).click(SYNC);
  await expect(page.getByRole('dialog')).toContainText("You've used all of");
  await page.getByRole('button', { name: 'Nevermind' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();

  // two quick swipes to the side are no double tap
  const browser = await page.context().newCDPSession(page);
  for (const [from, to] of thereAndBack) {
    await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: from, y: 300 }] });
    await browser.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: to, y: 300 }] });
    await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  }
  // The exact name is the proof: an answered card calls this button "Like, your answer".
  await expect(choir.getByRole('button', { name: 'Like', exact: true })).toBeVisible();

  await choir.getByRole('heading').dblclick();
  await expect(choir.getByRole('button', { name: 'Like, your answer' })).toBeVisible();
  await expect(choir).not.toBeInViewport();
});

test('nothing lies over a film that was seen before, once its notice is gone, and "sound off" holds for the next', async ({
  page,
  backend,
}) => {
  const films = ['An hour in the design studio', 'Campus lights after dark'];
  const { id, phone } = await createStudent(backend, films, films.length);
  // Describes an earlier look of one second without any action. It is written to both films, so
  // that they count as seen before.
  const look = { viewStartTime: 0, viewEndTime: 1, firstActionTime: null, firstAction: null, dwellTime: 1 };
  await backend.sql(
    'UPDATE user_prompts SET prompt_telemetry = $2::jsonb WHERE supabase_id = $1',
    id,
    JSON.stringify({ ...look, priorViewCount: 0 }),
  );
  await page.goto('/');
  await signIn(page, backend, phone);

  const film = card(page, 'An hour in the design studio');
  // Playwright's click fails if another element would receive it, so once the notice is pressed
  // away, the clicks that follow prove that nothing invisible covers the film.
  await film.getByRole('button', { name: /^Viewed/ }).click(SYNC);
  await film.getByRole('button', { name: 'Pause video' }).click();
  await expect(film.getByRole('button', { name: 'Play video' })).toBeVisible();
  await film.getByRole('heading').dblclick();
  await expect(film.getByRole('button', { name: 'Like, your answer' })).toBeVisible();

  await film.getByRole('button', { name: 'Turn sound off' }).click();
  const next = card(page, 'Campus lights after dark');
  // The next film isn't the current card yet, so it is looked up among hidden elements and only
  // has to exist. A button that offers to turn the sound on means that it is off there.
  await expect(next.getByRole('button', { name: 'Turn sound on', includeHidden: true })).toBeAttached();
});

test('on a new phone a game about schools waits for them', async ({ page, backend }) => {
  // With seen left at 0 the game is the first card, so it is on screen right after the sign-in,
  // when the schools may not have arrived yet.
  const { phone } = await createStudent(backend, ['Match each school with its mascot', 'Lawyer']);
  await page.goto('/');
  await signIn(page, backend, phone);
  await expect(page.getByRole('button', { name: 'Hidden card 4' })).toBeVisible(SYNC);
});

test('a key, one push of the wheel or one pull of the mouse turns a page, and a window of another height shows the same card down to its end', async ({
  page,
  backend,
}) => {
  // Lawyer, Theater and Chef get the orders 1, 2 and 100. The insert below puts twenty viewed
  // cards before them, from -20 to -1, and twenty new ones after them, from 121 to 140. Lawyer is
  // thus the first new card, with a long list on either side.
  const { id, phone } = await createStudent(backend, ['Lawyer', 'Theater', 'Chef']);
  // twenty cards that she has seen and twenty to come: the list draws others when all pages grow
  await backend.sql(
    `INSERT INTO user_prompts (supabase_id, prompt_id, sort_order, viewed)
     SELECT $1, prompt_id, CASE WHEN number > 20 THEN 100 + number ELSE -number END, number <= 20
     FROM (SELECT prompt_id, row_number() OVER (ORDER BY prompt_id) AS number FROM prompts_json
           WHERE prompt_type IN ('image', 'career') AND prompt_text NOT IN ('Lawyer', 'Theater', 'Chef')) others
     WHERE number <= 40`,
    id,
  );
  await page.goto('/');
  await signIn(page, backend, phone);

  const lawyer = card(page, 'Lawyer');
  const theater = card(page, 'Theater');
  await expect(lawyer).toBeInViewport(SYNC);
  await page.keyboard.press('ArrowDown');
  await expect(theater).toBeInViewport({ ratio: 0.9 });
  // The wheel acts on what lies under the pointer, so the pointer has to be over the card first.
  await theater.hover();
  await page.mouse.wheel(0, -100);
  await expect(lawyer).toBeInViewport({ ratio: 0.9 });
  const like = lawyer.getByRole('button', { name: 'Like', exact: true });
  // too short to turn a page, or to the side, and no double tap
  for (let count = 0; count < 2; count++) await pullUp(page, lawyer.getByRole('heading'), 20);
  for (const [from, to] of thereAndBack) {
    await page.mouse.move(from, 300);
    await page.mouse.down();
    await page.mouse.move(to, 300);
    await page.mouse.up();
  }
  // This pull begins on the Like button and is long enough to turn the page. Back on the card, the
  // button must still have its plain name, so the pull wasn't taken for a press.
  await pullUp(page, like);
  await expect(theater).toBeInViewport({ ratio: 0.9 });
  await page.keyboard.press('ArrowUp');
  await expect(lawyer).toBeInViewport({ ratio: 0.9 });
  await expect(like).toBeAttached(); // nothing was pressed

  for (const height of [300, 844, 480]) {
    await page.setViewportSize({ width: 320, height });
    await page.waitForTimeout(500); // a list that lost its place would show another card by now
    await expect(lawyer).toBeInViewport({ ratio: 0.9 });
  }
  const end = lawyer.getByText('High wage growth');
  // At the last height, 480, the card is longer than the window, so its end starts out of view.
  await expect(end).not.toBeInViewport();
  await lawyer.getByRole('heading').hover();
  // One push may fall short, and scrolling takes a moment. Each round pushes 100 further and looks
  // for 300 ms before the next, until the end of the card is in sight.
  await expect(async () => {
    await page.mouse.wheel(0, 100);
    await expect(end).toBeInViewport({ timeout: 300 });
  }).toPass();
});
