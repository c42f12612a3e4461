import type { PromptTelemetryData } from './PromptTelemetryData';
import type { PromptUserResponse } from './PromptUserResponse';
import type { RecPromptState } from './RecPromptState';

export type PromptType =
  | 'image'
  | 'video'
  | 'career'
  | 'multi2-1'
  | 'multi4-1'
  | 'preview-wq'
  | 'game-memory-side-by-side'
  | 'rec-prompt'
  | 'head-2-head';

/** What a card remembers; each type of card has fields of its own. */
export type PromptState = Partial<RecPromptState> & {
  /** How the last memory game ended. */
  prompt?: { outcome: 'win' | 'loss'; timeRemaining: number; totalMatched: number; totalUnmatched: number };
  view_count?: number;
};

/** One card of the student's feed. */
export type UserPrompt = {
  id: string;
  /** The same as `id`: names the card in every call that records something about it. */
  user_prompt_uuid: string;
  sort_order: number;
  user_response: PromptUserResponse | null;
  prompt_telemetry: PromptTelemetryData | null;
  /** The card was on screen. */
  viewed: boolean;
  reacted: boolean;
  /** The last answer was a dislike. */
  user_deleted: boolean;
  prompt_state: PromptState;
  created_at: string | null;
  updated_at: string | null;

  prompt_id: number;
  prompt_key: string;
  prompt_text: string | null;
  prompt_type: PromptType;
  sponsored: { sponsored: boolean; entity_id: string; entity_type: string } | null;
  tiko_hint: string | null;
  /** The lesson behind "see more". */
  lesson_strapi_document_id: string | null;
  domain: string | null;
  primary_category: string;
  categories: string[] | null;
  status: 'PUBLISHED';
  /** Each type of card reads its own content. */
  prompt_payload: unknown;
  metadata: unknown;
  prompt_strapi_document_id: string;
};

/** What a list of cards needs to know of each; of its content only the picture or film. */
export type ListedPrompt = Pick<
  UserPrompt,
  | 'user_prompt_uuid'
  | 'prompt_id'
  | 'user_response'
  | 'viewed'
  | 'created_at'
  | 'prompt_text'
  | 'prompt_type'
  | 'lesson_strapi_document_id'
  | 'domain'
  | 'primary_category'
  | 'prompt_payload'
>;
