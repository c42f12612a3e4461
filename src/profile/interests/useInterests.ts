import { queryOptions, useQuery } from '@tanstack/react-query';
import Toast from 'react-native-toast-message';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { attempt } from '@/core/queryCache/attempt';
import type { PromptService } from '@/services/prompts/PromptService';
import type { ReactionType } from '@/services/prompts/ReactionType';
import { useGetUserPromptsQuery } from '@/services/prompts/useGetUserPromptsQuery';
import { useAwaitsFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { type InterestRow, mapPrompts } from './mapPrompts';

const interestsQuery = (promptService: PromptService) =>
  queryOptions({
    // begins with the key of the whole feed, so that what clears that clears this too
    queryKey: useGetUserPromptsQuery.getKey({ as: 'list' }),
    queryFn: () => promptService.getListedPrompts(),
    enabled: promptService.getListedPrompts !== undefined,
  });

/** For the page before, so that thousands of cards are there at the press. It isn't drawn anew for them. */
export const usePrefetchInterests = () =>
  useQuery({ ...interestsQuery(useNovariPowerSync().promptService), notifyOnChangeProps: [] });

/** The student's cards as interests, once they are known, and how she changes her mind about one. */
export function useInterests({ tellsMarketing = false } = {}) {
  const { promptService } = useNovariPowerSync();
  const { data, isFetching, refetch } = useQuery({ ...interestsQuery(promptService), select: mapPrompts });
  const awaitsFirstSync = useAwaitsFirstSync(isFetching);
  const rows = awaitsFirstSync && data?.length === 0 ? undefined : data;

  const changeReaction = async (row: InterestRow, reaction: ReactionType) => {
    const isStored = await attempt(() => promptService.updatePromptResponse(row.user_prompt_uuid, { reaction }));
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
