/*
 * Edits how the saved list is sorted and which application stages it shows. The content copies
 * both settings from the table's view into drafts, and the options change these drafts. Save
 * writes them to the table in one call, while Clear All skips them and resets the table itself;
 * each then closes the sheet. Both groups of options are built from the same Section and Option,
 * as radio buttons for the one sorting and as checkboxes for the stages.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { type Icon, IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { Sheet, SheetFoot, type SheetHandle } from '@/design/sheets/Sheet';
import { SheetButtons } from '@/design/sheets/SheetButtons';
import { Collapsible } from '@/design/surfaces/Collapsible';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { type SavedListView, sortOptions, stageOptions } from './savedList';
import type { SavedTable } from './useData';

const { black, brand, neutrals } = lightTheme.colors;

/** Nothing changes before "Save" or "Clear All". */
export function SortAndFilterBottomSheet({ ref, table }: { ref?: Ref<SheetHandle>; table: SavedTable }) {
  return <Sheet ref={ref}>{(_data, close) => <SortAndFilterModalContent table={table} onClose={close} />}</Sheet>;
}

function SortAndFilterModalContent({ table, onClose }: { table: SavedTable; onClose: () => void }) {
  // Read from the view once, on mounting; a later change of the view does not reach an open sheet.
  // The drafts may differ from the list behind until Save.
  const [sorting, setSorting] = useState(table.view.sorting);
  const [stages, setStages] = useState(table.view.stages);

  return (
    <View style={styles.content}>
      <NovariText type="body" size="lg" weight="bold" role="heading">
        Filters
      </NovariText>
      <SortBy sorting={sorting} setSorting={setSorting} />
      <View style={styles.divider} />
      <FilterByApplicationStatus applicationStatuses={stages} setApplicationStatuses={setStages} />
      <SheetFoot>
        <SheetButtons
          left={{
            title: 'Clear All',
            // Works on the table and not on the drafts, so it takes effect without Save. The
            // drafts keep their old values, which does no harm as the sheet closes right after.
            onPress: () => {
              table.reset();
              onClose();
            },
          }}
          right={{
            title: 'Save',
            onPress: () => {
              // Both settings travel together, so the list is not first sorted and then filtered
              // in separate steps. The chosen entityType is set elsewhere and is not among the
              // values sent.
              table.changeView({ sorting, stages });
              onClose();
            },
          }}
        />
      </SheetFoot>
    </View>
  );
}

type SortByProps = {
  sorting: SavedListView['sorting'];
  setSorting: (sorting: SavedListView['sorting']) => void;
  initialExpanded?: boolean;
};

/**
 * The sheet passes no initialExpanded. The undefined handed on from here makes Section fall back
 * to its default, so the group starts open; the same holds for the stages below.
 */
function SortBy({ sorting, setSorting, initialExpanded }: SortByProps) {
  return (
    <Section title="Sort By" initialExpanded={initialExpanded}>
      {sortOptions.map(({ id, label }) => {
        // One value is chosen at a time. Pressing the chosen option sets the same value again, so
        // a sorting cannot be switched off here.
        const isChosen = id === sorting;
        return (
          <Option
            key={id}
            role="radio"
            label={label}
            isChosen={isChosen}
            Mark={isChosen ? IconIndex.RadioActive : IconIndex.RadioInactive}
            onPress={() => setSorting(id)}
          />
        );
      })}
    </Section>
  );
}

type FilterProps = {
  applicationStatuses: SavedListView['stages'];
  setApplicationStatuses: (stages: SavedListView['stages']) => void;
  initialExpanded?: boolean;
};

function FilterByApplicationStatus({ applicationStatuses, setApplicationStatuses, initialExpanded }: FilterProps) {
  return (
    <Section title="Filter By Application Status" initialExpanded={initialExpanded}>
      {stageOptions.map(({ label, stage }) => {
        // The array names the stages to show, not those to hide. A press on a chosen stage makes a
        // copy without it, otherwise a copy with it at the end; the old array is never changed in
        // place, as React would then miss the change and the table's own view would be altered
        // before Save.
        const isChosen = applicationStatuses.includes(stage);
        return (
          <Option
            key={label}
            role="checkbox"
            label={label}
            isChosen={isChosen}
            Mark={isChosen ? IconIndex.v2.CheckboxChecked : IconIndex.v2.CheckboxEmpty}
            onPress={() =>
              setApplicationStatuses(
                isChosen ? applicationStatuses.filter((other) => other !== stage) : [...applicationStatuses, stage],
              )
            }
          />
        );
      })}
    </Section>
  );
}

function Section({ title, initialExpanded = true, children }: SectionProps) {
  // The prop counts for the first render alone; after that the header's presses decide. Folding a
  // section loses no choice, because the drafts live further up, in the sheet's content.
  const [isExpanded, setIsExpanded] = useState(initialExpanded);
  // The arrow points down while closed and is turned by half a circle when open. Both ends are
  // given in degrees, so the transition has two angles to run between.
  const turn = { transform: [{ rotate: isExpanded ? '180deg' : '0deg' }] };
  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.sectionHeader}
      >
        <NovariText type="body" size="md" weight="bold">
          {title}
        </NovariText>
        <Animated.View style={cssTransition('transform', turn, { duration: 300 })}>
          <IconIndex.ArrowDown color={neutrals[500]} />
        </Animated.View>
      </Pressable>
      <Collapsible isOpen={isExpanded}>{children}</Collapsible>
    </View>
  );
}
type SectionProps = { title: string; initialExpanded?: boolean; children: ReactNode };

type OptionProps = { role: 'radio' | 'checkbox'; label: string; isChosen: boolean; Mark: Icon; onPress: () => void };

/**
 * Draws one choice and keeps no state. The role decides what a screen reader announces and goes
 * with the Mark that the caller picks.
 */
function Option({ role, label, isChosen, Mark, onPress }: OptionProps) {
  // Bold is kept for the one chosen radio. Several checkboxes can be ticked at once, and there the
  // mark and the darker text have to do.
  const isBold = role === 'radio' && isChosen;
  const ink = { color: isChosen ? black : neutrals[500] };
  return (
    <Pressable role={role} aria-checked={isChosen} onPress={onPress} style={styles.option}>
      <NovariAnimatedText
        type="body"
        size="md"
        weight={isBold ? 'bold' : 'regular'}
        style={[shrink, cssTransition('color', ink, { duration: 300 })]}
      >
        {label}
      </NovariAnimatedText>
      <Mark width={22} height={22} color={isChosen ? brand.boldPurple : neutrals[400]} />
    </Pressable>
  );
}

/**
 * Lets a long label wrap within the row, where it would otherwise push the mark out at the side.
 */
const shrink = { flexShrink: 1 };
const styles = StyleSheet.create(({ colors, spacing }) => ({
  content: { gap: spacing.sm, paddingHorizontal: spacing.sm },
  divider: { height: 1, backgroundColor: colors.brand.lightBlue },
  sectionHeader: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 40,
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
    minHeight: 40,
  },
}));
