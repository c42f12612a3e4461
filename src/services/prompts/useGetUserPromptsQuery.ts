import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import type { PromptService } from '@/services/prompts/PromptService';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';

type Filter = Record<string, unknown>;
type Prompts = Awaited<ReturnType<PromptService['getUserPrompts']>>;

/** The student's feed. The filter doesn't narrow it: it only keeps callers' entries apart in the cache. */
export function useGetUserPromptsQuery<Data = Prompts>(
  filter: Filter = {},
  options?: Partial<UseQueryOptions<Prompts, Error, Data>>,
) {
  const { promptService } = useNovariPowerSync();
  return useQuery({
    queryKey: useGetUserPromptsQuery.getKey(filter),
    queryFn: () => useGetUserPromptsQuery.queryFn(promptService, filter),
    ...options,
  });
}

/** An empty filter is an element of the key; no filter at all is none. */
useGetUserPromptsQuery.getKey = (filter?: Filter): readonly unknown[] => getKey(['user_prompts'], filter);
useGetUserPromptsQuery.queryFn = (promptService: PromptService, filter?: Filter) =>
  promptService.getUserPrompts(filter);
