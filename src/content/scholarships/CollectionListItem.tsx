/*
 * Draws one collection as a pressable row with an optional icon, its name and an arrow. It is
 * memoized, so scrolling and new pages redraw a row only when its collection or its press handler
 * changes.
 */
import { memo } from 'react';
import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { EntityCollection } from '@/core/cms/EntityCollection';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

/**
 * Pass an onPress that stays the same between renders; a new inline function each time would undo
 * the memo.
 */
type Props = { collection: EntityCollection; onPress: (collection: EntityCollection) => void };

/** One element for all rows: a row that shows another collection while the list scrolls doesn't draw it anew. */
const arrow = <IconIndex.v2.ArrowRight width={24} height={24} color={lightTheme.colors.neutrals[400]} />;

/** A collection in the list of all. */
export const CollectionListItem = memo(function CollectionListItem({ collection, onPress }: Props) {
  const { name, icon } = collection.attributes;
  // Undefined when the collection has no icon; the name then starts at the row's left edge.
  const picture = icon?.data?.attributes.url;
  return (
    <Pressable
      role="button"
      onPress={() => onPress(collection)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {picture && <NovariImageCloudinary uri={picture} contentFit="contain" style={styles.picture} />}
      <NovariText type="body" size="md" weight="medium" style={styles.name}>
        {name}
      </NovariText>
      {arrow}
    </Pressable>
  );
});

/**
 * The name takes the free width and so keeps the arrow at the right edge. The least height exceeds
 * the picture's 32, so rows with and without one line up.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.xxs },
  pressed: { opacity: 0.6 },
  picture: { width: 32, height: 32 },
  name: { flex: 1 },
}));
