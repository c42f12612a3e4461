/*
 * Draws one dot with two nested animations that start after the same delay: the outer view carries
 * it from its origin to its target in 500 ms, while the inner one makes it grow, shine and fade in
 * 600 ms. They need separate views because both animate `transform`, each with its own duration
 * and easing.
 */
import Animated, { cubicBezier } from 'react-native-reanimated';
import type { BurstDot } from './burstDots';

type Props = { dot: BurstDot; color: string };

/** One dot of a burst: it plays once, when it appears. */
export function Particle({ dot: { originX, originY, x, y, size, delay }, color }: Props) {
  const place = { position: 'absolute', left: originX, top: originY, width: size, height: size, zIndex: 9999 } as const;
  // 'both' holds the first frame during the delay and the last one afterwards; as the opacity is 0
  // in each, the dot is unseen before and after its flight.
  const timing = { animationDelay: delay, animationFillMode: 'both' } as const;
  return (
    <Animated.View
      style={[
        place,
        timing,
        {
          animationName: {
            from: { transform: [{ translateX: 0 }, { translateY: 0 }] },
            to: { transform: [{ translateX: x }, { translateY: y }] },
          },
          animationDuration: 500,
          animationTimingFunction: cubicBezier(0.25, 0.1, 0.25, 1),
        },
      ]}
    >
      <Animated.View
        style={[
          { width: size, height: size, borderRadius: size / 2, backgroundColor: color },
          timing,
          { animationName: FLASH, animationDuration: 600, animationTimingFunction: 'ease-in-out' },
        ]}
      />
    </Animated.View>
  );
}

/**
 * At 33% the dot is fully opaque but still growing, since the scale has no stop there and runs on
 * from 0 to 1 at 50%.
 */
const FLASH = {
  from: { opacity: 0, transform: [{ scale: 0 }] },
  '33%': { opacity: 1 },
  '50%': { opacity: 1, transform: [{ scale: 1 }] },
  to: { opacity: 0, transform: [{ scale: 0.5 }] },
};
