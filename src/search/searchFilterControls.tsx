/*
 * Holds the controls of the filters' sheet: rows of badges to choose from, and a map of states
 * with a picker for regions. None of them keeps the choice itself. Each reads its part from chosen
 * and reports a partial change, in which undefined clears a filter. Proximity and states are tied
 * together: choosing one's home clears the states and puts the map to rest.
 */
import { useRef } from 'react';
import { ScrollView } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { PickRegionStatePicker, type PickRegionStatePickerHandle } from '@/inputs/regions/PickRegionStatePicker';
import { DEFAULT_MAP_OPTIONS, type StateMapOption } from '@/inputs/regions/StateMapOption';
import { UsaStateMap } from '@/inputs/regions/UsaStateMap';
import type { SearchFilters } from '@/inputs/search/SearchSchemas';
import { searchFilterOptions } from './searchFilterOptions';

const { SIZE_OPTIONS, SELECTIVITY_OPTIONS, CAMPUS_SETTING_OPTIONS, CONTROL_OPTIONS, PROXIMITY_OPTIONS } =
  searchFilterOptions;

/** What the filters' sheet holds until it is sent. Each control shows and changes its own part. */
export type FilterForm = { chosen: SearchFilters; change: (changes: SearchFilters) => void };

/** A second press takes the choice back. */
const toggle = <Value,>(current: Value | undefined, value: Value) => (current === value ? undefined : value);

export function SearchSizePicker({ chosen: { college_size: size }, change }: FilterForm) {
  // Ranges are arrays, and === would compare their identity and not their numbers. Joined, [1000,
  // 2499] becomes "1000,2499" on both sides. With no size chosen the right side is undefined,
  // which equals no string.
  const isChosen = (value: [number, number]) => value.join() === size?.join();
  return (
    <Choices
      options={SIZE_OPTIONS}
      isChosen={isChosen}
      onPress={(value) => change({ college_size: isChosen(value) ? undefined : value })}
    />
  );
}

/**
 * A form that says nothing of proximity reads as false, so "Pick on map" is marked from the start.
 * Pressing a marked badge doesn't clear it, unlike in the other rows: one of the two is always
 * chosen.
 */
export const SearchProximity = ({ chosen: { proximity = false }, change }: FilterForm) => (
  <Choices
    options={PROXIMITY_OPTIONS}
    isChosen={(value) => value === proximity}
    // close to home and a list of states don't go together
    onPress={(value) => change(value ? { proximity: true, states: undefined } : { proximity: false })}
  />
);

export const SearchSelectivity = ({ chosen: { selectivity }, change }: FilterForm) => (
  <Choices
    options={SELECTIVITY_OPTIONS}
    isChosen={(value) => value === selectivity}
    onPress={(value) => change({ selectivity: toggle(selectivity, value) })}
  />
);

/**
 * The one row of badges that takes several values at once.
 */
export const SearchSetting = ({ chosen: { campus_setting: settings = [] }, change }: FilterForm) => (
  <Choices
    options={CAMPUS_SETTING_OPTIONS}
    isChosen={(value) => settings.includes(value)}
    onPress={(value) => {
      const others = settings.filter((setting) => setting !== value);
      // A shorter list means that the value was there and has just been taken out; otherwise it is
      // added at the end. From ['urban', 'rural'], pressing rural leaves ['urban'], and pressing
      // urban then leaves [].
      const next = others.length < settings.length ? others : [...settings, value];
      // An empty array would still count as an active filter, since isActive only compares with
      // undefined.
      change({ campus_setting: next.length > 0 ? next : undefined });
    }}
  />
);

export const SearchPublicPrivate = ({ chosen: { control }, change }: FilterForm) => (
  <Choices
    options={CONTROL_OPTIONS}
    isChosen={(value) => value === control}
    onPress={(value) => change({ control: toggle(control, value) })}
  />
);

/** Rests while the search stays close to home. */
export function SearchStatesMap({ chosen: { states = [], proximity: disabled = false }, change }: FilterForm) {
  const picker = useRef<PickRegionStatePickerHandle>(null);
  // Selection is worked out anew from the chosen names on each render, so the map and the picker
  // can't drift apart.
  const rows = DEFAULT_MAP_OPTIONS.map((option) => ({ ...option, selected: states.includes(option.name) }));
  // Serves both the map and the picker. It expects the full list of states and not just those that
  // changed: a name missing from next counts as not selected.
  const report = (next: readonly StateMapOption[]) => {
    // the keyboard still finds the faded map
    if (disabled) return;
    const selected = next.filter((state) => state.selected).map(({ name }) => name);
    // in the map's own order, whatever was pressed first
    const inOrder = rows.map(({ name }) => name).filter((name) => selected.includes(name));
    change({ states: inOrder.length > 0 ? inOrder : undefined });
  };
  // Pointer events, screen readers and opacity are each switched off or down separately, as fading
  // alone would leave the map usable.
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

type ChoicesProps<Value> = {
  options: readonly { value: Value; label: string }[];
  isChosen: (value: Value) => boolean;
  onPress: (value: Value) => void;
};

/**
 * Draws the options as a row that scrolls sideways. Labels serve as keys because a value may be a
 * range or a boolean, so they must be unique within one list.
 */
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

const styles = StyleSheet.create(({ spacing }) => ({ choices: { gap: spacing.xs } }));
