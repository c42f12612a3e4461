/*
 * Walks MatchingRequests through rows of page visits and checks on which pages it asks for more,
 * for feeds that open at the top, further down, or go back and forth over a boundary.
 */
import { expect, test } from 'vitest';
import { MatchingRequests } from './MatchingRequests';

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, step) => from + step);

test.each([
  {
    feed: 'a new student pages from the top',
    start: 0,
    pages: range(0, 18),
    asked: ['1 prompts', '9 recs', '16 prompts', '18 recs'],
  },
  { feed: 'it opens on the second card', start: 1, pages: [1], asked: ['1 prompts'] },
  { feed: 'it opens further down', start: 12, pages: range(12, 18), asked: ['16 prompts', '18 recs'] },
  {
    feed: 'the student goes back and forth over a boundary',
    start: 5,
    pages: [8, 9, 8, 9, 10, 8, 9],
    asked: ['9 recs'],
  },
])('$feed: the back end is asked for more at the right places', ({ start, pages, asked }) => {
  const requests = new MatchingRequests(start);
  // A page where nothing is due returns an empty list and vanishes in flatMap, so the order and
  // the absence of repeats are checked too.
  expect(pages.flatMap((page) => requests.reach(page).map((type) => `${page} ${type}`))).toEqual(asked);
});
