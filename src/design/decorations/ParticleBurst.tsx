import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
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

/** Lets coloured dots burst out of the edges of what it wraps. Touches pass through them. */
export function ParticleBurst({ ref, color, maxDistance = 30, style, children }: Props) {
  const box = useRef({ width: 0, height: 0 });
  const [burst, setBurst] = useState<{ number: number; dots: BurstDot[] }>({ number: 0, dots: [] });

  useImperativeHandle(ref, () => {
    const start = () => {
      if (box.current.width === 0) return;
      setBurst(({ number }) => ({ number: number + 1, dots: drawBurst(box.current, maxDistance) }));
    };
    return { start };
  }, [maxDistance]);

  return (
    <View
      style={[styles.wrapper, style]}
      onLayout={({ nativeEvent }) => {
        box.current = nativeEvent.layout;
      }}
    >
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
