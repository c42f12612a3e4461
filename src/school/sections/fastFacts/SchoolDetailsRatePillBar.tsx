/*
 * Draws a bar whose thumb marks a value between 0 and 1. The position depends on the measured
 * width, so onLayout stores the width and the render that follows lets placeThumb work out the
 * left offset.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { placeThumb, THUMB } from './placeThumb';

type Props = {
  /** The thumb's place, from 0 at the left end to 1 at the right one. */
  value: number;
  size?: 'md' | 'lg';
  thumbColor: string;
  thumbBorderColor: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * The ring is padding around the core, so its colour is the thumb's background showing at the
 * edge.
 */
const RING = 2;
const heights = { md: { box: 8, track: 4 }, lg: { box: 12, track: 8 } };

/** A ringed thumb on a grey track. It is decoration: the figure beside it says the same. */
export function SchoolDetailsRatePillBar({
  value,
  size = 'md',
  thumbColor,
  thumbBorderColor,
  contentContainerStyle,
}: Props) {
  // Stays 0 until the first layout, so the first render places the thumb without a real width.
  const [width, setWidth] = useState(0);
  const { box, track } = heights[size];
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.box, { height: box }, contentContainerStyle]}
    >
      <View style={[styles.track, { height: track }]} />
      <View
        style={[
          styles.thumb,
          { left: placeThumb(value, width), height: box + 2 * RING, backgroundColor: thumbBorderColor },
        ]}
      >
        <View style={[styles.core, { backgroundColor: thumbColor }]} />
      </View>
    </View>
  );
}

/**
 * The thumb starts 2 above the box and is 4 taller, so it overhangs equally on both sides: at size
 * lg it is 12 + 4 = 16 high around a core of 12.
 */
const styles = StyleSheet.create(({ colors, radius }) => ({
  box: { flex: 1, justifyContent: 'center' },
  track: { borderRadius: radius.full, backgroundColor: colors.neutrals[200] },
  thumb: { position: 'absolute', top: -RING, width: THUMB, padding: RING, borderRadius: radius.full },
  core: { flex: 1, borderRadius: radius.full },
}));
