import { useFocusEffect } from 'expo-router';
import { useCallback, useMemo, useState } from 'react';
import type { SavedEntity } from '@/services/entities/SavedEntity';
import { useAwaitsFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { useGetMatchesQuery } from '@/services/schools/useGetMatchesQuery';
import { useGetSavedSchoolsQuery } from '@/services/schools/useGetSavedSchoolsQuery';

const toIds = (saved: SavedEntity[]) => saved.map(({ entityId }) => entityId);

/**
 * The recommendations that wait for an answer. One that has just got its answer is gone at once; `showRec` brings it back
 * when the answer couldn't be stored.
 */
export function useOpenRecs() {
  const { data: matches, isPending: areMatchesPending, isFetching, isRefetching, refetch } = useGetMatchesQuery();
  const { data: savedIds } = useGetSavedSchoolsQuery({ select: toIds });
  const awaitsFirstSync = useAwaitsFirstSync(isFetching);
  const [hidden, setHidden] = useState<string[]>([]);

  useFocusEffect(
    useCallback(() => {
      void refetch();
    }, [refetch]),
  );

  // saved elsewhere, such as in the search: to save it again would change nothing, and it would come back
  const recs = useMemo(
    () => (matches ?? []).filter(({ entityId }) => !hidden.includes(entityId) && !savedIds?.includes(entityId)),
    [matches, hidden, savedIds],
  );
  const isPending = areMatchesPending || (awaitsFirstSync && matches?.length === 0);

  const hideRec = useCallback((id: string) => setHidden((ids) => [...ids, id]), []);
  const showRec = useCallback((id: string) => setHidden((ids) => ids.filter((other) => other !== id)), []);
  return { recs, hideRec, showRec, isPending, isRefetching };
}
