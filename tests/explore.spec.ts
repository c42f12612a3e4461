/*
 * Plays a game to its end, feeds the app hostile messages from a game's page, and goes through the
 * tutorial with hurried presses. The games run in an iframe, so their buttons are reached through
 * a frame locator and the app's own through the page. What the app reported is read back per walk
 * with readEvents or from the sandbox, and the database is asked where something must not have
 * been saved.
 */
import type { Page } from '@playwright/test';
import { openPage } from './helpers/openPage';
import { readEvents } from './helpers/readEvents';
import { signIn } from './helpers/signIn';
import { expect, SYNC, test } from './helpers/walk';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

test('a game greets its player, asks before it is left, and is marked once it is finished', async ({
  page,
  backend,
  request,
  walk,
}) => {
  test.slow(); // two starts of the app
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);
  await openPage(page, '/explore/games');
  const kinds = page.getByRole('tab');
  await kinds.nth(1).hover(SYNC);
  // The third tab must start partly out of sight, or the pull below would prove nothing.
  await expect(kinds.nth(2)).not.toBeInViewport({ ratio: 1 });
  // a mouse pulls the row, and presses nothing by that
  const row = await kinds.nth(1).boundingBox();
  // The hover above has left the pointer on the second tab, so the pull starts there and runs to
  // the left edge at the same height. The steps send moves in between, as a real drag does.
  // Afterwards the first tab must still be selected.
  await page.mouse.down();
  await page.mouse.move(0, row?.y ?? 0, { steps: 5 });
  await page.mouse.up();
  await expect(kinds.nth(2)).toBeInViewport({ ratio: 1 });
  await expect(kinds.first()).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('tab', { name: 'Rozir ari Vaza' }).click();
  const card = page.getByRole('button', { name: /^Crack the campus code/ }).first();
  await card.click(SYNC);
  await button(page, 'Start Quiz').click();

  const game = page.frameLocator('iframe');
  await expect(game.getByText('Hi Sam!')).toBeVisible();
  await game.getByRole('button', { name: 'Play' }).click();
  // Asking to close and then choosing to continue must leave the running game as it was; the loop
  // below plays on in the same frame.
  await button(page, 'Close game').click();
  await expect(page.getByText('Are you sure?')).toBeVisible();
  await button(page, 'Continue').click();

  const result = game.getByText('Play again');
  // Presses the first enabled button, whichever answer that is, until the result shows. A click
  // waits for an enabled button, so pauses between questions do no harm; a game that never ends is
  // stopped by the test's time limit.
  while (!(await result.isVisible())) await game.locator('button:enabled').first().click();
  await expect.poll(() => readEvents(request, walk, 'GameFinished')).toHaveLength(1);
  await button(page, 'Close game').click();
  await page.waitForURL('/explore/games');
  await expect(page.getByRole('button', { name: /^Crack the campus code.*finished$/ })).toBeVisible();

  // The first check could pass on what the open page remembers; after a new start the mark has to
  // come from storage.
  await page.goto('/');
  await page.waitForURL(/\/explore\/swipes$/);
  await openPage(page, '/explore/games');
  await expect(page.getByRole('button', { name: /^Crack the campus code.*finished$/ })).toBeVisible(SYNC);
});

test('whatever the page of a game sends, it opens nothing, finishes nothing and can be closed', async ({
  page,
  backend,
  request,
  walk,
}) => {
  const finished = { type: 'novari:event', name: 'game_finished', version: 1 };
  // The first can't be parsed, the second has its version as a string and an empty payload, and
  // the third has version 1 but a string as its result. None of them may count as a finished game.
  const messages = [
    'no JSON',
    JSON.stringify({ ...finished, version: '1', payload: {} }),
    JSON.stringify({ ...finished, payload: { title: 'A', gameType: 'zadezud', result: '1', resultDescription: '' } }),
  ];
  // The array is written into the script as a literal, and n % 3 goes round it: of the 1000
  // messages the first kind is sent 334 times, the other two 333 times each.
  const body = `<!doctype html><a href="intent://pay">Pay</a><script>
    for (let n = 0; n < 1000; n += 1) ReactNativeWebView.postMessage(${JSON.stringify(messages)}[n % 3]);
  </script>`;
  await page.route('**/games/**', (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto('/');
  await signIn(page, backend, (await backend.createStudent('exploring')).phone);
  await openPage(page, '/game/6574/web/zadezud/0');

  await page.frameLocator('iframe').getByRole('link', { name: 'Pay' }).click(SYNC);
  await expect(page).toHaveURL('/game/6574/web/zadezud/0');
  await button(page, 'Close game').click();
  await expect(page).not.toHaveURL(/\/game\//);
  // Read after the game is closed, when the flood has already been sent.
  expect(await readEvents(request, walk, 'GameFinished')).toEqual([]);
  const opened = await request.get('/sandbox/events', { params: { walk, service: 'openAddress' } });
  expect(await opened.json()).toEqual([]);
});

test('the tutorial shows each of its steps, however quickly its buttons are pressed, and saves nothing', async ({
  page,
  backend,
  request,
  walk,
}) => {
  await page.goto('/');
  const { id, phone } = await backend.createStudent('exploring');
  await signIn(page, backend, phone);
  // Compared with itself before and after, so it doesn't matter how many schools the student
  // starts with.
  const countSaved = () => backend.sql('SELECT count(*) FROM saved_schools WHERE supabase_id = $1', id);
  const before = await countSaved();
  await openPage(page, '/explore/swipes?start_tutorial=true');
  await expect(page.getByRole('article', { name: 'Making friends on campus' })).toBeVisible(SYNC);

  const says = (text: string) => expect(page.getByRole('heading', { name: text })).toBeVisible();
  // The place is measured once and both clicks go to its middle: a box at x 100 with width 80 is
  // hit at 140. The second click lands on whatever has come there by then, whereas a locator's
  // click would look for the button again.
  const pressTwice = async (name: string) => {
    const { x = 0, y = 0, width = 0, height = 0 } = (await button(page, name).last().boundingBox()) ?? {};
    await page.mouse.click(x + width / 2, y + height / 2);
    await page.mouse.click(x + width / 2, y + height / 2);
  };
  await says('Welcome to Explore');
  await expect(page.getByRole('dialog', { name: 'Welcome to Explore' })).toBeFocused();
  await pressTwice('Next');
  await says('This is a Prompt');
  await pressTwice('Next');
  await says('Give it a try!');
  await button(page, 'Try it').click(); // the reactions shine through there
  await button(page, 'Like').first().click();
  await says('Nice!');
  await says('Prompts can come in different forms');
  await pressTwice('React');
  await button(page, 'Heading home').click();
  await says('Congratulations!');
  // Clicks by coordinates don't scroll, so the button has to be in full view before pressTwice
  // measures it.
  await expect(button(page, 'Save').last()).toBeInViewport({ ratio: 1 });
  await pressTwice('Save');
  await says('Everything you save lives in your backpack');
  await pressTwice('Next');
  await says('ready to explore on your own');
  await pressTwice('Done');
  await expect(page.getByRole('heading', { name: 'ready to explore on your own' })).toBeHidden();
  await page.waitForURL('/explore/swipes'); // with this address a reload doesn't begin it again

  // Exactly one, although "Done" was pressed twice.
  expect(await readEvents(request, walk, 'Tutorial_2_Complete')).toHaveLength(1);
  expect(await countSaved()).toEqual(before);
});
