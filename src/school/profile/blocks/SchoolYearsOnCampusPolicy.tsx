/*
 * Draws four bars, one for each year, and sets a number with a caret above the one that equals the
 * school's HOUS_REQ_YR. The bars are built from YEARS by comparing each year with that value, so
 * at most one is marked. The line of text below stays the same whatever the value is.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { ElementSmallBodyGrey } from '@/school/tools/ElementText';
import { useSchoolData } from '../SchoolContext';

const YEARS = [1, 2, 3, 4];
const { lightPurple, lightBlue } = lightTheme.colors.brand;

/** For how many years students have to live on campus. */
export function SchoolYearsOnCampusPolicy() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  // Number makes 2 of both "2" and 2, which the strict comparison below needs. Null gives 0 and
  // undefined gives NaN; neither equals a year, so all bars stay light blue without a number.
  const required = Number(schoolData.HOUS_REQ_YR);
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        {YEARS.map((year) => (
          <View key={year} style={styles.segment}>
            <View style={styles.marker}>
              {year === required && (
                <>
                  <NovariText type="body" size="xl" weight="bold" style={styles.number}>
                    {year}
                  </NovariText>
                  <IconIndex.v2.CaretDown color={lightPurple} width={12} height={12} />
                </>
              )}
            </View>
            <View style={[styles.bar, { backgroundColor: year === required ? lightPurple : lightBlue }]} />
          </View>
        ))}
      </View>
      <ElementSmallBodyGrey>years required</ElementSmallBodyGrey>
    </View>
  );
}

/**
 * A marker with its number is 26 + 12 = 38 high, an empty one 32. Aligning the row at its lower
 * end is what keeps the four bars level.
 */
const styles = StyleSheet.create(({ radius, spacing }) => ({
  column: { alignItems: 'center', gap: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.xs },
  segment: { gap: spacing.sm, alignItems: 'center' },
  marker: { minHeight: 32, width: 28, alignItems: 'center', justifyContent: 'flex-end' },
  number: { lineHeight: 26 },
  bar: { width: 28, height: 6, borderRadius: radius.full },
}));
