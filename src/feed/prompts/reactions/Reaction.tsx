/*
 * Draws one reaction button with its icon, its colours and, for a super like, a badge with the
 * number left. The colours depend on three things: which reaction this is, which one is selected,
 * and whether the card was viewed before. It holds no state and enforces no limit; every press is
 * passed on with the reaction's name, and the caller decides what becomes of it.
 */
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { SUPERLIKES_LIMIT, useBackpackSuperlikes } from '@/backpack/useBackpackDataStore';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { GradientView } from '@/design/surfaces/GradientView';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import type { ReactionType } from '@/services/prompts/ReactionType';
import { usePromptData } from '../PromptContext';
import { getReactionColors } from './reactionColors';

const { brand } = lightTheme.colors;

const looks = {
  EXTRA_IMPORTANT: { label: 'Super like', Icon: IconIndex.v2.Hearts },
  IMPORTANT: { label: 'Like', Icon: IconIndex.v2.ThumbUp },
  NOT_IMPORTANT: { label: 'Dislike', Icon: IconIndex.v2.ThumbDown },
};

type Props = {
  reaction: ReactionType;
  selectedReaction: ReactionType | undefined;
  onPress: (reaction: ReactionType) => void;
};

export function Reaction({ reaction, selectedReaction, onPress }: Props) {
  const { viewed } = usePromptData();
  const superlikes = useBackpackSuperlikes();
  const { label, Icon } = looks[reaction];
  const isSuper = reaction === 'EXTRA_IMPORTANT';
  const isSelected = reaction === selectedReaction;
  // Never below zero: if the limit were 5 and 7 were used, the badge would read 0, not -2.
  const left = Math.max(SUPERLIKES_LIMIT - superlikes, 0);

  // Both ends are equal for likes and dislikes, which get a flat background below; a super like
  // usually has two colours and gets a gradient.
  const [from, to] = getReactionColors(reaction, selectedReaction, viewed);
  // The super like's icon is dark on its full colours, before any answer or when it is the answer.
  // Once another reaction is chosen its background fades and the icon turns white like the others.
  const icon = (
    <Icon
      width={25}
      height={25}
      color={isSuper && (!selectedReaction || isSelected) ? brand.solidBlack : brand.white}
    />
  );

  // The spoken name carries the count, since the icon and badge alone don't say what the number
  // means.
  const name = isSuper ? `${label}, ${left} left` : label;
  return (
    <Pressable
      role="button"
      aria-label={isSelected ? `${name}, your answer` : name}
      hitSlop={HIT_SLOP}
      onPress={() => onPress(reaction)}
      style={({ pressed }) => [isSuper && superlikes > SUPERLIKES_LIMIT && styles.overdrawn, pressed && styles.pressed]}
    >
      {from === to ? (
        <View style={[styles.button, { backgroundColor: from }]}>{icon}</View>
      ) : (
        <GradientView colors={[from, to]} style={styles.button}>
          {icon}
        </GradientView>
      )}
      {isSuper && <SuperLikesLeft left={left} />}
    </Pressable>
  );
}

/**
 * The badge turns red at zero, with a short colour transition. Using up the limit exactly doesn't
 * fade the button; that takes a count above the limit.
 */
function SuperLikesLeft({ left }: { left: number }) {
  const color = { backgroundColor: left > 0 ? brand.lightPurple : brand.veziDudRed };
  return (
    <View style={styles.badgePlace}>
      <Animated.View style={[badge, cssTransition('backgroundColor', color, { duration: 250 })]}>
        <NovariText type="body" size="sm" weight="bold" color={brand.white} maxFontSizeMultiplier={1}>
          {left}
        </NovariText>
      </Animated.View>
    </View>
  );
}

/**
 * Widens the touch area beyond the drawn button, more to the sides than up and down.
 */
const HIT_SLOP = { top: 6, bottom: 6, left: 12, right: 12 };
/**
 * A fixed circle, its radius half its width. The number inside therefore doesn't grow with the
 * system's text size.
 */
const badge = plainStyle({
  width: 20,
  height: 20,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 10,
  borderWidth: 1.5,
  borderColor: brand.white,
});

const styles = StyleSheet.create(({ opacity, radius, spacing }) => ({
  button: { padding: spacing.xs, borderRadius: radius.mdlg, overflow: 'hidden' },
  pressed: { opacity: opacity[70] },
  overdrawn: { opacity: 0.2 },
  badgePlace: { position: 'absolute', top: -1.5 * spacing.xxs, right: -1.5 * spacing.xxs, pointerEvents: 'none' },
}));
