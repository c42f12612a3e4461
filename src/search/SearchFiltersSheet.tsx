import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type LayoutChangeEvent, Pressable, ScrollView, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { SheetButtons } from '@/design/sheets/SheetButtons';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { PickRegionStatePicker, type PickRegionStatePickerHandle } from '@/inputs/regions/PickRegionStatePicker';
import { DEFAULT_MAP_OPTIONS, type StateMapOption } from '@/inputs/regions/StateMapOption';
import { UsaStateMap } from '@/inputs/regions/UsaStateMap';
import type { SearchFilters } from '@/inputs/search/SearchSchemas';
import { searchFilterOptions } from './searchFilterOptions';

const { SIZE_OPTIONS, SELECTIVITY_OPTIONS, CAMPUS_SETTING_OPTIONS, CONTROL_OPTIONS, PROXIMITY_OPTIONS } =
  searchFilterOptions;

/** The sheet's grip above its content. */
const HANDLE = 24;

export type SearchFiltersSheetHandle = {
  /** Opens with the filters in force: what was changed before a "Close" is forgotten. */
  present: (filters: SearchFilters | undefined) => void;
};

type Props = { ref?: Ref<SearchFiltersSheetHandle>; onSubmit: (chosen: SearchFilters) => void };

export function SearchFiltersSheet({ ref, onSubmit }: Props) {
  const sheet = useRef<SheetHandle<SearchFilters>>(null);
  const { height } = useWindowDimensions();
  const [contentHeight, setContentHeight] = useState(height);
  useImperativeHandle(ref, () => ({ present: (filters = {}) => sheet.current?.present(filters) }));
  const end = (chosen?: SearchFilters) => {
    if (chosen) onSubmit(chosen);
    sheet.current?.close();
  };
  return (
    <Sheet<SearchFilters>
      ref={sheet}
      accessibilityLabel="Filters"
      snapPoints={[Math.min(contentHeight + HANDLE, 0.9 * height)]}
    >
      {(filters) => <FiltersForm initial={filters} onEnd={end} onHeight={setContentHeight} />}
    </Sheet>
  );
}

type FormProps = {
  initial: SearchFilters;
  onEnd: (chosen?: SearchFilters) => void;
  /** How high it is when nothing has to scroll. */
  onHeight: (height: number) => void;
};

function FiltersForm({ initial, onEnd, onHeight }: FormProps) {
  const heights = useRef({ header: 0, sections: 0, footer: 0 });
  const measure = (part: keyof typeof heights.current) => ({
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      heights.current[part] = nativeEvent.layout.height;
      const { header, sections, footer } = heights.current;
      if (header && sections && footer) onHeight(header + sections + footer);
    },
  });

  const [chosen, setChosen] = useState<SearchFilters>(initial);
  const { bottom } = useSafeAreaInsets();
  const change = (changes: SearchFilters) => setChosen((old) => ({ ...old, ...changes }));
  const { campus_setting: settings = [], college_size: size, selectivity, control, proximity = false } = chosen;
  /** A second press takes the choice back. */
  const toggle = <Value,>(current: Value | undefined, value: Value) => (current === value ? undefined : value);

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
            <Choices
              options={SIZE_OPTIONS}
              isChosen={(value) => value.join() === size?.join()}
              onPress={(value) => change({ college_size: value.join() === size?.join() ? undefined : value })}
            />
          </Section>
          <Section title="Proximity">
            <Choices
              options={PROXIMITY_OPTIONS}
              isChosen={(value) => value === proximity}
              // close to home and a list of states don't go together
              onPress={(value) => change(value ? { proximity: true, states: undefined } : { proximity: false })}
            />
          </Section>
          <StatesMap
            disabled={proximity}
            states={chosen.states ?? []}
            onChange={(states) => change({ states: states.length > 0 ? states : undefined })}
          />
          <Section title="Selectivity">
            <Choices
              options={SELECTIVITY_OPTIONS}
              isChosen={(value) => value === selectivity}
              onPress={(value) => change({ selectivity: toggle(selectivity, value) })}
            />
          </Section>
          <Section title="Setting">
            <Choices
              options={CAMPUS_SETTING_OPTIONS}
              isChosen={(value) => settings.includes(value)}
              onPress={(value) => {
                const others = settings.filter((setting) => setting !== value);
                const next = others.length < settings.length ? others : [...settings, value];
                change({ campus_setting: next.length > 0 ? next : undefined });
              }}
            />
          </Section>
          <Section title="Public/Private">
            <Choices
              options={CONTROL_OPTIONS}
              isChosen={(value) => value === control}
              onPress={(value) => change({ control: toggle(control, value) })}
            />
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

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View role="group" aria-label={title} style={styles.section}>
    <NovariText type="body" size="md" weight="medium">
      {title}
    </NovariText>
    {children}
  </View>
);

type ChoicesProps<Value> = {
  options: readonly { value: Value; label: string }[];
  isChosen: (value: Value) => boolean;
  onPress: (value: Value) => void;
};

function Choices<Value>({ options, isChosen, onPress }: ChoicesProps<Value>) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.choices}>
      {options.map(({ value, label }) => (
        <BadgeV2
          key={label}
          size="md"
          color={isChosen(value) ? 'purple' : 'gray'}
          label={label}
          isChecked={isChosen(value)}
          onPress={() => onPress(value)}
        />
      ))}
    </ScrollView>
  );
}

type StatesMapProps = { states: readonly string[]; onChange: (states: string[]) => void; disabled: boolean };

function StatesMap({ states, onChange, disabled }: StatesMapProps) {
  const picker = useRef<PickRegionStatePickerHandle>(null);
  const rows = DEFAULT_MAP_OPTIONS.map((option) => ({ ...option, selected: states.includes(option.name) }));
  const report = (next: readonly StateMapOption[]) => {
    // the keyboard still finds the faded map
    if (disabled) return;
    const chosen = next.filter(({ selected }) => selected).map(({ name }) => name);
    // in the map's own order, whatever was pressed first
    onChange(rows.map(({ name }) => name).filter((name) => chosen.includes(name)));
  };
  return (
    <Animated.View
      aria-hidden={disabled}
      style={[
        cssTransition('opacity', { opacity: disabled ? 0.2 : 1 }, { duration: 300 }),
        { pointerEvents: disabled ? 'none' : 'auto' },
      ]}
    >
      <UsaStateMap states={rows} setStates={report} onPress={({ region }) => picker.current?.openRegion(region)} />
      <PickRegionStatePicker ref={picker} states={rows} onChange={report} />
    </Animated.View>
  );
}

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
  choices: { gap: spacing.xs },
  footer: (bottomInset: number) => ({
    paddingHorizontal: spacing.sm,
    paddingTop: spacing.xs,
    paddingBottom: Math.max(bottomInset, spacing.sm),
  }),
}));
