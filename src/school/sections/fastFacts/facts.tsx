/*
 * Provides the rows of the open fast facts list, all built on one container with picture, title
 * and optional children. Size and selectivity add a pill bar with a value from their props,
 * whereas the testing policy reads the school from context and is text only.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex, type ThiingsKey } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { getTestingPolicy } from '@/school/profile/blocks/getTestingPolicy';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { getRateText } from './AcceptanceRateCard';
import { formatStudentCount } from './formatStudentCount';
import { getSelectivityColors } from './getSelectivityColors';
import { SchoolDetailsRatePillBar } from './SchoolDetailsRatePillBar';

/** So many full-time undergraduates fill the bar. */
const LARGEST_SCHOOL = 80_000;
const { brand } = lightTheme.colors;

type RowProps = { icon: ThiingsKey; title: string; children?: ReactNode };

/** One fact in a row of its own. */
export const FastFactCategoryContainer = ({ icon, title, children }: RowProps) => (
  <View style={styles.fact}>
    <NovariImage source={ThiingsIndex[icon]} contentFit="contain" style={styles.picture} />
    <NovariText type="body" size="md" weight="bold">
      {title}
    </NovariText>
    {children}
  </View>
);

/**
 * The bar shows the share of LARGEST_SCHOOL: 20,000 students give 0.25. A size of 0 or none gets
 * no bar, and the !! matters because a bare 0 would be rendered as a child outside a text element.
 */
export const FastFactSize = ({ size }: { size: number | null | undefined }) => (
  <FastFactCategoryContainer icon="groupOfPeople" title={formatStudentCount(size, { includeSuffix: true })}>
    {!!size && (
      <SchoolDetailsRatePillBar
        value={size / LARGEST_SCHOOL}
        thumbColor={brand.boldPurple}
        thumbBorderColor={brand.lightPurple}
      />
    )}
  </FastFactCategoryContainer>
);

export function FastFactTestingPolicy() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  return <FastFactCategoryContainer icon="testBooklet" title={`test ${getTestingPolicy(schoolData)}`} />;
}

/**
 * Needs a known rate; the caller leaves the row out when there is none. A band without a label
 * reads "non-selective" but still supplies both colours.
 */
export function FastFactSelectivity({ acceptanceRate }: { acceptanceRate: number }) {
  const { label, baseColor, lightColor } = getSelectivityColors(acceptanceRate);
  return (
    <FastFactCategoryContainer icon="jobApplicationForm" title={label ?? 'non-selective'}>
      <View style={styles.rate}>
        <SchoolDetailsRatePillBar
          value={acceptanceRate}
          thumbColor={baseColor}
          thumbBorderColor={lightColor}
          contentContainerStyle={styles.flat}
        />
        <NovariText type="label" size="sm" weight="bold" color={baseColor} style={styles.centred}>
          {getRateText(acceptanceRate)}
        </NovariText>
      </View>
    </FastFactCategoryContainer>
  );
}

/**
 * The bar normally grows with flex: 1 to fill the rest of a row. Inside rate, which is a column,
 * that would stretch it vertically, so flat sets flex back to 0 and the bar keeps its own height.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  fact: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: 64 },
  picture: { width: 32, height: 32 },
  rate: { flex: 1, gap: spacing.xs },
  flat: { flex: 0 },
  centred: { textAlign: 'center' },
}));
