/*
 * Shows a school's supplemental essay prompts: the route's id picks the requirements,
 * getSchoolPrompts makes cards of them, and EssayPrompts draws them.
 */
import { useLocalSearchParams } from 'expo-router';
import { useMemo } from 'react';
import { useGetApplicationRequirements } from '@/services/applications/useGetApplicationRequirements';
import { useAwaitsFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { EssayPrompts } from './EssayPrompts';
import { getSchoolPrompts } from './promptCards';

export function EssayPromptsScreenBySchool() {
  const { id } = useLocalSearchParams<{ id: string }>();
  // Without an id the query stays off, as Number(undefined) would ask for NaN.
  const { data, isPending, isFetching } = useGetApplicationRequirements(
    { inun_id: Number(id) },
    { enabled: Boolean(id) },
  );
  const awaitsFirstSync = useAwaitsFirstSync(isFetching, 'catalogue');
  // Memoized, so the carousel gets the same array until data changes.
  const contentCards = useMemo(() => getSchoolPrompts(data), [data]);
  return (
    <EssayPrompts
      title={data?.ApplicationRequirementsData[0]?.NAME ?? undefined}
      subtitle="Supplemental essay prompts"
      contentCards={contentCards}
      isLoading={isPending || awaitsFirstSync}
      emptyHint="We know of no essay prompts for this application."
    />
  );
}
