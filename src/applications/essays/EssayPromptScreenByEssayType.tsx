import { useLocalSearchParams } from 'expo-router';
import { useMemo } from 'react';
import { useGetApplicationRequirements } from '@/services/applications/useGetApplicationRequirements';
import { EssayPrompts } from './EssayPrompts';
import { getPortalPrompts } from './promptCards';

/** The main essays of an application portal, named by the address. */
export function EssayPromptScreenByEssayType() {
  const { type } = useLocalSearchParams<{ type: string }>();
  const { data, isPending } = useGetApplicationRequirements();
  const contentCards = useMemo(() => getPortalPrompts(data, type), [data, type]);
  return <EssayPrompts title={type} subtitle="Main essay prompts" contentCards={contentCards} isLoading={isPending} />;
}
