import { type ComponentRef, type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { type BurstDot, drawBurst } from './burstDots';
import { Particle } from './Particle';

export type ParticleBurstHandle = {
  /** Plays a new burst; one that still plays ends at once. */
  start: () => void;
};

type Props = {
  ref?: Ref<ParticleBurstHandle>;
  /** Of every dot. */
  color: string;
  /** How far the dots fly at least, in pixels. */
  maxDistance?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** So long the last dot can be seen (ms). */
const DURATION = 700;

/** Lets coloured dots burst out of the edges of what it wraps. Touches pass through them. */
export function ParticleBurst({ ref, color, maxDistance = 30, style, children }: Props) {
  const box = useRef<ComponentRef<typeof View>>(null);
  const [burst, setBurst] = useState<{ number: number; dots: BurstDot[] }>({ number: 0, dots: [] });

  useImperativeHandle(ref, () => {
    const start = () =>
      // not before: few of the buttons that could burst do
      box.current?.measure((_x, _y, width, height) => {
        if (width > 0)
          setBurst(({ number }) => ({ number: number + 1, dots: drawBurst({ width, height }, maxDistance) }));
      });
    return { start };
  }, [maxDistance]);

  // a browser would play what has stayed once more when its page shows again
  useEffect(() => {
    if (burst.dots.length === 0) return;
    const timer = setTimeout(() => setBurst({ ...burst, dots: [] }), DURATION);
    return () => clearTimeout(timer);
  }, [burst]);

  return (
    <View ref={box} style={[styles.wrapper, style]}>
      {children}
      {burst.dots.length > 0 && (
        <View key={burst.number} aria-hidden style={styles.layer}>
          {burst.dots.map((dot) => (
            <Particle key={dot.id} dot={dot} color={color} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { position: 'relative' },
  layer: { position: 'absolute', top: 0, left: 0, zIndex: 10, pointerEvents: 'none' },
});
