/*
 * Centres a number or short string in a solid rounded box.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';

/** A count, large enough to lead a card. */
export const NumberBadge = ({ children }: { children: string | number }) => (
  <View style={styles.badge}>
    <NovariText type="body" style={styles.number}>
      {children}
    </NovariText>
  </View>
);

/**
 * Height is fixed while width has just a minimum: a 7 stands in a 56-point square, and a count too
 * wide for that stretches the box sideways, keeping its padding.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  badge: {
    minWidth: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xs,
    borderRadius: radius.mdlg,
    backgroundColor: colors.brand.boldPurple,
  },
  number: { fontFamily: FontIndex.DMSans.Bold_700, fontSize: 22, color: colors.brand.white },
}));
