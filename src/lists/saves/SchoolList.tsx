/*
 * Chooses between three faces for the saved list: placeholders while loading, an empty state
 * without rows, and otherwise an animated list of cards. The card actions are passed through
 * untouched to each card. Placeholders and real cards share the same gap and side padding, so that
 * little moves when the cards arrive.
 */
import { ScrollView, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { BACKPACK_HANDLE_HEIGHT } from '@/backpack/backpackConstants';
import { useSlide } from '@/design/motion/useSlide';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { type CardActions, InstitutionCard } from './InstitutionCard';
import { SchoolListEmptyState } from './SchoolListEmptyState';
import type { SavedEntry } from './savedList';

type Props = CardActions & { rows: SavedEntry[]; isLoading: boolean };

/**
 * Heights in drawing order; what does not fit is clipped by the container's hidden overflow.
 */
const PLACEHOLDERS = [125, 95, 125, 125, 95];
const GAP = 1.2 * lightTheme.spacing.xs;

export function SchoolList({ rows, isLoading, ...actions }: Props) {
  // Has to stand above the early returns: React needs the same hooks in the same order on every
  // render, also when loading ends.
  const itemLayoutAnimation = useSlide(rows);
  // Comes before the test for no rows, or a list still being read could show up as empty.
  if (isLoading) {
    return (
      <View role="progressbar" aria-label="Loading" style={styles.placeholders}>
        {PLACEHOLDERS.map((height, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never change
          <Skeleton key={index} width="100%" height={height} radius={lightTheme.radius.xl} />
        ))}
      </View>
    );
  }
  if (rows.length === 0) {
    return (
      <ScrollView contentContainerStyle={styles.empty}>
        <SchoolListEmptyState />
      </ScrollView>
    );
  }
  // Six cards are drawn in the first pass, then one per batch with 16 ms between batches, which
  // leaves room for touches and animation. A windowSize of 3 keeps about one screen of cards above
  // and one below the visible one; further cards are unmounted.
  return (
    <Animated.FlatList
      data={rows}
      keyExtractor={getId}
      renderItem={({ item }) => <InstitutionCard item={item} {...actions} />}
      itemLayoutAnimation={itemLayoutAnimation}
      ItemSeparatorComponent={Gap}
      initialNumToRender={6}
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={16}
      windowSize={3}
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={list}
      contentContainerStyle={listContent}
    />
  );
}

/**
 * Entries of different types share one list, so their ids must differ across types as well, or
 * React would mix up their cards.
 */
const getId = ({ entityId }: SavedEntry) => entityId;
const Gap = () => <View style={{ height: GAP }} />;

const { spacing } = lightTheme;
const list = plainStyle({ flex: 1 });
/**
 * The space at the end is as high as the backpack's handle, so the last card can be scrolled clear
 * of it.
 */
const listContent = plainStyle({ paddingHorizontal: spacing.sm, paddingBottom: BACKPACK_HANDLE_HEIGHT });

const styles = StyleSheet.create((theme) => ({
  placeholders: { flex: 1, gap: GAP, overflow: 'hidden', paddingHorizontal: theme.spacing.sm },
  empty: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: theme.spacing.sm,
    paddingBottom: BACKPACK_HANDLE_HEIGHT,
  },
}));
