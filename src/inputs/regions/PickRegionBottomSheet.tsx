/*
 * Lets a student mark states on a map or in a list by region, and hands the result to the owner on
 * confirmation. Map and list draw from the same `states` and write back through the same setter,
 * so a change in one shows in the other. A press on the map also opens the region in the list. The
 * marks live in this component rather than in the sheet's content, and confirming leaves the sheet
 * open.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { PressToScale } from '@/design/buttons/PressToScale';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { PickRegionStatePicker, type PickRegionStatePickerHandle } from './PickRegionStatePicker';
import { selectStates } from './regionOptions';
import { DEFAULT_MAP_OPTIONS, type StateMapOption } from './StateMapOption';
import { UsaStateMap } from './UsaStateMap';

/**
 * What the owner may do with the sheet. The marks themselves come back only through
 * `onConfirmPress`.
 */
export type PickRegionHandle = {
  /** Opens with these states selected; without any, with what was marked last. */
  present: (chosen?: readonly { name: string }[]) => void;
  close: () => void;
};

type Props = {
  ref?: Ref<PickRegionHandle>;
  /** Gets every state in the order of the list, selected or not. The owner closes the sheet. */
  onConfirmPress: (states: StateMapOption[]) => void;
};

/** Where in the country a student would like to study. What was marked stays while the sheet is closed. */
export function PickRegionBottomSheet({ ref, onConfirmPress }: Props) {
  const sheet = useRef<SheetHandle>(null);
  // The map and the list are siblings, so a press on the map reaches the list through this ref.
  const picker = useRef<PickRegionStatePickerHandle>(null);
  // The array is a copy but its entries are still those of the defaults: a change has to replace
  // an entry, since altering it in place would alter the defaults as well.
  const [states, setStates] = useState([...DEFAULT_MAP_OPTIONS]);
  const { bottom } = useSafeAreaInsets();
  const close = () => sheet.current?.close();

  useImperativeHandle(ref, () => ({
    present(chosen = []) {
      // Takes the place of the earlier marks. An empty list skips this, so `present([])` doesn't
      // clear them.
      if (chosen.length > 0) setStates(selectStates(chosen.map(({ name }) => name)));
      sheet.current?.present();
    },
    close,
  }));

  // Counts regions, not states: three marked states in the same region give 1. At 0 nothing is
  // marked, which also disables the confirm button, so the owner never gets a list without a
  // selected state from it.
  const regionCount = new Set(states.filter(({ selected }) => selected).map(({ region }) => region)).size;

  // The header has to stay the first child, as `stickyHeaderIndices` pins it by its position. The
  // line with the count turns transparent at 0 instead of going away, so what is below it doesn't
  // jump with the first mark; `aria-hidden` keeps it from being read out meanwhile.
  return (
    <Sheet ref={sheet} snapPoints={['90%']}>
      <BottomSheetScrollView bounces={false} showsVerticalScrollIndicator={false} stickyHeaderIndices={[0]}>
        <View style={styles.header}>
          <NovariText type="body" size="lg" weight="bold" role="heading" style={styles.title}>
            Select places in the country you like
          </NovariText>
          <PressToScale aria-label="Close" hitSlop={12} onPress={close}>
            <IconIndex.v2.Close width={23} height={23} color={lightTheme.colors.neutrals[400]} />
          </PressToScale>
        </View>
        <UsaStateMap
          states={states}
          setStates={setStates}
          onPress={({ region }) => picker.current?.openRegion(region)}
        />
        <View style={styles.choice(bottom)}>
          <NovariText
            type="body"
            size="sm"
            weight="regular"
            aria-live="polite"
            aria-hidden={regionCount === 0}
            style={{ opacity: regionCount > 0 ? 1 : 0 }}
          >
            {`${regionCount} region with states selected`}
          </NovariText>
          <PickRegionStatePicker ref={picker} states={states} onChange={setStates} />
          <Animated.View layout={LinearTransition}>
            <NovariButton
              type="primary"
              size="xl"
              title="Confirm"
              fullWidth
              IconTrailing={IconIndex.v2.ArrowRight}
              disabled={regionCount === 0}
              onPress={() => onConfirmPress(states)}
            />
          </Animated.View>
        </View>
      </BottomSheetScrollView>
    </Sheet>
  );
}

/**
 * The header needs its background because the map and the list scroll along beneath it while it
 * sticks.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.sm,
    paddingTop: spacing.xs,
    paddingBottom: spacing.sm,
    backgroundColor: colors.brand.white,
  },
  title: { flex: 1 },
  // A function, because the inset is known only when rendering. The larger value wins, so the
  // button keeps its distance on screens without an inset.
  choice: (bottomInset: number) => ({
    gap: spacing.sm,
    paddingHorizontal: spacing.sm,
    paddingTop: spacing.xs,
    paddingBottom: Math.max(bottomInset, spacing.md),
  }),
}));
