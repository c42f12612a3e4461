import { useMemo, useState } from 'react';
import { useGetAllApplicationStatusesQuery } from '@/services/applications/applicationStatusQueries';
import { useAwaitsFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { useGetSavedSchoolsQuery } from '@/services/schools/useGetSavedSchoolsQuery';
import { findEntityTypes, type SavedListView, showEntries, toEntries, wholeList } from './savedList';

export type SavedTable = {
  rows: ReturnType<typeof showEntries>;
  entityTypes: ReturnType<typeof findEntityTypes>;
  view: SavedListView;
  changeView: (change: Partial<SavedListView>) => void;
  reset: () => void;
};

/** The student's list, as far as the chosen view shows it. The view lives as long as the screen. */
export function useData() {
  // the screen reads it again, once it shows what is at hand
  const list = useGetSavedSchoolsQuery({ refetchOnMount: false });
  const { data: saved, isPending: isListPending, isFetching, refetch } = list;
  const { data: statuses, isPending: areStatusesPending } = useGetAllApplicationStatusesQuery();
  const awaitsFirstSync = useAwaitsFirstSync(isFetching);
  const [view, setView] = useState(wholeList);

  const entries = useMemo(() => toEntries(saved ?? [], statuses), [saved, statuses]);
  const table = useMemo(
    (): SavedTable => ({
      rows: showEntries(entries, view),
      entityTypes: findEntityTypes(entries, view),
      view,
      changeView: (change) => setView((current) => ({ ...current, ...change })),
      reset: () => setView(wholeList),
    }),
    [entries, view],
  );
  const isLoading = isListPending || areStatusesPending || (awaitsFirstSync && entries.length === 0);
  return { table, isLoading, refetch };
}
