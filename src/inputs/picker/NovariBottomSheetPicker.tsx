/*
 * Draws a field with the label of the chosen option, or a placeholder, and keeps the sheet with
 * the options behind it. The choice itself belongs to the owner: a press in the list goes out
 * through `onSelect`, and the field shows it once it comes back as `selected`. A press on the
 * field and the owner's ref both open the same sheet.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { PickerProps } from './NovariBottomSheetPicker.types';
import { NovariBottomSheetPickerSheet } from './NovariBottomSheetPickerSheet';

/**
 * Read once when the module loads, for the styles and icon colors below that are set outside the
 * stylesheet.
 */
const { colors, radius, spacing } = lightTheme;

type Props<Option> = PickerProps<Option> & {
  /** For an owner that opens the list itself. */
  ref?: Ref<SheetHandle>;
  /**
   * An empty text counts as none and gives way to "Select an option".
   */
  placeholder?: string;
  /**
   * Turns the border red and stands below the field; an empty text does neither.
   */
  error?: string;
};

/** A field for one choice of a few: a press opens the list, a press in the list chooses and closes it. */
export function NovariBottomSheetPicker<Option>({ ref, placeholder, error, ...picker }: Props<Option>) {
  // The field needs the sheet for its own presses, so the owner's ref can't be handed straight to
  // it and gets a handle that passes calls on.
  const sheet = useRef<SheetHandle>(null);
  useImperativeHandle(ref, () => ({
    // The sheet is looked up at the time of the call; while it isn't mounted, nothing happens.
    present: () => sheet.current?.present(),
    close: () => sheet.current?.close(),
  }));
  const { selected, getLabel, title } = picker;
  // Only undefined and null mean no choice, so an option such as 0 or an empty string still counts
  // as chosen.
  const isChosen = selected !== undefined && selected !== null;
  const text = isChosen ? getLabel(selected) : placeholder || 'Select an option';

  // The spoken label joins heading and value, as in "Grading scale: 5.0", since the button itself
  // shows only the value.
  return (
    <View style={styles.field}>
      <Pressable
        role="button"
        aria-label={title ? `${title}: ${text}` : text}
        aria-haspopup="dialog"
        onPress={() => sheet.current?.present()}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Animated.View
          style={[box, cssTransition('borderColor', { borderColor: borderColor(error) }, { duration: 200 })]}
        >
          <NovariText
            type="body"
            size="md"
            weight={isChosen ? 'bold' : 'regular'}
            color={isChosen ? colors.brand.solidBlack : colors.neutrals[300]}
            numberOfLines={1}
            style={styles.text}
          >
            {text}
          </NovariText>
          <IconIndex.v2.CaretDown color={colors.neutrals[400]} />
        </Animated.View>
      </Pressable>
      {error ? (
        <NovariText
          type="body"
          size="sm"
          weight="regular"
          color={colors.error[500]}
          aria-live="polite"
          style={styles.error}
        >
          {error}
        </NovariText>
      ) : null}
      <NovariBottomSheetPickerSheet ref={sheet} {...picker} />
    </View>
  );
}

const borderColor = (error?: string) => (error ? colors.error[500] : colors.neutrals[200]);

/**
 * The border's color is missing here because the transition supplies it. Without `as const`, 'row'
 * would widen to a plain string, which the style's type refuses.
 */
const box = {
  minHeight: 55,
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.xs,
  paddingHorizontal: spacing.sm,
  borderWidth: 1,
  borderRadius: radius.lg,
  backgroundColor: colors.brand.white,
} as const;

const styles = StyleSheet.create((theme) => ({
  field: { gap: theme.spacing.xxs },
  button: { borderRadius: theme.radius.lg },
  pressed: { opacity: theme.opacity[50] },
  text: { flex: 1 },
  error: { marginLeft: theme.spacing.xs },
}));
