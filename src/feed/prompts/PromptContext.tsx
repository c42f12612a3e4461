import { type Context, createContext, type ReactNode, useContext, useMemo } from 'react';
import type { UserPrompt } from '@/services/prompts/UserPrompt';
import type { PromptMarks } from './PromptCardProps';

export type PromptContextValue = {
  /** With the student's latest answer. */
  prompt: UserPrompt;
  /** The student saw the card on an earlier visit, and hasn't tapped the notice about it away. */
  viewed: boolean;
};

/** What turns with the pages. It stands apart, or the whole of two cards would be drawn anew in the middle of a swipe. */
type PromptVisit = {
  /** The card is in front. */
  focused: boolean;
  /** When the first look at the card, or the last answer on it, ended. */
  seenAt: number | null | undefined;
  isOverlayDismissed: boolean;
  onDismissViewedOverlay: (user_prompt_uuid: string) => void;
};

export const PromptContext = createContext<PromptContextValue | null>(null);
const PromptVisitContext = createContext<PromptVisit | null>(null);

type Props = Pick<PromptVisit, 'focused' | 'onDismissViewedOverlay'> & {
  item: UserPrompt;
  marks: PromptMarks | undefined;
  children: ReactNode;
};

/** What the parts of a card read instead of taking props. */
export function PromptProvider({ item, marks = {}, focused, onDismissViewedOverlay, children }: Props) {
  const { user_response = item.user_response, prompt_state = item.prompt_state } = marks;
  const { prompt_telemetry = item.prompt_telemetry, overlay_dismissed: isOverlayDismissed = false } = marks;
  const viewed = (marks.viewed ?? item.viewed) && !marks.first_time_viewed_in_this_session && !isOverlayDismissed;
  const value = useMemo(
    () => ({ prompt: { ...item, user_response, prompt_state }, viewed }),
    [item, user_response, prompt_state, viewed],
  );
  const seenAt = prompt_telemetry?.viewEndTime;
  const visit = useMemo(
    () => ({ focused, seenAt, isOverlayDismissed, onDismissViewedOverlay }),
    [focused, seenAt, isOverlayDismissed, onDismissViewedOverlay],
  );
  return (
    <PromptContext value={value}>
      <PromptVisitContext value={visit}>{children}</PromptVisitContext>
    </PromptContext>
  );
}

export const usePromptData = (): PromptContextValue => useProvided(PromptContext);

/** Only for small parts: they are drawn anew whenever the card comes to the front or leaves it. */
export const usePromptVisit = (): PromptVisit => useProvided(PromptVisitContext);

/** The card is in front; one that stands somewhere else than in the feed is too. */
export const useIsInFront = (): boolean => useContext(PromptVisitContext)?.focused ?? true;

function useProvided<Value>(context: Context<Value | null>): Value {
  const value = useContext(context);
  if (!value) throw new Error('usePromptData must be used within a PromptProvider');
  return value;
}
