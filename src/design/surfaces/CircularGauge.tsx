import { colord } from 'colord';
import { useId } from 'react';
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

type Props = {
  /** Width of the full circle. */
  size: number;
  strokeWidth: number;
  /** 0 to 100 */
  percentage: number;
  tintColor: string;
  /** Of the track. */
  backgroundColor: string;
  /** "half": the upper half of the circle. */
  type?: 'half';
  /** The tint begins a little lighter. */
  useGradient?: boolean;
  /** "negative" fills from the right end. */
  polarity?: 'positive' | 'negative';
};

/** A half-circle that is filled from one end. It is decoration: the figure beside it says the same. */
export function CircularGauge({
  size,
  strokeWidth,
  percentage,
  tintColor,
  backgroundColor,
  useGradient = true,
  polarity = 'positive',
}: Props) {
  const gradient = useId();
  const radius = (size - strokeWidth) / 2;
  const height = size / 2 + strokeWidth / 2;
  const [left, right, middle] = [strokeWidth / 2, size - strokeWidth / 2, size / 2];
  const arc =
    polarity === 'positive'
      ? `M ${left} ${middle} A ${radius} ${radius} 0 0 1 ${right} ${middle}`
      : `M ${right} ${middle} A ${radius} ${radius} 0 0 0 ${left} ${middle}`;
  const length = Math.PI * radius;
  const filled = (Math.min(Math.max(percentage, 0), 100) / 100) * length;
  const line = { d: arc, fill: 'none', strokeWidth, strokeLinecap: 'round' } as const;

  return (
    <View aria-hidden>
      <Svg width={size} height={height} viewBox={`0 0 ${size} ${height}`}>
        <Defs>
          <LinearGradient id={gradient} x1={left} y1="0" x2={right} y2="0" gradientUnits="userSpaceOnUse">
            <Stop offset="0" stopColor={colord(tintColor).lighten(0.12).toHex()} />
            <Stop offset="0.6" stopColor={tintColor} />
          </LinearGradient>
        </Defs>
        <Path {...line} stroke={backgroundColor} />
        {filled > 0 && (
          <Path
            {...line}
            stroke={useGradient ? `url(#${gradient})` : tintColor}
            strokeDasharray={`${filled} ${length * 2}`}
          />
        )}
      </Svg>
    </View>
  );
}
