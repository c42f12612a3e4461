import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const { brand, neutrals, success } = lightTheme.colors;

/** The selected segment is as wide as its label, or all share the row. */
const LOOKS = {
  purple: { track: brand.lightBlue, selected: brand.boldPurple, ink: brand.boldPurple, isSnug: true },
  green: { track: neutrals[50], selected: success[500], ink: neutrals[600], isSnug: false },
};

type Props = {
  segments: readonly { key: string; label: string }[];
  /** None is selected when there is no such segment. */
  selected: string | null | undefined;
  look: keyof typeof LOOKS;
};

/** All policies that a school may have, with its own one marked. It only shows: nothing here can be pressed. */
export function PolicySegments({ segments, selected, look }: Props) {
  const { track, selected: fill, ink, isSnug } = LOOKS[look];
  const label = segments.find(({ key }) => key === selected)?.label;
  return (
    <View style={[styles.row, { backgroundColor: track }]} role="img" aria-label={label ?? 'Not known'}>
      {segments.map((segment) =>
        segment.key === selected ? (
          <View key={segment.key} style={[styles.segment, !isSnug && styles.share, { backgroundColor: fill }]}>
            <NovariText
              type="body"
              size="md"
              weight="medium"
              color={brand.white}
              numberOfLines={1}
              adjustsFontSizeToFit
            >
              {segment.label}
            </NovariText>
          </View>
        ) : (
          <View key={segment.key} style={[styles.segment, styles.share]}>
            <NovariText type="label" size="md" weight="medium" color={ink} numberOfLines={1} adjustsFontSizeToFit>
              {segment.label}
            </NovariText>
          </View>
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ radius, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.xs,
    borderRadius: radius.md,
  },
  segment: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.xs,
    borderRadius: radius.md,
  },
  share: { flex: 1 },
}));
