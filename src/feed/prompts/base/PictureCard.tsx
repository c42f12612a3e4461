/*
 * Draws a card whose picture fills it, with the caller's content in a column on top and the
 * reactions over its edge. A double tap and the reaction buttons share one reaction state, so both
 * ways of liking go through the same `onIntentCapture`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { grow } from '../../plainStyles';
import { InTurn } from '../InTurn';
import type { PromptCardProps } from '../PromptCardProps';
import { usePromptData } from '../PromptContext';
import { PromptReactions } from '../reactions/PromptReactions';
import { useReactionState } from '../useReactionState';
import { BackgroundGradientImage } from './backgrounds';
import { DoubleTapLike } from './DoubleTapLike';
import { FittingColumn } from './FittingColumn';
import { getMediaAddress } from './mediaPayload';
import { PromptHeader } from './PromptBadges';
import { PromptViewedOverlay } from './PromptViewedOverlay';

type Props = Pick<PromptCardProps, 'promptState' | 'onIntentCapture' | 'onSuperlikeLimitReached'> & {
  /** The button under the reactions. */
  callToAction: { ctaText?: string; ctaPress?: () => void };
  /** What stands on the picture. */
  children: ReactNode;
};

/** A card that is one large picture, to react to. */
export function PictureCard({ callToAction, children, ...cardProps }: Props) {
  // Throws outside a PromptProvider, so the card can't be drawn without one.
  const { prompt } = usePromptData();
  const { like, reactionProps } = useReactionState(cardProps.onIntentCapture);

  // The column has an InTurn of its own: on a card drawn ahead the picture comes first and the
  // text in a later turn. The reactions stand outside DoubleTapLike, so quick presses on them
  // don't count as a double tap. Of the props spread on them, a later one wins over an earlier one
  // of the same name.
  return (
    <View style={styles.card}>
      <DoubleTapLike onLike={like} style={grow}>
        <NovariImageCloudinary uri={getMediaAddress(prompt)} contentFit="cover" transition={0} style={grow}>
          <BackgroundGradientImage />
          <InTurn>
            <FittingColumn>
              <PromptHeader />
              {children}
            </FittingColumn>
          </InTurn>
        </NovariImageCloudinary>
      </DoubleTapLike>
      <PromptViewedOverlay hasReactions />
      <PromptReactions {...cardProps} {...reactionProps} {...callToAction} />
    </View>
  );
}

/**
 * Without the hidden overflow the picture would cover the rounded corners.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: {
    flex: 1,
    overflow: 'hidden',
    marginHorizontal: spacing.xs,
    borderRadius: radius.xl,
    backgroundColor: colors.neutrals[300],
  },
}));
