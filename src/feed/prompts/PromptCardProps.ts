import type { PromptUserResponse } from '@/services/prompts/PromptUserResponse';
import type { ReactionType } from '@/services/prompts/ReactionType';
import type { PromptState, PromptType, UserPrompt } from '@/services/prompts/UserPrompt';

/** What has happened to a card since the feed was opened. The last two are never stored. */
export type PromptMarks = Partial<
  Pick<UserPrompt, 'viewed' | 'user_response' | 'prompt_state' | 'prompt_telemetry'>
> & {
  /** It came to the front for the first time just now. */
  first_time_viewed_in_this_session?: boolean;
  /** The student has tapped the "Viewed" notice away during this visit. */
  overlay_dismissed?: boolean;
};

type CardReport = {
  promptId: number;
  /** Tells cards of one prompt apart, such as all recommendations. */
  user_prompt_uuid: string;
};

/** An answer. */
export type PromptIntent = CardReport & {
  intentType: ReactionType | 'choice' | 'game-win' | 'game-lose' | 'zadezud' | 'rec_save' | 'rec_dismiss';
  userResponse: PromptUserResponse;
  /** Without one the card keeps its state. */
  promptState?: PromptState;
};

/** Something else that the student did on a card. */
export type PromptAction = CardReport & {
  actionType: 'lessons' | 'video_play' | 'video_mute' | 'video_navigate' | 'play_again';
  userAction: { action: string; payload: Record<string, unknown> };
  promptState: object;
};

/** What every card gets. Its prompt comes from the context: `usePromptData`. */
export type PromptCardProps = {
  promptState: PromptState;
  onIntentCapture: (intent: PromptIntent) => void;
  onActionCapture: (action: PromptAction) => void;
  /** Instead of a super like, when there is none left. */
  onSuperlikeLimitReached: () => void;
  type: PromptType;
  /** The student can't page away from the card. */
  scrollDisabled?: boolean;
};
