/*
 * Draws a tube that fills from the bottom, with a flame at its foot and a percentage that rises
 * beside it. Two shared values drive it: `filled` moves the bar and the label together, `shown`
 * fades in the label and the flame. The printed number is the final one from the start; only its
 * position is animated.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring, withTiming } from 'react-native-reanimated';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

/**
 * Used for the outer box and for the tube inside it. The label starts at 55 + 12 = 67, just right
 * of the tube.
 */
const SIZE = { width: 55, height: 150 };
/** How far the label rises on the way to 100. */
const LABEL_RISE = 140;
const PAUSE = 500;
const { brand } = lightTheme.colors;

/** A tube that fills up to `progress`, from 0 to 100. */
export function Thermometer({ progress }: { progress: number }) {
  const filled = useSharedValue(0);
  const shown = useSharedValue(0);
  useEffect(() => {
    // With this damping the spring swings past its target before it settles. Above 100 the tube's
    // hidden overflow cuts the bar off.
    filled.value = withDelay(PAUSE, withSpring(progress, { damping: 12, stiffness: 100, mass: 0.8 }));
    shown.value = withDelay(PAUSE, withTiming(1, { duration: 400 }));
  }, [progress, filled, shown]);

  // A swing below zero would give a negative height, so -2 becomes 0%.
  const bar = useAnimatedStyle(() => ({ height: `${Math.max(filled.value, 0)}%` }));
  // Up is negative: at 50 the label stands 70 above its start, at 100 the full 140.
  const label = useAnimatedStyle(() => ({
    opacity: shown.value,
    transform: [{ translateY: (-filled.value / 100) * LABEL_RISE }],
  }));
  const flame = useAnimatedStyle(() => ({ opacity: shown.value }));

  return (
    <View role="img" aria-label={`Match rate ${Math.round(progress)}%`} style={SIZE}>
      <View style={tube}>
        <Animated.View style={[{ width: '100%', backgroundColor: brand.boldPurple }, bar]} />
      </View>
      <Animated.View style={[{ position: 'absolute', bottom: -15, alignSelf: 'center' }, flame]}>
        <NovariImage source={ThiingsIndex.flame} contentFit="contain" style={{ width: 60, height: 55 }} />
      </Animated.View>
      <Animated.View style={[{ position: 'absolute', bottom: 0, left: SIZE.width + 12 }, label]}>
        <NovariText type="body" size="lg" weight="bold" color={brand.boldPurple} numberOfLines={1}>
          {`${Math.round(progress)}%`}
        </NovariText>
      </Animated.View>
    </View>
  );
}

/**
 * `flex-end` holds the bar at the bottom, so a growing height fills the tube upwards.
 */
const tube = {
  ...SIZE,
  justifyContent: 'flex-end',
  borderRadius: 70,
  overflow: 'hidden',
  backgroundColor: brand.lightBlue,
} as const;
