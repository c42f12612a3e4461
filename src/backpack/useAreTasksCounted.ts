import { useAwaitsFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { useBackpackChecklists, useBackpackTaskSummary, useIsBackpackCounted } from './useBackpackDataStore';

/** On a new device the texts of the tasks come last: until then checklists look empty. */
export function useAreTasksCounted(): boolean {
  const isCounted = useIsBackpackCounted();
  const { completed, incomplete } = useBackpackTaskSummary();
  const looksEmpty = useBackpackChecklists() > 0 && completed + incomplete === 0;
  const awaitsTexts = useAwaitsFirstSync(looksEmpty, 'catalogue');
  return isCounted && !(looksEmpty && awaitsTexts);
}
