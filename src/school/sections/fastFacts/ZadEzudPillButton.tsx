/*
 * Renders a purple pill with a title and an arrow, and calls onPress when touched. It knows
 * nothing of the route, which the caller supplies inside onPress.
 */
import { TouchableOpacity, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const { white } = lightTheme.colors.brand;

/** Leads to the school's quiz. */
export function ZadEzudPillButton({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <TouchableOpacity role="button" activeOpacity={0.8} onPress={onPress} style={styles.pill}>
      <NovariText type="body" size="sm" weight="bold" color={white}>
        {title}
      </NovariText>
      <View style={styles.arrow}>
        <IconIndex.v2.ArrowUpRight width={12} height={12} color={white} />
      </View>
    </TouchableOpacity>
  );
}

/**
 * The pill aligns itself to the start, so it is as wide as its content instead of stretching
 * across the column. Its bottom margin belongs to the button, so no gap is left when the caller
 * omits it.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.xxs,
    marginBottom: spacing.xs,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 32,
    backgroundColor: colors.brand.boldPurple,
  },
  arrow: { width: 19, height: 19, alignItems: 'center', justifyContent: 'center' },
}));
