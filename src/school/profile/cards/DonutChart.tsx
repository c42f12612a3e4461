/*
 * Draws a gray track and over it the same path again, dashed so that just the wanted share shows.
 * The geometry comes first: size and line width give the radius, the path and its length, and the
 * clamped percentage gives the length of the dash and the end of the gradient. The rounded figure
 * lies over the drawing as ordinary text, which screen readers can read while the drawing is
 * hidden from them.
 */
import { useId } from 'react';
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const { brand, neutrals, success } = lightTheme.colors;

type Props = {
  /** The upper half of a ring, or a whole one. */
  type?: 'donut' | 'half-donut';
  /** 0 to 100 */
  percentage: number;
  size?: number;
  strokeWidth?: number;
  startColor?: string;
  endColor?: string;
  backgroundColor?: string;
  textColor?: string;
  fontSize?: number;
};

/** A percentage as a ring that fills clockwise, with the figure inside. */
export function DonutChart({
  type = 'donut',
  percentage,
  size = 200,
  strokeWidth = 20,
  startColor = brand.orange,
  endColor = success[500],
  backgroundColor = neutrals[200],
  textColor = brand.solidBlack,
  fontSize = 24,
}: Props) {
  // The gradient is referred to by id, so several charts on one screen each need their own.
  const gradient = useId();
  const isWhole = type === 'donut';
  // Half a ring needs half the line's width more below its middle, for the round ends: 200 and 20
  // give 110.
  const height = isWhole ? size : size / 2 + strokeWidth / 2;
  // A stroke lies half on either side of its path, so the path runs that far inside the edge: (89
  // - 12) / 2 = 38.5.
  const radius = (size - strokeWidth) / 2;
  const value = Math.min(Math.max(percentage, 0), 100);
  // With a radius of 90 a whole ring is about 565 long and a half one about 283; at 25% the half
  // ring's dash is about 71.
  const length = (isWhole ? 2 : 1) * Math.PI * radius;

  // A whole ring takes two arcs, down the right side and up the left, because SVG draws nothing
  // for an arc that ends where it starts. The last 1 in the arc's flags makes it run clockwise.
  const [middle, near, far] = [size / 2, strokeWidth / 2, size - strokeWidth / 2];
  const arc = `A ${radius} ${radius} 0 0 1`;
  const line = {
    d: isWhole
      ? `M ${middle} ${near} ${arc} ${middle} ${far} ${arc} ${middle} ${near}`
      : `M ${near} ${middle} ${arc} ${far} ${middle}`,
    fill: 'none',
    strokeWidth,
    strokeLinecap: 'round',
  } as const;
  // the fuller the ring, the earlier it reaches its end colour
  const end = (isWhole ? 360 : 180) * (1 - value / 100);

  // At 0 the filled path is left out, as its round ends would still show a dot. At 100 the
  // gradient's end has shrunk to 0, so the plain end colour is used, without dashes. The gap of
  // twice the length keeps a second dash from appearing.
  return (
    <View style={{ width: size, height }}>
      <Svg width={size} height={height} viewBox={`0 0 ${size} ${height}`} aria-hidden>
        <Defs>
          <LinearGradient id={gradient} x1="0" y1="0" x2={end} y2={end} gradientUnits="userSpaceOnUse">
            <Stop offset="0" stopColor={startColor} />
            <Stop offset="1" stopColor={endColor} />
          </LinearGradient>
        </Defs>
        <Path {...line} stroke={backgroundColor} />
        {value > 0 && (
          <Path
            {...line}
            stroke={value === 100 ? endColor : `url(#${gradient})`}
            strokeDasharray={value === 100 ? undefined : `${(value / 100) * length} ${2 * length}`}
          />
        )}
      </Svg>
      <View style={isWhole ? styles.middle : styles.bottom}>
        <NovariText type="body" size="md" weight="medium" color={textColor} style={{ fontSize }}>
          {Math.round(value)}%
        </NovariText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  bottom: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'flex-end' },
});
