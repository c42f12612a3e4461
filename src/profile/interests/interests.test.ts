/*
 * Tests the way from raw prompts to the rows on the page, and how domains and order travel in an
 * address. mapPrompts builds one set of rows that most of the tests share, so a changed prompt
 * shifts the expected ids in several of them.
 */
import { expect, test } from 'vitest';
import type { UserPrompt } from '@/services/prompts/UserPrompt';
import {
  buildQueryParams,
  getDefaultDomains,
  getDomains,
  initialView,
  readQueryParams,
  viewInterests,
} from './interestView';
import { mapPrompts } from './mapPrompts';

/**
 * Date and title both grow with the id, so for single-digit ids sorting by either is sorting by
 * id. Leaving out reaction gives a null response, while '' gives an answer that holds no reaction.
 */
const prompt = (prompt_id: number, prompt_type: string, domain: string, reaction?: string) =>
  ({
    prompt_id,
    prompt_type,
    prompt_text: `Card ${prompt_id}`,
    domain,
    created_at: `2026-01-0${prompt_id}`,
    prompt_payload: { media: { media_file: { url: `${prompt_id}.jpeg` } } },
    user_response: reaction === undefined ? null : { reaction },
  }) as UserPrompt;

/**
 * Card 4 comes first so that the feed's order 4, 1, 2 differs from the date order 1, 2, 4. Card 3
 * is of no interest type and drops out.
 */
const rows = mapPrompts([
  prompt(4, 'video', 'Arts, Media'),
  prompt(1, 'image', 'Campus', 'IMPORTANT'),
  prompt(2, 'career', 'Career', ''),
  prompt(3, 'rec-prompt', 'Campus', 'IMPORTANT'),
]);
const ids = (list: readonly { promptId: number }[]) => list.map(({ promptId }) => promptId);

test('pictures, videos and careers are interests, and an empty answer counts as skipped', () => {
  expect(rows.map(({ promptId, reaction, media }) => [promptId, reaction, media])).toEqual([
    [4, undefined, '4.jpeg'],
    [1, 'IMPORTANT', '1.jpeg'],
    [2, undefined, '2.jpeg'],
  ]);
});

test.each([
  { view: {}, shown: [1, 2, 4] },
  { view: { sort: { by: 'title', isDescending: true } as const }, shown: [4, 2, 1] },
  { view: { sort: undefined }, shown: [4, 1, 2] },
  { view: { reactions: [undefined] }, shown: [2, 4] },
  { view: { reactions: [] }, shown: [] },
  { view: { domains: ['Arts, Media', 'Campus'] }, shown: [1, 4] },
])('$view shows $shown', ({ view, shown }) => {
  // The spread lets an explicit undefined replace the initial sort, which is how the third case
  // gets the feed's order.
  expect(ids(viewInterests(rows, { ...initialView, ...view }))).toEqual(shown);
});

test('domains and order reach the next list whole, also a domain with a comma', () => {
  const view = { domains: ['Arts, Media'], sort: { by: 'title', isDescending: true } as const };
  expect(readQueryParams(buildQueryParams({ ...initialView, ...view }))).toEqual(view);
  const asItCame = { domains: [], sort: undefined };
  expect(readQueryParams({})).toEqual(asItCame);
  // 'constructor' isn't among the sortable columns, so the order is dropped although sort_order is
  // given. Arts without quotes isn't JSON: parsing throws, and the list comes out empty.
  expect(readQueryParams({ sort_by: 'constructor', sort_order: 'asc', filter_domain: 'Arts' })).toEqual(asItCame);
});

test('who comes for their careers sees them alone, who comes for interests sees the others', () => {
  expect(getDomains(rows)).toEqual(['Arts, Media', 'Campus', 'Career']);
  expect(['Career', 'Interests', undefined].map((filter) => getDefaultDomains(filter, rows))).toEqual([
    ['Career'],
    ['Arts, Media', 'Campus'],
    [],
  ]);
});
