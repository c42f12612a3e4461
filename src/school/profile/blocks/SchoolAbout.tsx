/*
 * Shows the open school's description without a limit on its lines. When the description is
 * missing or empty it draws nothing, so that its bottom margin doesn't leave a gap on the page.
 */
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { NovariText } from '@/design/text/NovariText';
import { useSchoolData } from '../SchoolContext';

/** The school's description, whole. */
export function SchoolAbout() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  if (!schoolData.ABOUT_US) return null;
  return (
    <NovariText type="body" size="md" weight="regular" color={ColorIndex.grey1} style={styles.text}>
      {schoolData.ABOUT_US}
    </NovariText>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({ text: { marginBottom: spacing.sm, lineHeight: 24 } }));
