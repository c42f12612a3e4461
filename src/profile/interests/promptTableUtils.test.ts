/*
 * Tests the table's side of the interests: the mapped rows, the filters of its columns and the
 * parameters for the list of one reaction. The filters are called directly with a bare object that
 * has just original, so no table is built, and a filter that read more of the row would break
 * here.
 */
import { expect, test } from 'vitest';
import type { UserPrompt } from '@/services/prompts/UserPrompt';
import type { InterestRow } from './mapPrompts';
import { promptTableUtils } from './promptTableUtils';

const prompt = (prompt_id: number, prompt_type: string, domain: string, reaction?: string) =>
  ({
    prompt_id,
    prompt_type,
    domain,
    prompt_payload: { media: { media_file: { url: `${prompt_id}.jpeg` } } },
    user_response: reaction === undefined ? null : { reaction },
  }) as UserPrompt;

const rows = promptTableUtils.mapPrompts([
  prompt(1, 'image', 'Campus', 'IMPORTANT'),
  prompt(2, 'career', 'Career', ''),
  prompt(3, 'rec-prompt', 'Campus', 'IMPORTANT'),
  prompt(4, 'video', 'Sports'),
]);

test('pictures, videos and careers are interests, and an empty answer counts as skipped', () => {
  expect(rows.map(({ promptId, reaction, media }) => [promptId, reaction, media])).toEqual([
    [1, 'IMPORTANT', '1.jpeg'],
    [2, undefined, '2.jpeg'],
    [4, undefined, '4.jpeg'],
  ]);
});

// An empty list means opposite things in the two columns: without reactions no row is kept,
// without domains all three are.
test.each([
  { column: 'reaction', value: [undefined], shown: [2, 4] },
  { column: 'reaction', value: [], shown: [] },
  { column: 'domain', value: ['Sports', 'Campus'], shown: [1, 4] },
  { column: 'domain', value: [], shown: [1, 2, 4] },
])('the filter $column: $value shows $shown', ({ column, value, shown }) => {
  const filter = promptTableUtils.tableColumns.find(({ id }) => id === column)?.filterFn;
  // A column may have no filter, or name one by a string. The check narrows the type for the call
  // below and stops the test if the column isn't found.
  if (typeof filter !== 'function') throw new Error('no filter');
  const isShown = (original: InterestRow) => filter({ original } as Parameters<typeof filter>[0], column, value);
  expect(rows.filter(isShown).map(({ promptId }) => promptId)).toEqual(shown);
});

test('the list of one reaction takes over sorting and domains, not the other reactions', () => {
  const domain = { id: 'domain', value: ['Sports'] };
  const state = { sorting: [{ id: 'date', desc: true }], columnFilters: [{ id: 'reaction', value: [] }, domain] };
  // The domains stay an array here, and the parameter's name is filter_ plus the column's id. The
  // reaction filter leaves no trace, not even an empty one.
  const parameters = { sort_by: 'date', sort_order: 'desc', filter_domain: ['Sports'] };
  expect(promptTableUtils.buildQueryParams({ state })).toEqual(parameters);
  expect(promptTableUtils.buildQueryParams({ state: { sorting: [], columnFilters: [] } })).toEqual({});
});
