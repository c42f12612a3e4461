/*
 * Shows the old and the new button component under the same settings, so that their looks can be
 * compared. `options` is the source of everything: the `Choice` type is derived from it, `rows`
 * lays its names out as pickers, and each picker writes its selection into the one `choice` state.
 * From that state `look` is worked out in every render and spread into all the buttons, so a
 * selection changes both components at once.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariPressButton } from '@/design/buttons/NovariPressButton';
import { NovariText } from '@/design/text/NovariText';
import { NovariBottomSheetPicker } from '@/inputs/picker/NovariBottomSheetPicker';

/**
 * The keys are also the titles of the pickers. Without `as const` the values would widen to plain
 * strings, and `Choice` could no longer tell them apart.
 */
const options = {
  Size: ['sm', 'lg', 'xl'],
  FullWidth: ['no', 'yes'],
  Disabled: ['no', 'yes'],
  Color: ['color', 'gray', 'transparent', 'brand-gradient'],
  Icon: ['no', 'leading', 'trailing'],
} as const;

/**
 * Turns each list into a union of its values, so `Size` may be 'sm', 'lg' or 'xl'. A new option
 * therefore needs a start value in the state below, or the code doesn't compile.
 */
type Choice = { [Name in keyof typeof options]: (typeof options)[Name][number] };
/**
 * An option that is missing here still compiles, but gets no picker and stays at its start value.
 */
const rows: (keyof Choice)[][] = [
  ['Size', 'FullWidth', 'Disabled'],
  ['Color', 'Icon'],
];

/**
 * Used by the last button alone. The `Color` choice in turn reaches only the two secondary
 * buttons, so changing it leaves the others as they are.
 */
const customColors = {
  backgroundColor: 'orange',
  backgroundColorActive: 'brown',
  textColor: 'black',
  textColorActive: 'white',
};

/** The two button components beside each other, in every look. */
export function ButtonsPlaygroundScreen() {
  const { top, bottom } = useSafeAreaInsets();
  const [choice, setChoice] = useState<Choice>({
    Size: 'xl',
    FullWidth: 'no',
    Disabled: 'no',
    Color: 'gray',
    Icon: 'no',
  });
  // Translates the texts of the pickers into props. As `Icon` is a single choice, a button never
  // has an icon on both sides.
  const look = {
    size: choice.Size,
    fullWidth: choice.FullWidth === 'yes',
    disabled: choice.Disabled === 'yes',
    IconLeading: choice.Icon === 'leading' ? IconIndex.v2.Bell : undefined,
    IconTrailing: choice.Icon === 'trailing' ? IconIndex.v2.Bell : undefined,
  };

  // The pickers work with plain strings. What keeps a selection valid is that `options` and
  // `onSelect` use the same `name`.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content(top, bottom)}>
      {rows.map((names) => (
        <View key={names.join()} style={styles.row}>
          {names.map((name) => (
            <View key={name} style={styles.picker}>
              <NovariText type="label" size="lg" weight="medium">
                {name}
              </NovariText>
              <NovariBottomSheetPicker<string>
                title={name}
                options={options[name]}
                selected={choice[name]}
                keyExtractor={(option) => option}
                getLabel={(option) => option}
                onSelect={(option) => setChoice((old) => ({ ...old, [name]: option }))}
              />
            </View>
          ))}
        </View>
      ))}
      <View style={[styles.buttons, !look.fullWidth && styles.asWideAsTheirText]}>
        <NovariText type="body" size="lg" weight="bold" role="heading">
          NovariButton (legacy)
        </NovariText>
        <NovariButton {...look} type="primary" title="Primary Button" />
        <NovariButton {...look} type="secondary" color={choice.Color} title="Secondary Button" />
        <NovariText type="body" size="lg" weight="bold" role="heading">
          NovariPressButton
        </NovariText>
        <NovariPressButton {...look} type="primary" title="Primary Button" />
        <NovariPressButton {...look} type="secondary" color={choice.Color} title="Secondary Button" />
        <NovariPressButton {...look} type="primary" customStyling={customColors} title="Custom Color Button" />
      </View>
    </ScrollView>
  );
}

/**
 * Children of a column stretch to its full width by default, so `asWideAsTheirText` has to be
 * applied whenever full width is off.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  // A function, because the insets are known only while the screen renders. They are added to the
  // normal spacing, not put in its place.
  content: (topInset: number, bottomInset: number) => ({
    gap: spacing.sm,
    paddingTop: topInset + spacing.sm,
    paddingBottom: bottomInset + spacing.sm,
    paddingHorizontal: spacing.sm,
  }),
  row: { flexDirection: 'row', gap: spacing.xs },
  picker: { flex: 1, gap: spacing.xxs },
  buttons: { gap: spacing.sm },
  asWideAsTheirText: { alignItems: 'flex-start' },
}));
