/*
 * Plays the memory game on fake timers, so that looking, judging and the countdown can be stepped
 * through to the millisecond. Each test with cards builds its game through play(), which collects
 * the reported results and offers helpers to press cards by id.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { MemoryGame, type MemoryGameResult } from './MemoryGame';

beforeEach(() => void vi.useFakeTimers());

const pairs = [1, 2].map((attributeId) => ({
  attributeId,
  attributeToMatch: `School ${attributeId}`,
  // the same mascot at both: only the school decides
  attributeValueToMatch: 'Eagles',
  primaryColor: '#000000',
}));

function play() {
  const results: MemoryGameResult[] = [];
  const game = new MemoryGame(pairs, (result) => results.push(result));
  onTestFinished(() => game.stop());
  const state = () => game.store.getState();
  // Looked up anew for each press, because the game reads the status from the card it is handed,
  // and an older copy would carry an outdated one.
  const left = (id: number) => state().left.find(({ attributeId }) => attributeId === id) as never;
  const right = (id: number) => state().right.find(({ attributeId }) => attributeId === id) as never;
  /** Names a school, turns a card, and waits for the judgement. */
  const pick = (name: number, value: number) => {
    game.pressLeft(left(name));
    game.pressRight(right(value));
    // Long enough for both judgements: a match takes 500 ms and a mismatch 700.
    vi.advanceTimersByTime(700);
  };
  const statuses = () =>
    state()
      .right.toSorted((a, b) => a.attributeId - b.attributeId)
      .map(({ status }) => status);
  return { game, results, state, left, right, pick, statuses };
}

test('all pairs found in time is a win, and each replay counts again', () => {
  const { game, results, pick, statuses } = play();
  vi.advanceTimersByTime(60_000); // the card isn't in front yet
  game.start();
  pick(1, 1);
  expect(statuses()).toEqual(['peeking', 'peeking']); // no play before everything was shown
  // 700 ms of the look have passed already, so play begins 2300 ms into this step and is 700 ms
  // old at its end.
  vi.advanceTimersByTime(3000);

  pick(1, 2);
  expect(statuses()).toEqual(['unmatched', 'unmatched']);
  pick(1, 1);
  expect(statuses()).toEqual(['matched', 'unmatched']);
  pick(2, 2);
  vi.advanceTimersByTime(60_000);
  // The last match falls 700 + 700 + 700 + 500 = 2600 ms into play, after two ticks, so 15 - 2 =
  // 13 seconds remain.
  const win = { outcome: 'win', timeRemaining: 13, matched: expect.arrayContaining([1, 2]), notMatched: [] };
  expect(results).toEqual([win]);

  game.playAgain();
  vi.advanceTimersByTime(3000);
  pick(1, 1);
  pick(2, 2);
  // This time the first pick came right as play began: the last match falls at 700 + 500 = 1200
  // ms, after one tick, which leaves 14.
  expect(results).toEqual([win, { ...win, timeRemaining: 14 }]);
});

test('the time runs out fifteen seconds after the cards were turned down, whatever is being judged', () => {
  const { game, results, state, left, right, pick } = play();
  game.start();
  vi.advanceTimersByTime(3000);
  pick(1, 1);
  // Ends at 14.8 s of play. The match would be judged at 15.3 s, but the last tick comes at 15 s
  // and ends the game first.
  vi.advanceTimersByTime(14_000 - 700 + 800);
  game.pressLeft(left(2));
  game.pressRight(right(2));
  expect(state().timeRemaining).toBe(1);
  vi.advanceTimersByTime(5000);
  expect(results).toEqual([{ outcome: 'loss', timeRemaining: 0, matched: [1], notMatched: [2] }]);
});

test('a game that is only looked at is no loss, before and after a win', () => {
  const { game, results, pick } = play();
  game.start();
  vi.advanceTimersByTime(60_000);
  expect(results).toEqual([]);
  game.playAgain();
  vi.advanceTimersByTime(3000);
  pick(1, 1);
  pick(2, 2);
  // The new deal forgets that a card was turned, so this untouched round reports nothing.
  game.playAgain();
  vi.advanceTimersByTime(60_000);
  expect(results).toMatchObject([{ outcome: 'win' }]);
});

test('only one card is turned at a time, and only for a school that was named', () => {
  const { game, left, right, statuses } = play();
  game.start();
  vi.advanceTimersByTime(3000);
  game.pressRight(right(1));
  expect(statuses()).toEqual(['unmatched', 'unmatched']);
  game.pressLeft(left(1));
  game.pressRight(right(2));
  game.pressRight(right(1));
  expect(statuses()).toEqual(['unmatched', 'flipped']);
  // a second thought counts: the named school changes before the judgement
  game.pressLeft(left(2));
  // The second name starts the wait afresh with the 500 ms of a match, in place of the 700 ms the
  // mismatch had.
  vi.advanceTimersByTime(500);
  expect(statuses()).toEqual(['unmatched', 'matched']);
});

test('without pairs there is no game, and no loss', () => {
  const results: MemoryGameResult[] = [];
  const game = new MemoryGame([], (result) => results.push(result));
  game.start();
  vi.advanceTimersByTime(60_000);
  expect(results).toEqual([]);
});
