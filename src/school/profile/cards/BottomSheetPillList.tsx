/*
 * Lays out texts as purple pills that wrap onto further lines.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = {
  /** Empty entries get no pill. */
  listData: readonly (string | null | undefined)[];
  /**
   * Applied after the list's own style, so it can override the gap or the wrapping.
   */
  style?: StyleProp<ViewStyle>;
};

/** Short texts, each in a pill. */
export function BottomSheetPillList({ listData, style }: Props) {
  // The Set drops repeated texts first, since the text is also the React key and keys must be
  // unique. ["Art", "Art", null] gives one pill.
  return (
    <View style={[styles.list, style]}>
      {[...new Set(listData)].map(
        (text) =>
          !!text && (
            <View key={text} style={styles.pill}>
              <NovariText
                type="body"
                size="sm"
                weight="regular"
                color={lightTheme.colors.brand.boldPurple}
                style={styles.text}
              >
                {text}
              </NovariText>
            </View>
          ),
      )}
    </View>
  );
}

/**
 * The maximum width keeps a long text inside the list, where it breaks into centred lines.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
  pill: {
    maxWidth: '100%',
    borderRadius: radius.md,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
    backgroundColor: colors.neutrals[50],
  },
  text: { textAlign: 'center' },
}));
