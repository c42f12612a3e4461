import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useBox } from '@/platform/useBox';
import { BOTTOM_RIGHT, type GradientViewProps, TOP_LEFT } from './GradientView.types';

type Size = { width: number; height: number };

/** Of the last gradient in the same colours: those in a list are alike, and each needs to be drawn only once. */
const lastSizes = new Map<string, Size>();

/** A browser wants the angle, which follows from the size unless the gradient runs straight down or across. */
export function GradientView({
  colors,
  locations,
  start = TOP_LEFT,
  end = BOTTOM_RIGHT,
  style,
  ...viewProps
}: GradientViewProps) {
  const isStraight = start.x === end.x || start.y === end.y;
  const stops = colors.map((color, place) => (locations ? `${color} ${100 * (locations[place] ?? 1)}%` : color)).join();
  const [size, setSize] = useState(lastSizes.get(stops) ?? { width: 1, height: 1 });
  const down = (end.y - start.y) * size.height;
  const across = (end.x - start.x) * size.width;
  const angle = 90 + (180 * Math.atan2(down, across)) / Math.PI;

  const box = useBox(({ width, height }) => {
    lastSizes.set(stops, { width, height });
    setSize((last) => (last.width === width && last.height === height ? last : { width, height }));
  });

  return (
    <View
      {...viewProps}
      {...(!isStraight && box)}
      style={[style, { backgroundImage: `linear-gradient(${angle}deg, ${stops})` } as ViewStyle]}
    />
  );
}
