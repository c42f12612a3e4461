/*
 * Stacks the reaction buttons of a card, with an optional further button below them, and turns a
 * press into an intent for the card's owner. The chosen reaction comes in as a prop and isn't
 * stored here, so a press changes the look only once the owner passes a new one. A super like over
 * the limit is turned away before anything is captured. The ref offers the like's particles alone,
 * for owners that capture a like themselves.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { useBackpackSuperlikesLimitReached } from '@/backpack/useBackpackDataStore';
import { ParticleBurst, type ParticleBurstHandle } from '@/design/decorations/ParticleBurst';
import { usePulseAnimation } from '@/design/motion/usePulseAnimation';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useExploreTutorialOptional } from '@/explore/tutorial/ExploreTutorialProvider';
import type { ReactionType } from '@/services/prompts/ReactionType';
import { TutorialTarget } from '../../tutorial/TutorialTarget';
import { PromptSeeMore } from '../base/PromptSeeMore';
import { InTurn } from '../InTurn';
import type { PromptCardProps } from '../PromptCardProps';
import { usePromptData } from '../PromptContext';
import { Reaction } from './Reaction';

const { brand } = lightTheme.colors;
/**
 * Sets the order on screen, from top to bottom, whatever the order in `visibleReactions`.
 */
const ALL: ReactionType[] = ['EXTRA_IMPORTANT', 'IMPORTANT', 'NOT_IMPORTANT'];

export type PromptReactionsHandle = {
  /** For a like that came without the button. */
  startImportantParticles: () => void;
};

type Props = Pick<PromptCardProps, 'promptState' | 'onIntentCapture' | 'onSuperlikeLimitReached'> & {
  ref?: Ref<PromptReactionsHandle>;
  /**
   * Acts as a filter on ALL, so a reaction named twice is still drawn once.
   */
  visibleReactions?: ReactionType[];
  /** Without it there is no further button. */
  ctaPress?: () => void;
  ctaText?: string;
  selectedReaction: ReactionType | undefined;
};

/** Super like, like and dislike, at the lower right of a card, over everything else. */
export function PromptReactions({
  ref,
  visibleReactions = ALL,
  promptState,
  onIntentCapture,
  onSuperlikeLimitReached,
  ctaPress,
  ctaText = 'See more',
  selectedReaction,
}: Props) {
  const { prompt, viewed } = usePromptData();
  const isLimitReached = useBackpackSuperlikesLimitReached();
  const tutorial = useExploreTutorialOptional();
  const particles = useRef<ParticleBurstHandle>(null);
  const pulse = usePulseAnimation({ duration: 300, resizeFactor: 0.87 });
  // The handle can stay the same for the component's life because it looks up `particles.current`
  // at each call. When the like button isn't visible there is no burst to start and the call does
  // nothing.
  useImperativeHandle(ref, () => ({ startImportantParticles: () => particles.current?.start() }), []);

  // Handles a press on any of the buttons. With no super likes left, a super like only calls
  // onSuperlikeLimitReached: no animation, no intent. During the tutorial the limit doesn't hold,
  // and likes and dislikes are never held back by it.
  const react = (reaction: ReactionType) => {
    if (reaction === 'EXTRA_IMPORTANT' && isLimitReached && !tutorial?.isActive) {
      onSuperlikeLimitReached();
      return;
    }
    if (reaction === 'IMPORTANT') particles.current?.start();
    pulse.start();
    // The reaction is sent twice, as the intent's type and inside the response, where
    // useReactionState reads it back as the selected one. The time is taken at the press, in
    // milliseconds.
    onIntentCapture({
      promptId: prompt.prompt_id,
      user_prompt_uuid: prompt.user_prompt_uuid,
      intentType: reaction,
      userResponse: { reaction, actionTime: Date.now() },
      promptState,
    });
  };

  return (
    <TutorialTarget target="reactionButtons" style={styles.column}>
      {ALL.filter((reaction) => visibleReactions.includes(reaction)).map((reaction) => {
        const button = <Reaction reaction={reaction} selectedReaction={selectedReaction} onPress={react} />;
        // The row may be wider than its button because of the note beside it; `box-none` lets
        // touches outside the button through to the card. The note appears only on a card seen
        // before, next to the answer given then.
        const row = (
          <View pointerEvents="box-none" style={styles.row}>
            {viewed && reaction === selectedReaction && (
              <NovariText type="body" size="md" weight="medium" color={brand.white} style={styles.previous}>
                Your previous answer
              </NovariText>
            )}
            {reaction === 'IMPORTANT' ? <Animated.View style={pulse.pStyle}>{button}</Animated.View> : button}
          </View>
        );
        // Only the like is wrapped in the burst, so the single `particles` ref has one owner.
        return (
          <InTurn key={reaction}>
            {reaction === 'IMPORTANT' ? (
              <ParticleBurst ref={particles} color={brand.cloud} maxDistance={15}>
                {row}
              </ParticleBurst>
            ) : (
              <View>{row}</View>
            )}
          </InTurn>
        );
      })}
      {ctaPress && (
        <InTurn>
          <PromptSeeMore title={ctaText} onPress={ctaPress} />
        </InTurn>
      )}
    </TutorialTarget>
  );
}

/**
 * The column sits in the card's lower right corner and aligns to the right, so a note widens its
 * row to the left and the buttons stay in line.
 */
const styles = StyleSheet.create(({ radius, spacing }) => ({
  column: {
    position: 'absolute',
    right: spacing.sm,
    bottom: spacing.sm,
    alignItems: 'flex-end',
    gap: spacing.sm,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  // read over light panels too
  previous: {
    paddingHorizontal: spacing.xs,
    borderRadius: radius.md,
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
}));
