/*
 * Draws the controls above the saved list: a row of chips that choose the kind of entry, and the
 * badge that opens sorting. The chips hold no state of their own. They read the choice from the
 * table's view and write it back with `changeView`, so the table remains the one source of what is
 * selected.
 */
import { Pressable, ScrollView, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { EntityTypeFilter } from './savedList';
import type { SavedTable } from './useData';

const { brand, neutrals } = lightTheme.colors;
/**
 * Typed by the filter, so a new kind of entry needs a label here before it compiles.
 */
const labels: Record<EntityTypeFilter, string> = { __all__: 'All', school: 'Schools', institution: 'Others' };

/** One chip for each kind of entry on the list. */
export function Filters({ table }: { table: SavedTable }) {
  // "All" comes first, followed by the kinds the table reports. Since exactly one value is
  // compared with each chip, the row acts as a radio group, not as independent switches.
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      <View role="radiogroup" aria-label="Show" style={styles.group}>
        {(['__all__', ...table.entityTypes] as const).map((entityType) => (
          <Filter
            key={entityType}
            item={labels[entityType]}
            selected={table.view.entityType === entityType}
            onPress={() => table.changeView({ entityType })}
          />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * Ground and ink change over the same 250 ms; with different durations the text could be hard to
 * read halfway through.
 */
function Filter({ item, selected, onPress }: { item: string; selected: boolean; onPress: () => void }) {
  const background = { backgroundColor: selected ? brand.boldPurple : brand.lightBlue };
  const ink = { color: selected ? brand.white : neutrals[500] };
  return (
    <Pressable role="radio" aria-checked={selected} hitSlop={6} onPress={onPress}>
      <Animated.View style={[chip, cssTransition('backgroundColor', background, { duration: 250 })]}>
        <NovariAnimatedText
          type="body"
          size="sm"
          weight="medium"
          style={cssTransition('color', ink, { duration: 250 })}
        >
          {item}
        </NovariAnimatedText>
      </Animated.View>
    </Pressable>
  );
}

/**
 * Only reports the press; what opens is up to the parent.
 */
export function Sort({ onSortPress }: { onSortPress: () => void }) {
  return (
    <BadgeV2
      size="lg"
      color="gray"
      label="Sort and Filter"
      IconLeading={IconIndex.SortUp}
      textStyle={{ fontSize: 12, color: neutrals[500] }}
      onPress={onSortPress}
    />
  );
}

const { spacing, radius } = lightTheme;
// all three beside "Sort and Filter" on a phone 360 points wide
const chip = { paddingHorizontal: 1.5 * spacing.xs, paddingVertical: spacing.xs, borderRadius: radius.full } as const;
/**
 * `flexGrow: 0` undoes the default growth of a ScrollView, so the strip takes no more than its
 * chips need. It may still shrink beside the sort badge, and then the chips scroll.
 */
const styles = StyleSheet.create((theme) => ({
  strip: { flexGrow: 0, flexShrink: 1 },
  chips: { paddingHorizontal: theme.spacing.sm },
  group: { flexDirection: 'row', gap: theme.spacing.xs },
}));
