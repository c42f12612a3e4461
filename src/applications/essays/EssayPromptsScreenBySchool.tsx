import { useLocalSearchParams } from 'expo-router';
import { useMemo } from 'react';
import { useGetApplicationRequirements } from '@/services/applications/useGetApplicationRequirements';
import { EssayPrompts } from './EssayPrompts';
import { getSchoolPrompts } from './promptCards';

export function EssayPromptsScreenBySchool() {
  const { id } = useLocalSearchParams<{ id: string }>();
  const { data, isPending } = useGetApplicationRequirements({ inun_id: Number(id) }, { enabled: Boolean(id) });
  const contentCards = useMemo(() => getSchoolPrompts(data), [data]);
  return (
    <EssayPrompts
      title={data?.ApplicationRequirementsData[0]?.NAME ?? undefined}
      subtitle="Supplemental essay prompts"
      contentCards={contentCards}
      isLoading={isPending}
    />
  );
}
