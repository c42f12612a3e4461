import { type Ref, useImperativeHandle, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { lightTheme } from '@/design/theme/lightTheme';

export type ConfettiEmitterHandle = {
  /** Throws the flakes again from the beginning. */
  restart: () => void;
  pause: () => void;
};

type ConfettiEmitterProps = {
  ref?: Ref<ConfettiEmitterHandle>;
  autoplay: boolean;
  /** Milliseconds that the flakes fly apart, and then fall. */
  blastDuration: number;
  fallDuration: number;
  /** Where the flakes come from and how far they fly, in pixels. */
  blastPosition: { x: number; y: number };
  blastRadius: number;
  flakeSize: { width: number; height: number };
  /** By which share a flake may be larger or smaller. */
  sizeVariation: number;
  /** The least and the greatest corner radius of a flake. */
  radiusRange: readonly [number, number];
  /** Without any the flakes take the app's own. */
  colors: readonly string[];
  onAnimationEnd?: () => void;
};

const FLAKES = Array.from({ length: 36 }, (_, index) => index);
const { boldPurple, lightPurple, orange } = lightTheme.colors.brand;
const OWN_COLORS = [boldPurple, lightPurple, orange];

/** One burst of confetti over the whole parent. Only while it plays is there anything to draw. */
export function ConfettiEmitter({ ref, autoplay, onAnimationEnd, ...burst }: ConfettiEmitterProps) {
  const [{ run, state }, setPlay] = useState({ run: 0, state: autoplay ? 'running' : 'idle' });
  useImperativeHandle(
    ref,
    () => ({
      restart: () => setPlay((play) => ({ run: play.run + 1, state: 'running' })),
      pause: () => setPlay((play) => (play.state === 'running' ? { ...play, state: 'paused' } : play)),
    }),
    [],
  );

  if (state === 'idle') return null;
  // the end of an earlier burst doesn't concern the one that took its place
  const clear = () => setPlay((play) => (play.run === run ? { ...play, state: 'idle' } : play));
  return (
    <Burst
      {...burst}
      key={run}
      playState={state === 'paused' ? 'paused' : 'running'}
      onEnd={() => {
        clear();
        onAnimationEnd?.();
      }}
      onCancel={clear}
    />
  );
}

type BurstProps = Omit<ConfettiEmitterProps, 'ref' | 'autoplay' | 'onAnimationEnd'> & {
  playState: 'running' | 'paused';
  onEnd: () => void;
  /** A browser gives up what plays on a page that is hidden, and would begin anew when it shows again. */
  onCancel: () => void;
};

function Burst({ colors, playState, onEnd, onCancel, ...options }: BurstProps) {
  const { height } = useWindowDimensions();
  const isStill = useReducedMotion();
  const [flakes] = useState(() => (isStill ? [] : FLAKES.map(() => drawFlake(options, height))));
  const inks = colors.length > 0 ? colors : OWN_COLORS;
  const timing = {
    animationDuration: options.blastDuration + options.fallDuration,
    animationFillMode: 'both',
    animationPlayState: playState,
  } as const;

  return (
    <Animated.View
      style={[styles.emitter, timing, { animationName: FADE_AT_END }]}
      onCSSAnimationEnd={onEnd}
      onCSSAnimationCancel={onCancel}
    >
      {flakes.map(({ look, flight }, index) => (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: a flake is nothing but its place in the list
          key={index}
          style={[
            styles.flake,
            look,
            { backgroundColor: inks[index % inks.length] },
            timing,
            { animationName: flight },
          ]}
        />
      ))}
    </Animated.View>
  );
}

const FADE_AT_END: CSSAnimationKeyframes = { '0%': { opacity: 1 }, '90%': { opacity: 1 }, '100%': { opacity: 0 } };

function drawFlake(options: Omit<BurstProps, 'colors' | 'playState' | 'onEnd' | 'onCancel'>, windowHeight: number) {
  const { blastPosition, blastRadius, flakeSize, sizeVariation, radiusRange, blastDuration, fallDuration } = options;
  const between = (from: number, to: number) => from + Math.random() * (to - from);
  const size = between(1 - sizeVariation, 1 + sizeVariation);
  const angle = between(0, 2 * Math.PI);
  // the root spreads the flakes evenly over the circle instead of crowding its middle
  const distance = blastRadius * Math.sqrt(Math.random());
  const x = Math.cos(angle) * distance;
  const y = Math.sin(angle) * distance;
  const turn = between(-180, 180);
  const tumble = between(180, 540);

  const pose = (translateX: number, translateY: number, share: number, scale: number) => ({
    transform: [
      { translateX },
      { translateY },
      { rotate: `${turn * share}deg` },
      { rotateX: `${tumble * share}deg` },
      { scale },
    ],
  });
  const blastShare = (100 * blastDuration) / (blastDuration + fallDuration);
  const flight: CSSAnimationKeyframes = {
    '0%': { ...pose(0, 0, 0, 0.3), animationTimingFunction: 'ease-out' },
    [`${blastShare}%`]: { ...pose(x, y, 1, 1), animationTimingFunction: 'ease-in' },
    '100%': pose(x + between(-40, 40), y + windowHeight * between(0.8, 1.2), 3, 1),
  };

  return {
    flight,
    look: {
      left: blastPosition.x,
      top: blastPosition.y,
      width: flakeSize.width * size,
      height: flakeSize.height * size,
      borderRadius: between(...radiusRange),
    },
  };
}

const styles = StyleSheet.create({
  emitter: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  flake: { position: 'absolute' },
});
