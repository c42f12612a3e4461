import Toast from 'react-native-toast-message';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import type { ReactionType } from '@/services/prompts/ReactionType';
import { useGetUserPromptsQuery } from '@/services/prompts/useGetUserPromptsQuery';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { type InterestRow, mapPrompts } from './mapPrompts';

const toRows = ({ prompts }: { prompts: Parameters<typeof mapPrompts>[0] }) => mapPrompts(prompts);

/** The student's cards as interests, and how she changes her mind about one. */
export function useInterests({ tellsMarketing = false } = {}) {
  const { promptService } = useNovariPowerSync();
  const { data: rows, refetch } = useGetUserPromptsQuery({}, { select: toRows });

  const changeReaction = async (row: InterestRow, reaction: ReactionType) => {
    const isStored = await promptService.updatePromptResponse(row.user_prompt_uuid, { reaction });
    if (!isStored) {
      Toast.show({ type: 'error', text1: "That couldn't be saved", text2: 'Please try again.' });
      return;
    }
    if (tellsMarketing) {
      BrazeCustomEvents.preferenceUpdated({ promptId: row.promptId, promptTitle: row.title, newReaction: reaction });
    }
    await refetch();
  };
  return { rows, changeReaction };
}
