/*
 * Holds the details that open below a chosen option: a slider for the distance, and a button that
 * leads to the map. Neither keeps a value of its own; they show what the parent passes in and
 * report back through a callback.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { NovariSlider } from '@/inputs/slider/NovariSlider';
import type { ChosenState } from './proximityForm';

const { boldPurple } = lightTheme.colors.brand;

/** How far from home. */
export function CloseToHomeContent({ value, onChange }: { value: number; onChange: (miles: number) => void }) {
  // Serves as the visible text and as the slider's `valueText`, so the two can't differ. The
  // slider goes in steps of 25 up to 250, but a distance read from an earlier answer may be
  // another number, such as 40, and is shown as it is.
  const distance = `${value} miles`;
  return (
    <View style={styles.distance}>
      <NovariText type="body" size="xl" weight="bold">
        {distance}
      </NovariText>
      <View style={styles.slider}>
        <NovariSlider
          aria-label="Distance from home"
          valueText={distance}
          max={250}
          step={25}
          value={value}
          onValueChange={onChange}
        />
      </View>
    </View>
  );
}

type MapPickerContentProps = { states: readonly ChosenState[]; onOpenPicker: () => void };

/** Leads to the map, and tells how many states are chosen on it. */
export function MapPickerContent({ states: { length: count }, onOpenPicker }: MapPickerContentProps) {
  // No states gives the invitation, 1 gives "1 state selected" and 3 gives "3 states selected".
  const text =
    count === 0 ? 'Select states on the map' : `${count} state${count === 1 ? '' : 's'} selected — tap to edit`;
  return (
    <PressToScale minScale={0.97} aria-haspopup="dialog" onPress={onOpenPicker} style={outlined}>
      <IconIndex.v2.FoldedMap width={20} height={20} color={boldPurple} />
      <NovariText type="body" size="md" weight="medium" color={boldPurple} style={styles.text}>
        {text}
      </NovariText>
    </PressToScale>
  );
}

/**
 * `as const` keeps words such as 'row' and 'center' as literal types. Without it they would widen
 * to `string`, which the style types don't accept.
 */
const outlined = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: lightTheme.spacing.xs,
  minHeight: 48,
  paddingVertical: lightTheme.spacing.xs,
  paddingHorizontal: lightTheme.spacing.sm,
  borderWidth: 1.5,
  borderColor: boldPurple,
  borderRadius: lightTheme.radius.mdlg,
} as const;

const styles = StyleSheet.create({
  distance: { alignItems: 'center' },
  slider: { width: '100%', height: 40, justifyContent: 'center', paddingHorizontal: 12 },
  text: { flexShrink: 1 },
});
