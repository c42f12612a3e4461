/*
 * Shows a school's acceptance rate as text with a coloured bar beside it. The rate is a fraction;
 * getRateText turns it into a percentage and getSelectivityColors picks the thumb's colours.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { getSelectivityColors } from './getSelectivityColors';
import { SchoolDetailsRatePillBar } from './SchoolDetailsRatePillBar';

/**
 * Rounds to whole percents: 0.073 gives "7% Acceptance Rate". Only undefined reads "N/A", while a
 * rate of 0 reads "0%".
 */
export const getRateText = (rate: number | undefined): string =>
  `${rate === undefined ? 'N/A' : `${Math.round(rate * 100)}%`} Acceptance Rate`;

/** How many of those who apply get in, from 0 to 1. */
export function AcceptanceRateCard({ acceptanceRate }: { acceptanceRate: number | undefined }) {
  // Compared with undefined rather than tested for truthiness, since a rate of 0 is valid and
  // still gets its bar. An unknown rate leaves the text alone in the card.
  const band = acceptanceRate === undefined ? undefined : getSelectivityColors(acceptanceRate);
  return (
    <View style={styles.card}>
      <NovariText type="body" size="sm" weight="bold" color={lightTheme.colors.neutrals[700]}>
        {getRateText(acceptanceRate)}
      </NovariText>
      {acceptanceRate !== undefined && band && (
        <SchoolDetailsRatePillBar
          size="lg"
          value={acceptanceRate}
          thumbColor={band.baseColor}
          thumbBorderColor={band.lightColor}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    minHeight: 52,
    paddingHorizontal: spacing.sm,
    borderRadius: radius.lg,
    backgroundColor: colors.neutrals[50],
  },
}));
