/*
 * Draws the match rate as a pie with a flame on it and a small percentage at its edge. One shared
 * value drives both the pie and the number, so they count in step without a React render per
 * frame. The fade and the scaling of the whole badge run apart from it as a transition.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Circle, Path } from 'react-native-svg';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { RunningNumber } from '../RunningNumber';
import { piePath } from './piePath';

const SIZE = 52;
const RADIUS = SIZE / 2;
const { brand, neutrals } = lightTheme.colors;
/**
 * Only a component wrapped this way takes animatedProps, which the pie's path needs.
 */
const AnimatedPath = Animated.createAnimatedComponent(Path);

type Props = { visible: boolean; matchRate: number };

/** The match rate as a filling disc. It counts up from nothing each time it comes back. */
export function MatchRateBadge({ visible, matchRate }: Props) {
  const shownRate = useSharedValue(0);
  // Hiding sets the value to 0 at once, so the next showing counts up from there. If the rate
  // changes while the badge is visible, the count goes on from the number shown: from 15 to 20,
  // not from 0 to 20.
  useEffect(() => {
    shownRate.value = visible ? withTiming(matchRate, { duration: 600 }) : 0;
  }, [visible, matchRate, shownRate]);

  // Builds the path anew for each value on the way, with the radius of the grey circle beneath, so
  // the pie covers that circle exactly as it fills.
  const pie = useAnimatedProps(() => ({ d: piePath(shownRate.value, RADIUS) }));

  // The badge stays mounted while hidden, or it could not fade out. The label names the final rate
  // rather than the running one, so a screen reader isn't given the numbers in between.
  return (
    <Animated.View
      role="img"
      aria-label={`Match rate ${matchRate}%`}
      aria-hidden={!visible}
      style={[
        row,
        cssTransition(['opacity', 'transform'], visible ? atRest : away, { duration: 250, easing: 'ease-out' }),
      ]}
    >
      <NovariText type="body" size="sm" weight="medium" color={neutrals[500]} maxFontSizeMultiplier={1.3}>
        match rate
      </NovariText>
      <View>
        <View style={styles.disc}>
          <Svg width={SIZE} height={SIZE}>
            <Circle cx={RADIUS} cy={RADIUS} r={RADIUS} fill={neutrals[200]} />
            <AnimatedPath animatedProps={pie} fill={brand.boldPurple} />
          </Svg>
          <NovariImage source={ThiingsIndex.flame} contentFit="contain" style={styles.flame} />
        </View>
        <View style={[shadowStyle, styles.pill]}>
          <RunningNumber value={shownRate} unit="%" style={percentage} />
        </View>
      </View>
    </Animated.View>
  );
}

const row = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: lightTheme.spacing.xs,
} as const;
const atRest = { opacity: 1, transform: [{ scale: 1 }] };
const away = { opacity: 0, transform: [{ scale: 0.85 }] };

/**
 * The fixed width keeps the pill from growing as the count goes from one digit to two or three.
 */
const percentage = { width: 38, fontSize: 11, lineHeight: 15, color: brand.boldPurple };

/**
 * The flame takes 0.8 of 52, which is 41.6, and a margin of 5.2 on each side centres it. The pill
 * sits outside the disc's own view, whose overflow would cut it off.
 */
const styles = StyleSheet.create(({ colors, radius }) => ({
  disc: { width: SIZE, height: SIZE, borderRadius: RADIUS, overflow: 'hidden' },
  flame: {
    position: 'absolute',
    left: SIZE * 0.1,
    top: SIZE * 0.1,
    width: SIZE * 0.8,
    height: SIZE * 0.8,
  },
  pill: {
    position: 'absolute',
    top: -6,
    right: -4,
    borderRadius: radius.full,
    backgroundColor: colors.brand.white,
  },
}));
