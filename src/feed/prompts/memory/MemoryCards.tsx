/*
 * Draws the two kinds of card on the memory board. Both take their look from the status of the
 * card they are given and pass presses on through onPress; what a press means is decided by the
 * game. The name card changes its border and background, while the value card has two stacked
 * sides that turn with one shared value, 0 for face down and 1 for face up.
 */
import { useEffect, useRef } from 'react';
import { Pressable } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import type { LeftCard, RightCard } from './MemoryGame';

const { brand, neutrals, purple } = lightTheme.colors;
const TURN = { duration: 300, easing: Easing.inOut(Easing.quad) };

/** A name to find the match for. */
export function LeftColumnCard({ card, onPress }: { card: LeftCard; onPress: () => void }) {
  // In the style list later entries win: a selected name swaps its primaryColor border for purple,
  // while a matched one keeps the colour with a thicker border.
  const { status, primaryColor, attributeToMatch } = card;
  const isSelected = status === 'selected';
  const isMatched = status === 'matched';
  return (
    <Pressable
      role="button"
      aria-label={isSelected ? `${attributeToMatch}, chosen` : attributeToMatch}
      disabled={isMatched}
      onPress={onPress}
      style={[
        styles.tile,
        styles.name,
        { borderColor: primaryColor },
        isSelected && styles.selected,
        isMatched && styles.matched,
      ]}
    >
      <CardText text={attributeToMatch} />
    </Pressable>
  );
}

/** What belongs to a name, face down while the student plays. */
export function RightColumnCard({ card, place, onPress }: { card: RightCard; place: number; onPress: () => void }) {
  const { status, primaryColor, attributeValueToMatch } = card;
  const isFaceUp = status !== 'unmatched';
  const isMatched = status === 'matched';

  // Starts on the side the status asks for, so a card that is dealt face up doesn't turn when it
  // first appears.
  const turn = useSharedValue(isFaceUp ? 1 : 0);
  const before = useRef(status);
  useEffect(() => {
    // only the student's own cards turn; the look begins and ends at once
    const isTurned = status === 'flipped' || before.current === 'flipped';
    turn.value = isTurned ? withTiming(isFaceUp ? 1 : 0, TURN) : isFaceUp ? 1 : 0;
    // Kept for the next run: when flipped goes to unmatched, only the earlier status tells that
    // this card was the student's and has to turn back slowly.
    before.current = status;
  }, [status, isFaceUp, turn]);

  // The sides swap at half a turn, when both stand edge-on: at 0.5 the back is at 90 degrees and
  // the face at 270. The face starts at 180 and ends at 360, so its text reads the right way round
  // once it is up.
  const back = useAnimatedStyle(() => ({
    opacity: turn.value < 0.5 ? 1 : 0,
    transform: [{ perspective: 1000 }, { rotateY: `${turn.value * 180}deg` }],
  }));
  const face = useAnimatedStyle(() => ({
    opacity: turn.value < 0.5 ? 0 : 1,
    transform: [{ perspective: 1000 }, { rotateY: `${180 + turn.value * 180}deg` }],
  }));

  // Placed after the plain border in the style list, so it overrides it; a card that isn't matched
  // gives false, which styles ignore. An empty primaryColor falls back to purple as well, because
  // of ||.
  const outline = isMatched && { borderWidth: 2, borderColor: primaryColor || purple[500] };
  return (
    <Pressable
      role="button"
      aria-label={isFaceUp ? attributeValueToMatch : `Hidden card ${place}`}
      disabled={isMatched}
      onPress={onPress}
      style={[styles.tile, status === 'flipped' && styles.grown, isMatched && styles.matchedValue]}
    >
      <Animated.View style={[side, backStyle, back]}>
        <NovariText type="display" size="md" weight="bold" color={brand.white}>
          ?
        </NovariText>
      </Animated.View>
      <Animated.View
        style={[
          side,
          faceStyle,
          { borderColor: primaryColor || neutrals[400], borderWidth: status === 'flipped' ? 3 : 1 },
          outline,
          face,
        ]}
      >
        <CardText text={attributeValueToMatch} />
      </Animated.View>
    </Pressable>
  );
}

function CardText({ text }: { text: string }) {
  return (
    <NovariText
      type="body"
      size="md"
      weight="bold"
      color={brand.solidBlack}
      numberOfLines={3}
      adjustsFontSizeToFit
      style={styles.text}
    >
      {text}
    </NovariText>
  );
}

const radius = lightTheme.radius.mdlg;
/**
 * Both sides fill the same tile, one on top of the other.
 */
const side = plainStyle({
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: 0,
  right: 0,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: radius,
  backfaceVisibility: 'hidden',
});
const backStyle = plainStyle({ borderWidth: 1, borderColor: purple[700], backgroundColor: purple[500] });
const faceStyle = plainStyle({ padding: 4, backgroundColor: neutrals[200] });

const styles = StyleSheet.create(({ colors }) => ({
  tile: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: radius },
  name: { padding: 4, borderWidth: 1, backgroundColor: colors.brand.white },
  selected: {
    borderWidth: 3,
    borderColor: colors.purple[500],
    backgroundColor: colors.purple[100],
    transform: [{ scale: 1.05 }],
  },
  grown: { transform: [{ scale: 1.05 }] },
  matched: { borderWidth: 2, opacity: 0.8 },
  matchedValue: { opacity: 0.8 },
  // no higher than its card, or it would not be made to fit
  text: { flexShrink: 1, minHeight: 0, textAlign: 'center' },
}));
