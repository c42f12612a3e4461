import { useEffect, useState } from 'react';
import type { Feed } from '@/services/prompts/PromptService';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { TriggerTypeEnum } from '@/services/schools/TriggerTypeEnum';

/** The student's cards as they are now; undefined until they are known. Without any, the back end is asked for some. */
export function useFeedPrompts(enabled: boolean): Feed | undefined {
  const { promptService, schoolService } = useNovariPowerSync();
  const [feed, setFeed] = useState<Feed>();

  useEffect(() => {
    if (!enabled || !promptService.on) return;
    const id = promptService.on({ event: 'new_prompt', callback: setFeed });
    return () => promptService.off('new_prompt', id);
  }, [enabled, promptService]);

  const isMissing = feed?.userHasPrompts === false;
  useEffect(() => {
    if (isMissing) void schoolService.queueTrigger?.(TriggerTypeEnum.PROMPTS, 'swipes');
  }, [isMissing, schoolService]);

  return feed;
}
