/*
 * Lists each slice as a coloured dot, its percentage and its label, in the order given. A group
 * too thin to be drawn in the ring, even one of 0%, still has its entry here.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { DiversitySlice } from './diversityData';

/**
 * A fixed colour of the light theme, unlike the spacing below, which follows the theme in use.
 */
const INK = lightTheme.colors.neutrals[600];

/** The groups with their colours and shares, two to a line where they fit. */
export function DiversityLegend({
  slices,
  hasSeparators,
}: {
  slices: readonly DiversitySlice[];
  hasSeparators?: boolean;
}) {
  // Labels serve as keys, so they must differ. The bullet goes by the place in the list, not by
  // the line an item lands on: of five slices the second and fourth get one, of four just the
  // second, as the last has none.
  return (
    <View style={styles.list}>
      {slices.map(({ label, value, color }, index) => (
        <View key={label} style={styles.item}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <NovariText type="body" size="sm" weight="bold" color={INK}>
            {value}%{' '}
            <NovariText type="body" size="sm" weight="regular" color={INK}>
              {label}
              {hasSeparators && index % 2 === 1 && index < slices.length - 1 && '  •'}
            </NovariText>
          </NovariText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing, radius }) => ({
  list: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 12,
    rowGap: spacing.xxs,
    paddingHorizontal: spacing.sm,
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  dot: { width: 8, height: 8, borderRadius: radius.full },
}));
