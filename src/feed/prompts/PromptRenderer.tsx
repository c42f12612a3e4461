import { memo, useCallback } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useStore } from 'zustand';
import { CONTEXTUAL_TIKO_HEADER_HEIGHT } from '@/assistant/CONTEXTUAL_TIKO_HEADER_HEIGHT';
import { SHEET_TOP_OFFSET } from '@/backpack/backpackConstants';
import { pageSnap } from '@/design/carousel/pageSnap';
import { useKeyboardInFront } from '@/design/carousel/useKeyboardInFront';
import type { UserPrompt } from '@/services/prompts/UserPrompt';
import { AnimatedOverlay } from '../screen/AnimatedOverlay';
import type { FeedSession } from '../screen/FeedSession';
import { InTurn } from './InTurn';
import { PROMPT_COMPONENTS_MAP } from './PROMPT_COMPONENTS_MAP';
import type { PromptAction, PromptCardProps, PromptIntent } from './PromptCardProps';
import { PromptProvider } from './PromptContext';

type Props = {
  item: UserPrompt;
  session: FeedSession;
  /** Of every page of the feed. */
  height: number;
  onSuperlikeLimitReached: () => void;
};

/** One page of the feed. It is drawn anew only when something about its own card changes. */
export const PromptRenderer = memo(function PromptRenderer({ item, session, height, onSuperlikeLimitReached }: Props) {
  const { user_prompt_uuid, prompt_id, prompt_type } = item;
  const marks = useStore(session.store, (state) => state.marks[user_prompt_uuid]);
  const focused = useStore(session.store, (state) => state.current?.prompt_id === prompt_id);
  // recommendations share one prompt
  const isInFront = useStore(session.store, (state) => state.current?.user_prompt_uuid === user_prompt_uuid);
  const isExplained = useStore(session.store, (state) => isInFront && state.isExplaining);
  const page = useKeyboardInFront(isInFront);

  const onIntentCapture = useCallback((intent: PromptIntent) => void session.handleIntentCapture(intent), [session]);
  const onActionCapture = useCallback((action: PromptAction) => session.handleActionCapture(action), [session]);
  const dismissOverlay = useCallback((id: string) => session.dismissViewedOverlay(id), [session]);
  // a touch is seen on its way to the card, which gets it all the same
  const noteTouch = useCallback(() => {
    session.stopExplaining();
    return false;
  }, [session]);

  return (
    <View
      ref={page}
      role="article"
      aria-label={item.prompt_text ?? undefined}
      style={[styles.page, { height }, pageSnap?.page, prompt_type !== 'video' && styles.card]}
      onStartShouldSetResponderCapture={isExplained ? noteTouch : undefined}
    >
      <PromptProvider item={item} marks={marks} focused={focused} onDismissViewedOverlay={dismissOverlay}>
        <InTurn>
          <PromptCard
            type={prompt_type}
            promptState={marks?.prompt_state ?? item.prompt_state}
            onIntentCapture={onIntentCapture}
            onActionCapture={onActionCapture}
            onSuperlikeLimitReached={onSuperlikeLimitReached}
          />
        </InTurn>
        <AnimatedOverlay isExplained={isExplained} />
      </PromptProvider>
    </View>
  );
});

/** Turning the page leaves it as it is. */
const PromptCard = memo(function PromptCard(props: PromptCardProps) {
  const Card = PROMPT_COMPONENTS_MAP[props.type];
  return Card && <Card {...props} />;
});

const styles = StyleSheet.create(({ spacing }, { breakpoint }) => ({
  page: { width: '100%' },
  // between Tiko's band, which is lower on small screens, and the backpack's handle; a film fills the page
  card: {
    paddingTop: CONTEXTUAL_TIKO_HEADER_HEIGHT * (breakpoint === 'iPhoneSE' ? 0.7 : 1) + spacing.xs,
    paddingBottom: 10 - SHEET_TOP_OFFSET,
  },
}));
