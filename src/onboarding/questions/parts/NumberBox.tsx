/*
 * Draws a bordered text field with room for something beside it and a line of help below. The text
 * belongs to the owner, who gets each edit as a string and has to pass it back as value; only the
 * focus is kept here. Error and focus together decide the colour of the border, and the error
 * takes the place of the hint.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { TextInput, type TextInputInstance, type TextInputProps, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariInputV2Hint } from '@/design/fields/NovariInputV2Hint';
import { useFieldHint } from '@/design/fields/useFieldHint';
import { cssTransition } from '@/design/motion/cssTransition';
import { FontIndex } from '@/design/text/FontIndex';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = Pick<TextInputProps, 'placeholder' | 'keyboardType' | 'maxLength'> & {
  ref?: Ref<TextInputInstance>;
  value: string;
  onChangeText: (text: string) => void;
  onBlur?: () => void;
  error?: string;
  /** Shown while there is no error. */
  hint?: string;
  isBold?: boolean;
  /** Stands to the right of the box. */
  aside?: ReactNode;
  'aria-label': string;
};

const { brand, error: errorColors, neutrals } = lightTheme.colors;

/** A box for a short number in large figures. */
export function NumberBox({
  ref,
  value,
  onChangeText,
  onBlur,
  error,
  hint,
  isBold = false,
  aside,
  'aria-label': label,
  ...inputProps
}: Props) {
  const [isFocused, setIsFocused] = useState(false);
  // An error outranks focus: a field with an error stays red while it is being corrected.
  const borderColor = error ? errorColors[500] : isFocused ? brand.boldPurple : neutrals[200];
  // Only a missing error lets the hint through. An empty string would hide the hint without
  // turning the border red, so pass undefined when there is no error.
  const help = error ?? hint;
  // The same text goes to the hook and to the hint below the box; hintId marks that hint, and
  // hintProps go on the input.
  const { hintId, hintProps } = useFieldHint(help, Boolean(error));

  // The number pad stands before the spread props, so an owner can choose another keyboard. What
  // follows the spread can't be overridden that way.
  return (
    <View style={styles.field}>
      <View style={styles.row}>
        <Animated.View style={[box, cssTransition('borderColor', { borderColor }, { duration: 200 })]}>
          <TextInput
            keyboardType="number-pad"
            placeholderTextColor={neutrals[300]}
            {...inputProps}
            {...hintProps}
            ref={ref}
            aria-label={label}
            value={value}
            onChangeText={onChangeText}
            onFocus={() => setIsFocused(true)}
            onBlur={() => {
              // The owner's onBlur is taken out of the spread props and called from here, as
              // otherwise one of the two handlers would replace the other and the border could
              // stay purple.
              setIsFocused(false);
              onBlur?.();
            }}
            style={[styles.text, isBold && styles.bold]}
          />
        </Animated.View>
        {aside}
      </View>
      <NovariInputV2Hint id={hintId} hint={help} color={error ? errorColors[500] : neutrals[500]} />
    </View>
  );
}

/**
 * Takes the width that the aside leaves over in the row.
 */
const box = {
  flex: 1,
  borderWidth: 1.5,
  borderRadius: lightTheme.radius.lg,
  backgroundColor: brand.white,
};

const styles = StyleSheet.create(({ spacing }) => ({
  field: { gap: spacing.xxs },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  text: {
    width: '100%',
    minHeight: 52,
    padding: spacing.xs,
    fontFamily: FontIndex.DMSans.Medium_500,
    fontSize: 20,
    textAlign: 'center',
    color: brand.solidBlack,
    _web: { outlineStyle: 'none' },
  },
  bold: { fontFamily: FontIndex.DMSans.Bold_700 },
}));
