import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { EssayNoteEntry } from './EssayNotes';

/** All notes that the student has on essays. They lie on this device alone. */
export function useGetEssayNotesQuery<Data = EssayNoteEntry[]>(
  options?: Partial<UseQueryOptions<EssayNoteEntry[], Error, Data>>,
) {
  const { applicationService } = useNovariPowerSync();
  return useQuery({
    queryKey: useGetEssayNotesQuery.getKey(),
    queryFn: () => applicationService.getEssayNote(),
    ...options,
  });
}

useGetEssayNotesQuery.getKey = (): readonly unknown[] => getKey(['essay_notes']);
