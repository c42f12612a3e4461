/*
 * Puts two buttons in one row of equal halves. Each has preset looks, and the caller's props are
 * spread after them, so a `type` or `size` given in `left` or `right` wins.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import type { NovariButtonProps } from '@/design/buttons/NovariButton.types';

type Props = {
  /** The quiet one */
  left: NovariButtonProps;
  right: NovariButtonProps;
};

/** The two buttons with which many sheets end, side by side. */
export function SheetButtons({ left, right }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.fill}>
        <NovariButton type="secondary" color="gray" size="xl" {...left} />
      </View>
      <View style={styles.fill}>
        <NovariButton type="primary" size="xl" {...right} />
      </View>
    </View>
  );
}

/**
 * `fill` gives both halves the same share of the row, however long their titles are.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  fill: { flex: 1 },
  row: { flexDirection: 'row', gap: spacing.xs },
}));
