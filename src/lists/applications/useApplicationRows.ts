/*
 * Joins the application requirements on the device with the student's saved schools and gives the
 * sorted rows with one pending flag. Both queries must have answered before the rows count as
 * final.
 */
import { useMemo } from 'react';
import type { ApplicationRequirementsRow } from '@/services/applications/ApplicationRequirementsResult';
import { useGetApplicationRequirements } from '@/services/applications/useGetApplicationRequirements';
import { useAwaitsFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { useGetSavedSchoolsQuery } from '@/services/schools/useGetSavedSchoolsQuery';

const byName = (first: ApplicationRequirementsRow, second: ApplicationRequirementsRow) =>
  (first.NAME ?? '').localeCompare(second.NAME ?? '');

/** What the schools on the student's list ask for, by name. The device knows recommended schools too. */
export function useApplicationRows() {
  const { data: requirements, isPending: areRequirementsPending, isFetching } = useGetApplicationRequirements();
  const { data: saved, isPending: isListPending, isFetching: isListFetching } = useGetSavedSchoolsQuery();
  const awaitsList = useAwaitsFirstSync(isListFetching);
  const awaitsRequirements = useAwaitsFirstSync(isFetching, 'catalogue');
  const rows = useMemo(() => {
    const ids = new Set(saved?.map(({ entityId }) => entityId));
    // Saved ids are strings, so `inun_id` is converted before the lookup. `filter` makes a new
    // array, which keeps `sort` from reordering the cached query data.
    return (requirements?.ApplicationRequirementsData ?? []).filter((row) => ids.has(String(row.inun_id))).sort(byName);
  }, [requirements, saved]);
  // With schools on the list, missing rows can only come from the requirements; without any, the
  // list itself may still be syncing.
  const isAwaited = saved?.length ? awaitsRequirements : awaitsList;
  return { rows, isPending: areRequirementsPending || isListPending || (isAwaited && rows.length === 0) };
}
