/*
 * Offers the sorting and filters of the interests in a bottom sheet. The sheet hands the applied
 * view to FilterForm, which keeps a draft of it in state; each section gets the whole draft and
 * answers a press with a whole new one. Only Apply and Clear send a view out through `onApply`,
 * and the sheet closes after either. Drafts are replaced, not changed in place, so the applied
 * view stays as it was while the student tries things out.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useState } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { Sheet, SheetFoot, type SheetHandle } from '@/design/sheets/Sheet';
import { SheetButtons } from '@/design/sheets/SheetButtons';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { type InterestSort, type InterestView, initialView } from './interestView';
import { reactionLooks } from './reactionLooks';

/**
 * The label serves as the row's key, and `by` with `isDescending` decides which row is marked, so
 * both have to be unique in this list.
 */
const sorts: (InterestSort & { label: string })[] = [
  { label: 'Most Recent', by: 'date', isDescending: true },
  { label: 'Oldest', by: 'date', isDescending: false },
  { label: 'A-Z', by: 'title', isDescending: false },
  { label: 'Z-A', by: 'title', isDescending: true },
  { label: 'Category Name (A-Z)', by: 'category', isDescending: false },
];

const { brand, neutrals } = lightTheme.colors;

/** It opens with what is applied now: choices that were never applied are forgotten. */
export type InterestFilterHandle = SheetHandle<InterestView>;

type Props = { ref?: Ref<InterestFilterHandle>; domains: readonly string[]; onApply: (view: InterestView) => void };

export function MyInterestsFilterSheet({ ref, domains, onApply }: Props) {
  return (
    <Sheet<InterestView> ref={ref} accessibilityLabel="Filters" snapPoints={['90%']}>
      {(view, close) => (
        <FilterForm
          initial={view}
          domains={domains}
          onApply={(next) => {
            // The caller has the new view before the sheet starts to close.
            onApply(next);
            close();
          }}
        />
      )}
    </Sheet>
  );
}

/** Takes it out if it is there, else puts it at the end. */
const toggle = <Item,>(list: readonly Item[], item: Item): Item[] =>
  list.includes(item) ? list.filter((other) => other !== item) : [...list, item];

type FormProps = { initial: InterestView; domains: readonly string[]; onApply: (view: InterestView) => void };

function FilterForm({ initial, domains, onApply }: FormProps) {
  // `initial` is read only when the form mounts; a later change of the prop doesn't reach the
  // draft.
  const [view, setView] = useState(initial);
  // The buttons stand outside the scroll view and so stay in reach below a long list. Clear sends
  // `initialView` past the draft, which resets the sorting along with the filters and needs no
  // Apply after it.
  return (
    <>
      <BottomSheetScrollView showsVerticalScrollIndicator={false}>
        <View style={styles.sections}>
          <NovariText type="body" size="lg" weight="bold" role="heading" style={styles.heading}>
            Filters
          </NovariText>
          <MyInterestsSortSection view={view} onChange={setView} />
          <MyInterestsFilterByReaction view={view} onChange={setView} />
          <MyInterestsFilterByDomain domains={domains} view={view} onChange={setView} />
        </View>
      </BottomSheetScrollView>
      <SheetFoot>
        <SheetButtons
          left={{ title: 'Clear', onPress: () => onApply(initialView) }}
          right={{ title: 'Apply', onPress: () => onApply(view) }}
        />
      </SheetFoot>
    </>
  );
}

/**
 * `onChange` takes a complete view, so each section spreads the old one and replaces its own
 * field; leaving out the spread would lose the other sections' choices.
 */
type SectionProps = { view: InterestView; onChange: (view: InterestView) => void };

/**
 * The rest pattern strips the label, so only `by` and `isDescending` enter the view. It makes a
 * new object on each render, which is why the mark compares the two fields and not the objects. A
 * view without a sort marks none, and pressing the marked row again doesn't unset it.
 */
const MyInterestsSortSection = ({ view, onChange }: SectionProps) => (
  <MyInterestsFilterSection title="Sort By">
    {sorts.map(({ label, ...sort }) => (
      <MyInterestsFilterCheckBox
        key={label}
        type="radio"
        text={label}
        selected={sort.by === view.sort?.by && sort.isDescending === view.sort.isDescending}
        onPress={() => onChange({ ...view, sort })}
      />
    ))}
  </MyInterestsFilterSection>
);

/**
 * Several reactions can be on at once. With A and B chosen, pressing A leaves [B], and pressing it
 * again gives [B, A].
 */
const MyInterestsFilterByReaction = ({ view, onChange }: SectionProps) => (
  <MyInterestsFilterSection title="By Reaction">
    {reactionLooks.map(({ option, reaction, Icon, ink, background }) => (
      <MyInterestsFilterCheckBox
        key={option}
        type="checkbox"
        text={option}
        leading={
          <View style={[styles.tile, { backgroundColor: background }]}>
            <Icon width={16} height={16} color={ink} />
          </View>
        }
        selected={view.reactions.includes(reaction)}
        onPress={() => onChange({ ...view, reactions: toggle(view.reactions, reaction) })}
      />
    ))}
  </MyInterestsFilterSection>
);

/**
 * A box exists only for the domains passed in. One that is in the view but not in that list stays
 * chosen without a box, until Clear removes it.
 */
const MyInterestsFilterByDomain = ({ domains, view, onChange }: SectionProps & { domains: readonly string[] }) => (
  <MyInterestsFilterSection title="By Domain">
    {domains.map((domain) => (
      <MyInterestsFilterCheckBox
        key={domain}
        type="checkbox"
        text={domain}
        selected={view.domains.includes(domain)}
        onPress={() => onChange({ ...view, domains: toggle(view.domains, domain) })}
      />
    ))}
  </MyInterestsFilterSection>
);

/**
 * The group's label repeats the visible title, so a screen reader can tell which section a choice
 * belongs to.
 */
const MyInterestsFilterSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View role="group" aria-label={title} style={styles.section}>
    <NovariText type="body" size="md" weight="bold" color={neutrals[700]}>
      {title}
    </NovariText>
    {children}
  </View>
);

type CheckBoxProps = {
  type: 'radio' | 'checkbox';
  text: string;
  selected: boolean;
  onPress: () => void;
  leading?: ReactNode;
};

/**
 * Serves both kinds of row, which show an unselected state differently: a checkbox row fades as a
 * whole, its leading tile included, while a radio row only greys its text and turns bold when
 * chosen.
 */
function MyInterestsFilterCheckBox({ type, text, selected, onPress, leading }: CheckBoxProps) {
  const [On, Off] =
    type === 'radio'
      ? [IconIndex.RadioActive, IconIndex.RadioInactive]
      : [IconIndex.v2.CheckboxChecked, IconIndex.v2.CheckboxEmpty];
  // Capitalised because JSX takes a lower-case name for a built-in element.
  const Mark = selected ? On : Off;
  const isRadio = type === 'radio';
  return (
    <Pressable
      role={type}
      aria-checked={selected}
      aria-label={text}
      onPress={onPress}
      style={[styles.row, !isRadio && !selected && styles.faint]}
    >
      {leading}
      <NovariText
        type="body"
        size="md"
        weight={isRadio && selected ? 'bold' : 'regular'}
        color={isRadio && !selected ? neutrals[500] : brand.solidBlack}
        style={styles.label}
      >
        {text}
      </NovariText>
      <Mark width={24} height={24} color={selected ? brand.boldPurple : neutrals[400]} />
    </Pressable>
  );
}

/**
 * `label` takes the free width and so pushes the mark to the right edge, with or without a leading
 * tile.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  sections: { gap: spacing.md, paddingHorizontal: spacing.sm, paddingBottom: spacing.md },
  heading: { textAlign: 'center' },
  section: {
    gap: spacing.xs,
    paddingBottom: spacing.sm,
    borderBottomWidth: 1,
    borderBottomColor: colors.neutrals[200],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: 40 },
  faint: { opacity: 0.5 },
  label: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  tile: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: radius.md },
}));
