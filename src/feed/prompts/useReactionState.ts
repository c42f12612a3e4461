/*
 * Reads the selected reaction from the prompt's stored response and offers a like that works
 * without the button. The same ref goes to PromptReactions through `reactionProps` and is used by
 * `like` to start the particles there.
 */
import { useRef } from 'react';
import type { PromptCardProps } from './PromptCardProps';
import { usePromptData } from './PromptContext';
import type { PromptReactionsHandle } from './reactions/PromptReactions';

/** A card's chosen reaction, and the like by double tap, which never counts as a super like. */
export function useReactionState(onIntentCapture: PromptCardProps['onIntentCapture'], { isTimed = true } = {}) {
  const { prompt } = usePromptData();
  const reactions = useRef<PromptReactionsHandle>(null);
  const answer = prompt.user_response;
  // A response of another kind has no `reaction` and counts as no selection.
  const selectedReaction = answer && 'reaction' in answer ? answer.reaction : undefined;

  // Sets a like and never takes one back, so a second double tap captures it again.
  const like = () => {
    reactions.current?.startImportantParticles();
    onIntentCapture({
      promptId: prompt.prompt_id,
      user_prompt_uuid: prompt.user_prompt_uuid,
      intentType: 'IMPORTANT',
      userResponse: { reaction: 'IMPORTANT', ...(isTimed && { actionTime: Date.now() }) },
    });
  };

  return { like, reactionProps: { ref: reactions, selectedReaction } };
}
