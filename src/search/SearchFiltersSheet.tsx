/*
 * Lets a student edit the search filters in a bottom sheet whose height follows its content. The
 * filters passed on opening become the form's initial values, and the controls then change only
 * that draft. The form ends with a set to submit or with nothing, and the sheet closes either way.
 * Meanwhile the form measures its three parts and reports their sum, from which the sheet computes
 * its snap point.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useRef, useState } from 'react';
import { type LayoutChangeEvent, Pressable, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { SheetButtons } from '@/design/sheets/SheetButtons';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { SearchFilters } from '@/inputs/search/SearchSchemas';
import {
  type FilterForm,
  SearchProximity,
  SearchPublicPrivate,
  SearchSelectivity,
  SearchSetting,
  SearchSizePicker,
  SearchStatesMap,
} from './searchFilterControls';

/** The sheet's grip above its content. */
const HANDLE = 24;

/** It opens with the filters in force, if any: what was changed before a "Close" is forgotten. */
export type SearchFiltersSheetHandle = SheetHandle<SearchFilters | undefined>;

/**
 * `onSubmit` gets the whole draft from "Apply filters" and an empty object from "Clear All";
 * "Close" doesn't call it.
 */
type Props = { ref?: Ref<SearchFiltersSheetHandle>; onSubmit: (chosen: SearchFilters) => void };

export function SearchFiltersSheet({ ref, onSubmit }: Props) {
  const { height } = useWindowDimensions();
  // Starts at the window's height, so the sheet takes the 90% limit until the content has been
  // measured.
  const [contentHeight, setContentHeight] = useState(height);
  // In a window 800 high, content of 500 gives a snap point of 524, and content of 900 is held at
  // 720, where the sections scroll.
  return (
    <Sheet<SearchFilters | undefined>
      ref={ref}
      accessibilityLabel="Filters"
      snapPoints={[Math.min(contentHeight + HANDLE, 0.9 * height)]}
    >
      {(filters = {}, close) => (
        <FiltersForm
          initial={filters}
          onEnd={(chosen) => {
            // An empty object is truthy, so "Clear All" does submit; only the `undefined` of
            // "Close" is skipped.
            if (chosen) onSubmit(chosen);
            close();
          }}
          onHeight={setContentHeight}
        />
      )}
    </Sheet>
  );
}

type FormProps = {
  initial: SearchFilters;
  /**
   * With an argument it submits and closes, without one it just closes.
   */
  onEnd: (chosen?: SearchFilters) => void;
  /** How high it is when nothing has to scroll. */
  onHeight: (height: number) => void;
};

function FiltersForm({ initial, onEnd, onHeight }: FormProps) {
  // A ref, because single measurements need no render here; only the complete sum is passed on.
  const heights = useRef({ header: 0, sections: 0, footer: 0 });
  // Returns the props that tie a view's layout event to its entry in `heights`.
  const measure = (part: keyof typeof heights.current) => ({
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      heights.current[part] = nativeEvent.layout.height;
      const { header, sections, footer } = heights.current;
      // The layout events arrive one by one, and 0 means not measured yet. Only when all three are
      // known, say 50, 600 and 90, is 740 reported; a partial sum would make the sheet too low for
      // a moment.
      if (header && sections && footer) onHeight(header + sections + footer);
    },
  });

  // `initial` counts only at the first render of a mounted form; a later value wouldn't replace
  // the draft.
  const [chosen, setChosen] = useState<SearchFilters>(initial);
  const { bottom } = useSafeAreaInsets();
  // Each control passes just the fields it changes. Merging them into the latest state, not the
  // rendered one, keeps both of two changes made before the next render.
  const form: FilterForm = { chosen, change: (changes) => setChosen((old) => ({ ...old, ...changes })) };

  // The sections are measured on the view inside the scroll view, which gives their full height
  // and not just the visible part. Header and footer stand outside it and so stay in place while
  // the sections scroll.
  return (
    <View style={styles.form}>
      <View style={styles.header} {...measure('header')}>
        <NovariText type="body" size="lg" weight="bold" role="heading" color={lightTheme.colors.brand.solidBlack}>
          Filters
        </NovariText>
        <Pressable role="button" hitSlop={12} onPress={() => onEnd({})}>
          <NovariText type="body" size="sm" weight="medium" color={lightTheme.colors.brand.boldPurple}>
            Clear All
          </NovariText>
        </Pressable>
      </View>
      <BottomSheetScrollView showsVerticalScrollIndicator={false}>
        <View style={styles.sections} {...measure('sections')}>
          <Section title="Size">
            <SearchSizePicker {...form} />
          </Section>
          <Section title="Proximity">
            <SearchProximity {...form} />
          </Section>
          <SearchStatesMap {...form} />
          <Section title="Selectivity">
            <SearchSelectivity {...form} />
          </Section>
          <Section title="Setting">
            <SearchSetting {...form} />
          </Section>
          <Section title="Public/Private">
            <SearchPublicPrivate {...form} />
          </Section>
        </View>
      </BottomSheetScrollView>
      <View style={styles.footer(bottom)} {...measure('footer')}>
        <SheetButtons
          left={{ size: 'lg', title: 'Close', onPress: () => onEnd() }}
          right={{ size: 'lg', title: 'Apply filters', onPress: () => onEnd(chosen) }}
        />
      </View>
    </View>
  );
}

/**
 * The title is also the group's accessible name, so a screen reader can tell which filter the
 * controls belong to.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View role="group" aria-label={title} style={styles.section}>
    <NovariText type="body" size="md" weight="medium">
      {title}
    </NovariText>
    {children}
  </View>
);

const styles = StyleSheet.create(({ spacing }) => ({
  form: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.sm,
    paddingBottom: spacing.sm,
  },
  sections: { gap: spacing.md, paddingHorizontal: spacing.sm, paddingBottom: spacing.md },
  section: { gap: spacing.xs },
  // A function, because the inset is known only at render time. The larger of inset and spacing is
  // used, not their sum, so the buttons clear the screen's edge without a double gap.
  footer: (bottomInset: number) => ({
    paddingHorizontal: spacing.sm,
    paddingTop: spacing.xs,
    paddingBottom: Math.max(bottomInset, spacing.sm),
  }),
}));
