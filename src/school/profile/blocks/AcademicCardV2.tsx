/*
 * Draws one program of study as a small card, with the icon of its area above the title. The icon
 * decides whether there is a card at all: it is looked up by the program's code before anything is
 * drawn.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { getAcademicIconByCode } from './AcademicIconIndex';

export type AcademicProgramCard = {
  /** What stands before the first "_" names the area of study. */
  code?: string;
  title: string;
};

const { orange, darkPurple } = lightTheme.colors.brand;

/** A program of study. One of an unknown area draws nothing. */
export function AcademicCardV2({ academic, size }: { academic: AcademicProgramCard; size: 'md' | 'lg' }) {
  // A missing code becomes an empty one, for which the index has no entry, so it ends like an
  // unknown area.
  const Icon = getAcademicIconByCode(academic.code ?? '');
  if (!Icon) return null;
  // SchoolAcademicsAccordion reckons the height of its rows with the 101 of an `md` card, so the
  // two numbers must change together.
  return (
    <View style={[styles.card, { height: size === 'lg' ? 121 : 101 }]}>
      <Icon width={28} height={28} color={orange} />
      <NovariText type="label" size="md" weight="medium" color={darkPurple} style={styles.title}>
        {academic.title}
      </NovariText>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: {
    ...shadowStyle,
    width: 106,
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spacing.xs,
    borderRadius: radius.mdlg,
    backgroundColor: colors.brand.white,
  },
  title: { textAlign: 'center' },
}));
