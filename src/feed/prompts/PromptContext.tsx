import { createContext, type ReactNode, useContext, useMemo } from 'react';
import type { SavedEntity } from '@/services/entities/SavedEntity';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';
import type { PromptTelemetryData } from '@/services/prompts/PromptTelemetryData';
import type { FeedPrompt } from './PromptCardProps';
import { useSponsor } from './useSponsor';

export type PromptContextValue = {
  prompt: FeedPrompt;
  /** The card is in front. */
  focused: boolean;
  /** The school or programme provider that pays for the card, once it is loaded. */
  sponsor: SchoolRecord | SavedEntity | null | undefined;
  /** The student saw the card on an earlier visit, and hasn't tapped the notice about it away. */
  viewed: boolean;
  prompt_telemetry: PromptTelemetryData | null;
  onDismissViewedOverlay: (user_prompt_uuid: string) => void;
};

const PromptContext = createContext<PromptContextValue | null>(null);

type Props = Pick<PromptContextValue, 'prompt' | 'focused' | 'onDismissViewedOverlay'> & { children: ReactNode };

/** What the parts of a card read instead of taking props. */
export function PromptProvider({ prompt, focused, onDismissViewedOverlay, children }: Props) {
  const sponsor = useSponsor(prompt.sponsored);
  const value = useMemo(
    () => ({
      prompt,
      focused,
      sponsor,
      viewed: prompt.viewed && !prompt.first_time_viewed_in_this_session && !prompt.overlay_dismissed,
      prompt_telemetry: prompt.prompt_telemetry,
      onDismissViewedOverlay,
    }),
    [prompt, focused, sponsor, onDismissViewedOverlay],
  );
  return <PromptContext value={value}>{children}</PromptContext>;
}

export function usePromptData(): PromptContextValue {
  const value = useContext(PromptContext);
  if (!value) throw new Error('usePromptData must be used within a PromptProvider');
  return value;
}
