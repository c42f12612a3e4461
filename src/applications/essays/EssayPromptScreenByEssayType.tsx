import { useLocalSearchParams } from 'expo-router';
import { useMemo } from 'react';
import { useGetApplicationRequirements } from '@/services/applications/useGetApplicationRequirements';
import { useAwaitsFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { EssayPrompts } from './EssayPrompts';
import { getPortalPrompts } from './promptCards';

/** The main essays of an application portal, named by the address. */
export function EssayPromptScreenByEssayType() {
  const { type } = useLocalSearchParams<{ type: string }>();
  const { data, isPending, isFetching } = useGetApplicationRequirements();
  const awaitsFirstSync = useAwaitsFirstSync(isFetching, 'catalogue');
  const contentCards = useMemo(() => getPortalPrompts(data, type), [data, type]);
  return (
    <EssayPrompts
      title={type}
      subtitle="Main essay prompts"
      contentCards={contentCards}
      isLoading={isPending || awaitsFirstSync}
      // the device has the prompts from the schools that it knows
      emptyHint={`Save a school that takes ${type}: then its essay prompts stand here.`}
    />
  );
}
