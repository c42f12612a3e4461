/*
 * Opens an overlay that lists the school's sections: the pinned ones fixed at the top, the others
 * in a list that can be dragged. A shared store says whether it is open. A tap passes the
 * section's index to the parent and closes the overlay, while a drag changes local state alone
 * until saving writes the whole order to the settings. Closing unmounts the overlay, and an
 * unsaved order goes with it.
 */
import { BlurView } from 'expo-blur';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { useSettingsStore } from '@/core/storage/useSettingsStore';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { Dialog } from '@/design/surfaces/Dialog';
import { useCloseWithPage } from '@/design/surfaces/useCloseWithPage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useBackPress } from '@/platform/useBackPress';
import { SECTION_CONFIG_MAP, type SectionId } from '@/school/profile/SECTION_REGISTRY';
import { PINNED_SECTION_COUNT } from '../cardSections';
import { useSchoolDetailsStore } from '../toolbar/useSchoolDetailsStore';
import { useSchoolDetailsSections } from '../useSchoolDetailsSections';
import { GoButton } from './GoButton';
import { SortableList } from './SortableList';
import { SortItem } from './SortItem';

type Props = {
  /** Gets the section's place among the visible ones. */
  onJumpToSection?: (index: number) => void;
};

/**
 * An id without a config entry is shown as it is, so its row still has a text and a label.
 */
const getName = (id: string) => SECTION_CONFIG_MAP.get(id)?.displayName ?? id;

/** All of the school's sections on one page: to jump to one, or to put them into an order for every school. */
export function SchoolDetailsSorting(props: Props) {
  // Selects the comparison and not the modal's name, so a change from null to 'notes' doesn't
  // render this component again.
  const isOpen = useSchoolDetailsStore((state) => state.openedModal === 'sorting');
  const closeModal = useSchoolDetailsStore((state) => state.closeModal);
  // The store lives outside this component. If it were left at 'sorting', the overlay would be
  // open at once on the next mount.
  useCloseWithPage(closeModal);
  return isOpen && <SortingOverlay {...props} onClose={closeModal} />;
}

/** Built anew each time it opens, so what was dragged is forgotten however it closes. */
function SortingOverlay({ onJumpToSection, onClose }: Props & { onClose: () => void }) {
  const insets = useSafeAreaInsets();
  const { sections } = useSchoolDetailsSections();
  const setSectionOrder = useSettingsStore((state) => state.setSectionOrder);
  // Splits the list at one fixed place. If the count were 2, the sections A, B, C, D would give A,
  // B as pinned and C, D as movable.
  const pinned = sections.slice(0, PINNED_SECTION_COUNT);
  // Holds the movable ids alone, in their new order. Undefined means that no drag has ended yet.
  const [dragged, setDragged] = useState<string[]>();
  // Tells that a drag was reported, not that the order differs: a row dragged away and then back
  // still leaves the save button enabled.
  const isChanged = dragged !== undefined;
  // until something is dragged, sections that come late join the list
  const movable = dragged ?? sections.slice(PINNED_SECTION_COUNT);
  // Both the scroll view and the sortable list get this ref, which lets the list scroll the whole
  // page while a row is held.
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  useBackPress(true, onClose);

  // The index is looked up in sections, not in the dragged order, because the cards still follow
  // the former. With A, B, C, D and D dragged before C, a tap on D gives 3. The cast is there
  // because the list handles plain strings.
  const jumpTo = (id: string) => {
    onJumpToSection?.(sections.indexOf(id as SectionId));
    onClose();
  };
  // The dragged list lacks the pinned ids, so they are put back in front. With A, B pinned and the
  // others dragged to D, C, the stored order is A, B, D, C.
  const save = () => {
    setSectionOrder([...pinned, ...movable]);
    onClose();
  };

  const edge = lightTheme.spacing.md;
  // Blur and shade come first, so they lie beneath the page. At the top the edge is added to the
  // inset, but at the bottom the larger one wins: with an edge of 16, an inset of 34 gives 34, and
  // an inset of 0 gives 16. The buttons stand outside the scroll view and stay in reach however
  // long the list is.
  return (
    <Dialog aria-label="Sections" style={styles.layer}>
      <View style={styles.blur}>
        <BlurView intensity={40} tint="dark" style={StyleSheet.absoluteFill} />
        <View style={styles.shade} />
      </View>
      <View style={[styles.page, { paddingTop: insets.top + edge, paddingBottom: Math.max(insets.bottom, edge) }]}>
        <Animated.ScrollView
          ref={scrollView}
          showsVerticalScrollIndicator={false}
          style={scroll}
          contentContainerStyle={scrollContent}
        >
          <NovariText type="body" size="md" weight="regular" style={styles.hint}>
            {'Tap a section to jump to it\nor drag to reorder'}
          </NovariText>
          <View style={styles.pinned}>
            {pinned.map((id) => (
              <View key={id} style={styles.pinnedRow}>
                <Pressable role="button" aria-label={getName(id)} onPress={() => jumpTo(id)} style={styles.pinnedName}>
                  <IconIndex.v2.Lock width={18} height={18} color={lightTheme.colors.neutrals[400]} />
                  <NovariText type="body" size="md" weight="regular" style={styles.pinnedTitle}>
                    {getName(id)}
                  </NovariText>
                </Pressable>
                <GoButton section={getName(id)} onPress={() => jumpTo(id)} />
              </View>
            ))}
          </View>
          <SortableList
            data={movable}
            renderItem={(id) => <SortItem title={getName(id)} onPress={() => jumpTo(id)} />}
            onDragEnd={setDragged}
            scrollableRef={scrollView}
          />
        </Animated.ScrollView>
        <View style={styles.actions}>
          <NovariButton
            type="primary"
            size="lg"
            title="Save Changes"
            disabled={!isChanged}
            containerStyle={isChanged ? styles.save : styles.unchanged}
            textStyle={styles.white}
            onPress={save}
          />
          <NovariButton
            type="secondary"
            size="lg"
            color="transparent"
            title="Cancel"
            textStyle={styles.white}
            onPress={onClose}
          />
        </View>
      </View>
    </Dialog>
  );
}

const scroll = { flex: 1 } as const;
/** Within the scroll view, so that a dragged row can step out to the side. */
const sides = 1.5 * lightTheme.spacing.xs;
/**
 * The buttons below use the same side padding, so they line up with the rows.
 */
const scrollContent = { paddingHorizontal: sides } as const;

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000 },
  blur: { ...StyleSheet.absoluteFill },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  page: { flex: 1 },
  hint: { color: colors.brand.white, textAlign: 'center' },
  pinned: { marginTop: spacing.lg, marginBottom: spacing.md, gap: spacing.xs },
  pinnedRow: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: spacing.sm,
    borderRadius: radius.mdlg,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  pinnedName: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingLeft: spacing.sm,
  },
  pinnedTitle: { color: colors.neutrals[600] },
  actions: { gap: spacing.xxs, paddingTop: 10, paddingHorizontal: sides },
  save: { backgroundColor: colors.brand.boldPurple },
  unchanged: { backgroundColor: colors.neutrals[600] },
  white: { color: colors.brand.white },
}));
