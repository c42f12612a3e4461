/*
 * Shows two essay counts side by side, main essays on the left and supplemental ones on the right,
 * with a thin rule between them. It only displays the numbers it is given, so counting is up to
 * the caller.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex, type ThiingsKey } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = { essaysCount: number; supplementalEssaysCount: number };

export function EssaysOverview({ essaysCount, supplementalEssaysCount }: Props) {
  return (
    <View style={styles.row}>
      <Count icon="scroll" label="Main Essays" count={essaysCount} />
      <View style={styles.rule} />
      <Count icon="stackOfPaper" label="Supplemental" count={supplementalEssaysCount} />
    </View>
  );
}

/**
 * A count of 0 is printed like every other number, so a column never disappears and the row keeps
 * its shape.
 */
const Count = ({ icon, label, count }: { icon: ThiingsKey; label: string; count: number }) => (
  <View style={styles.column}>
    <NovariImage source={ThiingsIndex[icon]} contentFit="contain" style={styles.picture} />
    <NovariText type="body" size="sm" weight="regular">
      {label}
    </NovariText>
    <NovariText type="body" size="xl" weight="bold" color={lightTheme.colors.brand.boldPurple}>
      {count}
    </NovariText>
  </View>
);

/**
 * Both columns take flex: 1 and thus equal widths, which keeps the rule in the middle however long
 * the labels are.
 */
const styles = StyleSheet.create(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { flex: 1, alignItems: 'center', gap: 2 },
  picture: { width: 39, height: 39 },
  rule: { width: 1, height: 60, backgroundColor: colors.brand.lightBlue },
}));
