/*
 * Lays out the strip above a question from a single config, whose mode decides what is seen:
 * nothing, Tiko with his bubble, or both with the match rate. Nothing is unmounted when the mode
 * changes; the parts get a visible flag and animate between their states. The row and the bubble
 * each animate their own height, so the question below moves up as they close.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';
import type { OnboardingHeaderConfig } from '../questions/OnboardingQuestionProps';
import { MatchRateBadge } from './MatchRateBadge';
import { AVATAR_SIZE, TikoAvatar } from './TikoAvatar';
import { TikoBubble } from './TikoBubble';

type Props = {
  onBackPress: () => void;
  tikoConfig: OnboardingHeaderConfig;
  /** In percent. */
  matchRate: number;
};

/** The strip above a question: the way back, Tiko with what he says, and the match rate. */
export function OnboardingHeader({ onBackPress, tikoConfig, matchRate }: Props) {
  // As a const it also narrows tikoConfig for the type checker, which is why the bubble can be
  // read below without a second check of the mode.
  const isShown = tikoConfig.mode !== 'hidden';

  // Open, the row is 62 high: 52 for the avatar and 10 above it. The percentage rises 6 over its
  // disc and would be cut off by the row without that space.
  return (
    <View style={styles.header}>
      <Animated.View
        aria-hidden={!isShown}
        style={[
          row,
          cssTransition('height', { height: isShown ? AVATAR_SIZE + 10 : 0 }, { duration: 300, easing: 'ease-out' }),
        ]}
      >
        <BackControl onPress={onBackPress} disabled={!isShown} />
        <TikoAvatar visible={isShown} />
        <View style={styles.spacer} />
        <MatchRateBadge visible={tikoConfig.mode === 'tiko-with-match'} matchRate={matchRate} />
      </Animated.View>
      <TikoBubble visible={isShown} config={isShown ? tikoConfig.bubble : undefined} />
    </View>
  );
}

/**
 * The press state lives here, so a press redraws only the chevron and not the whole header. It is
 * disabled while the header is hidden, since the collapsed row keeps it mounted.
 */
function BackControl({ onPress, disabled }: { onPress: () => void; disabled: boolean }) {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <Pressable
      role="button"
      aria-label="Back"
      disabled={disabled}
      hitSlop={12}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={styles.back}
    >
      <Animated.View
        style={[
          chevron,
          cssTransition('transform', { transform: [{ scale: isPressed ? 0.85 : 1 }] }, { duration: 250 }),
        ]}
      >
        <IconIndex.v2.ChevronLeft width={20} height={20} color={lightTheme.colors.brand.boldPurple} />
      </Animated.View>
    </Pressable>
  );
}

const { spacing } = lightTheme;

/**
 * Clipping is what makes the closing height visible: without it the contents would hang over the
 * question. Aligned to the end, they keep to the bottom edge while the height changes.
 */
const row = {
  flexDirection: 'row',
  alignItems: 'flex-end',
  // the way back lies in the page's margin: Tiko stands over the tip of his bubble
  marginLeft: -spacing.md,
  // room for the percentage, which stands out over the badge's edge
  paddingRight: 4,
  overflow: 'hidden',
} as const;

const chevron = { width: 20, height: 20 };

/**
 * The back control is as wide as the header's side padding, which the row's negative margin takes
 * back. The avatar therefore starts at the same left edge as the bubble.
 */
const styles = StyleSheet.create(({ spacing }, { insets }) => ({
  header: { paddingTop: insets.top, paddingHorizontal: spacing.md },
  back: { width: spacing.md, height: AVATAR_SIZE, justifyContent: 'center' },
  spacer: { flex: 1 },
}));
