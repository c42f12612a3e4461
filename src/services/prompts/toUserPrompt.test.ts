/*
 * Checks how stored columns turn into the fields of a card, above all when they are damaged or
 * incomplete. Each case lays a few columns over a minimal row, runs it through `toUserPrompt` and
 * compares the fields it names, then whether anything was logged.
 */
import { expect, test, vi } from 'vitest';
import { type FeedRow, toUserPrompt } from './toUserPrompt';
import type { UserPrompt } from './UserPrompt';

const telemetry = {
  viewStartTime: 1000,
  viewEndTime: 4000,
  firstActionTime: null,
  firstAction: null,
  dwellTime: 3000,
  priorViewCount: 0,
};

/**
 * A case without `warns` demands silence too: empty telemetry, or an answer to a `head-2-head`
 * card, reads as null without a word in the log.
 */
const cases: { stored: Partial<FeedRow>; read: Partial<UserPrompt>; warns?: true }[] = [
  {
    stored: { prompt_type: 'image', user_response: { reaction: 'IMPORTANT' } },
    read: { user_response: { reaction: 'IMPORTANT' } },
  },
  {
    stored: { prompt_type: 'multi4-1', user_response: { selected: 'Art' } },
    read: { user_response: null },
    warns: true,
  },
  { stored: { prompt_type: 'image', user_response: 'IMPORTANT' }, read: { user_response: null }, warns: true },
  { stored: { prompt_type: 'head-2-head', user_response: { selected: 'Art' } }, read: { user_response: null } },
  {
    stored: { prompt_telemetry: { ...telemetry, promptId: 99 } },
    read: { prompt_telemetry: { ...telemetry, promptId: 7, isNoReaction: false } },
  },
  {
    stored: { prompt_telemetry: { ...telemetry, viewStartTime: 'noon' } },
    read: { prompt_telemetry: null },
    warns: true,
  },
  { stored: { prompt_telemetry: {} }, read: { prompt_telemetry: null } },
  { stored: { sponsored: { sponsored: 1, entity_id: 42 } }, read: { sponsored: null } },
  {
    stored: { sponsored: { sponsored: 1, entity_id: 42, entity_type: '' } },
    read: { sponsored: { sponsored: true, entity_id: '42', entity_type: 'school' } },
  },
  { stored: { categories: ['Art', 3] }, read: { categories: ['Art'] } },
  { stored: { categories: [3] }, read: { categories: null } },
];

test.each(cases)('$stored reads as $read', ({ stored, read, warns = false }) => {
  // Warnings and errors count alike, and neither reaches the output of the test run.
  const said = [vi.spyOn(console, 'warn'), vi.spyOn(console, 'error')].map((log) => log.mockImplementation(() => {}));
  const row = { id: 'a', prompt_id: 7, user_response: null, prompt_telemetry: null, ...stored } as FeedRow;
  // The match is partial, so fields that a case doesn't name go unchecked. The row has no
  // `prompt_state` in these cases, which makes each of them check as well that a missing state
  // reads as an object.
  expect(toUserPrompt(row)).toMatchObject({ prompt_state: {}, ...read });
  expect(said.some((log) => log.mock.calls.length > 0)).toBe(warns);
  vi.restoreAllMocks();
});
