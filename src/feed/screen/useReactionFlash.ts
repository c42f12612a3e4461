/*
 * Drives a background colour from two shared values: the colour of the last reaction, and a
 * strength between 0 and 1 that blends it in. A call to flash sets both, and the animated style
 * follows them without a new render of the component.
 */
import { useCallback, useMemo } from 'react';
import {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import type { ReactionType } from '@/services/prompts/ReactionType';
import { PROMPT_BG_COLOR_TIMING, REACTION_COLORS } from '../feedConstants';

const FADE = { duration: PROMPT_BG_COLOR_TIMING, easing: Easing.inOut(Easing.quad) };

/** Lights up the feed's background in the colour of an answer, and lets it go when the next page comes. */
export function useReactionFlash() {
  const color = useSharedValue(REACTION_COLORS.NONE);
  const strength = useSharedValue(0);

  const flash = useCallback(
    (reaction: ReactionType, hold: number) => {
      color.value = REACTION_COLORS[reaction];
      // The hold counts from the start of the flash, rise included, so the delay is only what
      // remains after it. A hold shorter than the rise gives 0, and the fade back starts at the
      // peak.
      strength.value = withSequence(
        withTiming(1, FADE),
        withDelay(Math.max(hold - PROMPT_BG_COLOR_TIMING, 0), withTiming(0, FADE)),
      );
    },
    [color, strength],
  );
  const style = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(strength.value, [0, 1], [REACTION_COLORS.NONE, color.value]),
  }));
  return useMemo(() => ({ flash, style }), [flash, style]);
}
