import type { ReactionType } from '@/services/prompts/ReactionType';

/** How the feed's background lights up after an answer, at full strength. */
export const REACTION_COLORS: Record<ReactionType | 'NONE', string> = {
  NOT_IMPORTANT: 'rgba(255, 0, 0, 0.3)',
  EXTRA_IMPORTANT: 'rgba(255, 215, 0, 0.5)',
  IMPORTANT: 'rgba(0, 128, 0, 0.5)',
  NONE: 'white',
};

/** In pages: how often the back end is asked for new recommendations, and for new prompts. */
export const QUEUE_FREQUENCY_RECS = 9;
export const QUEUE_FREQUENCY_PROMPTS = 16;

/** All in milliseconds. */
export const DEFAULT_PROMPT_HOLD_DURACTION = 2000;
export const PROMPT_BG_COLOR_TIMING = 300;
export const PROMPT_TRANSFORMATION_TIMING = 500;
