import { useRef, useState } from 'react';
import type { ReactionType } from '@/services/prompts/ReactionType';
import type { PromptCardProps } from './PromptCardProps';
import { usePromptData } from './PromptContext';
import type { PromptReactionsHandle } from './reactions/PromptReactions';

/** What a card with reactions keeps: the chosen one, and the like by double tap, which never counts as a super like. */
export function useReactionState(onIntentCapture: PromptCardProps['onIntentCapture'], { isTimed = true } = {}) {
  const { prompt } = usePromptData();
  const reactions = useRef<PromptReactionsHandle>(null);
  const [selectedReaction, setSelectedReaction] = useState<ReactionType | undefined>(() => {
    const answer = prompt.user_response;
    return answer && 'reaction' in answer ? answer.reaction : undefined;
  });

  const like = () => {
    setSelectedReaction('IMPORTANT');
    reactions.current?.startImportantParticles();
    onIntentCapture({
      promptId: prompt.prompt_id,
      user_prompt_uuid: prompt.user_prompt_uuid,
      intentType: 'IMPORTANT',
      userResponse: { reaction: 'IMPORTANT', ...(isTimed && { actionTime: Date.now() }) },
    });
  };

  return { like, reactionProps: { ref: reactions, selectedReaction, setSelectedReaction } };
}
