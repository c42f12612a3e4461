/*
 * Turns a row of the feed, whose JSON columns may hold anything, into a card that screens can read
 * without checks of their own. Plain columns are copied; each JSON column passes through a reader
 * or check that falls back to null, or to an empty object for the state. One damaged column
 * therefore costs the card that column and not the rest. Answers and telemetry log most of what
 * they turn down, the other columns say nothing.
 */
import type { PromptTelemetryData } from './PromptTelemetryData';
import type { PromptUserResponse } from './PromptUserResponse';
import type { PromptType, UserPrompt } from './UserPrompt';

type JsonColumn = 'user_response' | 'prompt_telemetry' | 'prompt_state' | 'sponsored' | 'categories';
/** A typed row of the feed: its JSON is parsed, and may hold anything. */
export type FeedRow = Omit<UserPrompt, JsonColumn | 'user_prompt_uuid'> & Record<JsonColumn, unknown>;

/** What an answer must hold for its card to read it; null where a card takes none. */
const answerFields: Record<PromptType, string[] | null> = {
  image: ['reaction'],
  video: ['reaction'],
  career: ['reaction'],
  'multi2-1': ['selected', 'notSelected'],
  'multi4-1': ['selected', 'notSelected'],
  'preview-wq': ['actioned'],
  'game-memory-side-by-side': ['matched', 'notMatched'],
  'rec-prompt': ['saved', 'dismissed', 'reaction'],
  'head-2-head': null,
};

/** A card as screens read it. What is stored in a form that no card understands reads as missing. */
export function toUserPrompt(row: FeedRow): UserPrompt {
  // The spread has to come first: the checked values below then replace the raw ones of the same
  // name.
  return {
    ...row,
    user_prompt_uuid: row.id,
    sponsored: readSponsor(row.sponsored),
    categories: readCategories(row.categories),
    prompt_state: isRecord(row.prompt_state) ? row.prompt_state : {},
    user_response: readResponse(row),
    prompt_telemetry: readTelemetry(row),
  };
}

/**
 * Lists pass as well. Where fields are required, `holds` turns them down afterwards.
 */
function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}

/**
 * Asks whether the keys are there, not what they hold: a `viewEndTime` of null counts as present.
 */
function holds(value: Record<string, unknown>, fields: string[]): boolean {
  return fields.every((field) => field in value);
}

/**
 * All three keys must be there, but their values are converted: 1 becomes true and 42 becomes
 * '42'. An empty type becomes 'school', while an empty id stays empty.
 */
function readSponsor(value: unknown): UserPrompt['sponsored'] {
  if (!isRecord(value) || !holds(value, ['sponsored', 'entity_id', 'entity_type'])) return null;
  return {
    sponsored: Boolean(value.sponsored),
    entity_id: String(value.entity_id ?? ''),
    entity_type: String(value.entity_type || 'school'),
  };
}

/**
 * Drops what isn't text: ['Art', 3] reads as ['Art']. When nothing is left, as with [3], the
 * result is null and not an empty list.
 */
function readCategories(value: unknown): string[] | null {
  const texts = Array.isArray(value) ? value.filter((item) => typeof item === 'string') : [];
  return texts.length > 0 ? texts : null;
}

// the warnings name the card, never what the student answered
function readResponse({ id, prompt_type, user_response }: FeedRow): PromptUserResponse | null {
  const fields = answerFields[prompt_type];
  // No answer yet is the normal case and logs nothing. `fields` is null for a type that takes no
  // answer, and undefined for a type that the table doesn't know.
  if (user_response === null || !fields) return null;
  if (!isRecord(user_response)) {
    console.error(`Error processing user_response for ${prompt_type}`, id);
    return null;
  }
  // An answer of { selected: 'Art' } to a `multi4-1` card lacks `notSelected` and is dropped
  // whole. Fields beyond the required ones are kept.
  if (!holds(user_response, fields)) {
    console.warn(`Invalid user_response for prompt type ${prompt_type}`, id);
    return null;
  }
  return user_response as PromptUserResponse;
}

function readTelemetry({ id, prompt_id, prompt_telemetry }: FeedRow): PromptTelemetryData | null {
  // Without `priorViewCount`, as in an empty object, there is no telemetry to speak of, so this
  // returns before the warning.
  if (!isRecord(prompt_telemetry) || !('priorViewCount' in prompt_telemetry)) return null;
  // Two fields must be numbers. The others need only be present, since an end time of null belongs
  // to a card still on screen.
  const isComplete =
    typeof prompt_telemetry.viewStartTime === 'number' &&
    typeof prompt_telemetry.priorViewCount === 'number' &&
    holds(prompt_telemetry, ['viewEndTime', 'firstActionTime', 'firstAction', 'dwellTime']);
  if (!isComplete) {
    console.warn('Invalid telemetry data structure:', id);
    return null;
  }
  // The row's own `prompt_id` overrides the stored one: telemetry that says 99 on a card of prompt
  // 7 reads as 7. A missing `isNoReaction` becomes false.
  return {
    ...(prompt_telemetry as PromptTelemetryData),
    promptId: prompt_id,
    isNoReaction: Boolean(prompt_telemetry.isNoReaction),
  };
}
