/*
 * Plays three confetti emitters together as one celebration: two small ones at the sides and a
 * larger, slower one in the middle. The parent's handle only passes its calls on to the three
 * emitters, which keep their own play state. Colours given by the caller replace the palette of
 * all three.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { lightTheme } from '@/design/theme/lightTheme';
import { ConfettiEmitter, type ConfettiEmitterHandle } from './ConfettiEmitter';

export type ConfettiBurstHandle = {
  /** Plays the whole burst from the beginning. */
  start: () => void;
  /** Stops every flake where it is. */
  stop: () => void;
};

type Props = {
  ref?: Ref<ConfettiBurstHandle>;
  /** Without it nothing shows until `start`. */
  autoplay?: boolean;
  /** For all flakes, in place of the app's colours. */
  colors?: readonly string[];
  /**
   * Tied to the middle emitter alone, because it plays longest: 1000 + 3000 ms against 2500 and
   * 2750 ms at the sides. Whoever changes the durations must keep it the last to end.
   */
  onAnimationEnd?: () => void;
};

const { boldPurple, darkPurple, lightPurple, lightBlue, cloud, solidBlack } = lightTheme.colors.brand;
const LEFT = [boldPurple, darkPurple];
const RIGHT = [lightPurple, lightBlue];
const MIDDLE = [boldPurple, cloud, darkPurple, lightBlue, solidBlack];
const SMALL = { width: 8, height: 10 };
const LARGE = { width: 18, height: 12 };

/** Three bursts of confetti over the parent, through which every touch passes. */
export function ConfettiBurst({ ref, autoplay = true, colors, onAnimationEnd }: Props) {
  // The emitters are placed by the window's width but drawn inside the parent, so the burst is
  // centred only over a parent that is as wide as the window. At a width of 390 they stand at 78,
  // 260 and 195.
  const { width } = useWindowDimensions();
  const left = useRef<ConfettiEmitterHandle>(null);
  const right = useRef<ConfettiEmitterHandle>(null);
  const middle = useRef<ConfettiEmitterHandle>(null);
  // The empty dependency list is enough: the ref objects stay the same, and `current` is read only
  // when a method is called.
  useImperativeHandle(ref, () => {
    const emitters = [left, right, middle];
    return {
      start: () => {
        for (const emitter of emitters) emitter.current?.restart();
      },
      stop: () => {
        // Paused flakes stay on the screen and no end is reported. `start` doesn't resume them but
        // throws new ones.
        for (const emitter of emitters) emitter.current?.pause();
      },
    };
  }, []);

  // A variation of 0.5 scales each flake by 0.5 to 1.5, so a small one measures from 4 by 5 to 12
  // by 15.
  const shared = { autoplay, sizeVariation: 0.5, radiusRange: [0, 15] } as const;
  return (
    <View style={styles.overlay} aria-hidden>
      <ConfettiEmitter
        {...shared}
        ref={left}
        blastDuration={500}
        fallDuration={2000}
        flakeSize={SMALL}
        blastPosition={{ x: width / 5, y: 200 }}
        blastRadius={100}
        colors={colors ?? LEFT}
      />
      <ConfettiEmitter
        {...shared}
        ref={right}
        blastDuration={750}
        fallDuration={2000}
        flakeSize={SMALL}
        blastPosition={{ x: width / 1.5, y: 200 }}
        blastRadius={100}
        colors={colors ?? RIGHT}
      />
      <ConfettiEmitter
        {...shared}
        ref={middle}
        blastDuration={1000}
        fallDuration={3000}
        flakeSize={LARGE}
        blastPosition={{ x: width / 2, y: 100 }}
        blastRadius={300}
        colors={colors ?? MIDDLE}
        onAnimationEnd={onAnimationEnd}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 1000, pointerEvents: 'none' },
});
