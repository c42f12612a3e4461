/*
 * Shows a card for each region that has at least one selected state, and unfolds at most one card
 * into a checkbox for each of its states. The owner holds the list: every edit builds a complete
 * new list for `onChange`, and the cards follow from the `states` that come back. The one thing
 * kept here is which region is unfolded. The owner can set that too, through the ref, for instance
 * after a press on a map region that is only partly selected.
 */
import { type Ref, useContext, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeInDown, FadeOutUp, LinearTransition } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { SheetClosingContext } from '@/design/sheets/Sheet';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { BodyTextStyles } from '@/design/text/BodyText';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { CheckBox } from '@/inputs/checkbox/CheckBox';
import { groupByRegion, type RegionEntry } from './regionOptions';
import type { RegionName, StateMapOption } from './StateMapOption';
import { getStateByAbbreviation } from './states';

/**
 * Unfolds a region from outside. While none of its states is selected the region has no card, so
 * nothing shows.
 */
export type PickRegionStatePickerHandle = { openRegion: (region: RegionName) => void };

type Props = {
  ref?: Ref<PickRegionStatePickerHandle>;
  states: readonly StateMapOption[];
  onChange: (states: StateMapOption[]) => void;
};

/** The chosen regions under the map. One at a time unfolds into its states. */
export function PickRegionStatePicker({ ref, states, onChange }: Props) {
  // in a browser, entries that fade out with their sheet would stay behind over the page
  const exiting = useContext(SheetClosingContext) ? undefined : FadeOutUp;
  // One name rather than a set: opening a region folds the one before it, and undefined means that
  // all are folded.
  const [openRegion, setOpenRegion] = useState<RegionName>();
  // The state's setter serves as the method itself, so a second call for the same region leaves it
  // open, whereas a second press on the pencil folds it.
  useImperativeHandle(ref, () => ({ openRegion: setOpenRegion }));

  // Whole entries are filtered, not states: a remaining entry keeps its unselected states, which
  // the checkboxes and the count need. Unticking the last selected state takes the card away.
  const entries = groupByRegion(states).filter((entry) => entry.states.some(({ selected }) => selected));

  return (
    <View style={styles.list}>
      {entries.map((entry) => {
        const { region } = entry;
        const isOpen = region === openRegion;
        // Acts only for the unfolded region, so removing another one leaves the open card as it
        // is.
        const close = () => isOpen && setOpenRegion(undefined);
        return (
          <Animated.View key={region} entering={FadeInDown} exiting={exiting} layout={LinearTransition}>
            <RegionCard
              entry={entry}
              isOpen={isOpen}
              onEdit={() => (isOpen ? close() : setOpenRegion(region))}
              onRemove={() => {
                // Without this the region would still count as open and come back unfolded when it
                // is next chosen.
                close();
                // Rows are switched off in their places, so the order of the list stays, unlike
                // with `toggleRegion`, which moves them to the end and refuses a partly selected
                // region. With WA and CA of the Far West selected, all six rows end up unselected.
                onChange(states.map((state) => (state.region === region ? { ...state, selected: false } : state)));
              }}
            />
            {isOpen && (
              <Animated.View entering={FadeInDown} exiting={exiting} layout={LinearTransition}>
                <View style={styles.states}>
                  {entry.states.map((state) => (
                    <CheckBox
                      key={state.name}
                      text={getStateByAbbreviation(state.name)}
                      selected={state.selected}
                      setSelected={(selected) =>
                        onChange(states.map((other) => (other === state ? { ...state, selected } : other)))
                      }
                      textSelectedStyle={BodyTextStyles.textMd}
                      textNotSelectedStyle={BodyTextStyles.textMd}
                    />
                  ))}
                </View>
              </Animated.View>
            )}
          </Animated.View>
        );
      })}
    </View>
  );
}

type RegionCardProps = { entry: RegionEntry; isOpen: boolean; onEdit: () => void; onRemove: () => void };

function RegionCard({ entry: { region, states }, isOpen, onEdit, onRemove }: RegionCardProps) {
  // Counted over all states of the region: with WA and CA chosen in the Far West the badge reads
  // "2/6 States".
  const count = states.filter(({ selected }) => selected).length;
  return (
    <View style={styles.card}>
      <NovariText type="body" size="md" weight="medium" style={styles.name}>
        {region}
      </NovariText>
      <BadgeV2 label={`${count}/${states.length} States`} size="sm" color="purple" containerStyle={styles.badge} />
      <PressToScale aria-label={`Choose states of ${region}`} aria-expanded={isOpen} hitSlop={10} onPress={onEdit}>
        <IconIndex.v2.Pencil width={19} height={19} color={isOpen ? brand.boldPurple : neutrals[500]} />
      </PressToScale>
      <PressToScale aria-label={`Remove ${region}`} hitSlop={10} onPress={onRemove}>
        <IconIndex.v2.Close width={22} height={22} color={neutrals[500]} />
      </PressToScale>
    </View>
  );
}

/**
 * May stand below the components that use it, as they read it only when they render, after the
 * module has been evaluated.
 */
const { brand, neutrals } = lightTheme.colors;

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  list: { gap: spacing.xs },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    minHeight: 52,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderRadius: radius.lg,
    backgroundColor: colors.neutrals[50],
  },
  name: { flex: 1 },
  badge: { alignSelf: 'center' },
  states: { gap: spacing.xs, paddingHorizontal: spacing.sm, paddingVertical: spacing.xs },
}));
