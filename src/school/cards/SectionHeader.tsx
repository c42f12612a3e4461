/*
 * Lays out a card's title and, when a handler is passed, its expand button in one row. Without
 * `onExpandPress` the title stands alone.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { CardTitle } from './CardTitle';
import { ExpandButton } from './ExpandButton';

/**
 * Shared with `AnimatedSectionHeader`, so that a card can use either header.
 */
export type SectionHeaderProps = { title: string; isExpanded: boolean; onExpandPress?: () => void };

/** A card's title with the button that opens the card. */
export function SectionHeader({ title, isExpanded, onExpandPress }: SectionHeaderProps) {
  return (
    <View style={styles.header}>
      <CardTitle style={styles.title}>{title}</CardTitle>
      {onExpandPress && <ExpandButton title={title} isExpanded={isExpanded} onPress={onExpandPress} />}
    </View>
  );
}

/**
 * `flexShrink` makes a long title give way instead of pushing the button out.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spacing.xxs,
  },
  title: { flexShrink: 1, marginHorizontal: spacing.xs },
}));
