/*
 * Draws the ring as one full-circle path per slice, of which a dash shows just that slice's arc.
 * `start` runs along the circle, so the slices follow each other clockwise from the top. Shares
 * are taken of the slices' own sum, so rounded percentages that add up to 99 or 101 still close
 * the ring.
 */
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import type { DiversitySlice } from './diversityData';

const SIZE = 148;
const STROKE = 26;
/**
 * To the middle of the stroke: 61, so that the outer edge at 61 + 13 = 74 just touches the view
 * box.
 */
const RADIUS = (SIZE - STROKE) / 2;
const LENGTH = 2 * Math.PI * RADIUS;
/** Between two slices. */
const GAP = 3;

/** Who studies at a school, as a ring. `DiversityLegend` tells the colours. */
export function DiversityDonut({ slices }: { slices: readonly DiversitySlice[] }) {
  const total = slices.reduce((sum, { value }) => sum + value, 0);
  let start = 0;
  return (
    <View style={styles.chart} aria-hidden>
      <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${SIZE} ${SIZE}`}>
        {slices.map(({ label, value, color }) => {
          // Of a total of 100, 1% is about 3.83 and leaves a dash of 0.83 beside its gap. If the
          // values are all 0 this is NaN, which the negated test below drops too.
          const length = (value / total) * LENGTH;
          const offset = start;
          // Moves on before the test, so that a slice left out still takes up its place.
          start += length;
          // too thin to be seen beside its gap
          if (!(length > GAP)) return null;
          // The dash is followed by a space of twice the circle, so it can't come round again. The
          // negative offset moves it forward to its start.
          return (
            <Path
              key={label}
              d={`M ${SIZE / 2} ${STROKE / 2} a ${RADIUS} ${RADIUS} 0 0 1 0 ${2 * RADIUS} a ${RADIUS} ${RADIUS} 0 0 1 0 ${-2 * RADIUS}`}
              fill="none"
              stroke={color}
              strokeWidth={STROKE}
              strokeDasharray={`${length - (slices.length > 1 ? GAP : 0)} ${2 * LENGTH}`}
              strokeDashoffset={-offset}
            />
          );
        })}
      </Svg>
      <View style={styles.caption}>
        <NovariText type="body" size="sm" weight="medium" style={styles.text}>
          {'Diversity\nRate'}
        </NovariText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { width: SIZE, height: SIZE, alignSelf: 'center' },
  caption: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
});
