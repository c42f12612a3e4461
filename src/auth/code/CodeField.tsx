import { type Ref, useState } from 'react';
import { Platform, TextInput, type TextInputInstance, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const { colors } = lightTheme;

type Props = {
  ref?: Ref<TextInputInstance>;
  length: number;
  value: string;
  /** The person typed, pasted, or had the phone fill in the code. */
  onType: (code: string) => void;
  /** A touch on a cell took away the characters from there on. */
  onCut: (code: string) => void;
  /** Shows as colour alone; a screen reader reads it. */
  error?: string;
  disabled: boolean;
};

/** One cell for each digit. The real field lies over them unseen, so that paste and the phone's own filling-in work. */
export function CodeField({ ref, length, value, onType, onCut, error, disabled }: Props) {
  const [isFocused, setIsFocused] = useState(false);
  const [width, setWidth] = useState(0);

  const cutAt = (x: number) => {
    const cell = Math.floor((x / width) * length);
    if (cell < value.length) onCut(value.slice(0, Math.max(0, cell)));
  };
  const read = (text: string) => {
    // a pasted code may come with blanks or a dash
    const digits = text.replace(/\D/g, '');
    // a whole code that comes behind the first typed digits takes their place
    const start = digits.length >= value.length + length ? value.length : 0;
    onType(digits.slice(start, start + length));
  };
  // a text field of a browser knows clicks only
  const click = { onClick: ({ nativeEvent }: { nativeEvent: object }) => cutAt((nativeEvent as MouseEvent).offsetX) };

  return (
    <View
      style={[styles.field, disabled && styles.disabled]}
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
    >
      {Array.from({ length }, (_, index) => {
        const isCurrent = isFocused && index === value.length;
        const border = isCurrent || value[index] ? colors.black : 'transparent';
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the cells never change places
          <View key={index} aria-hidden style={[styles.cell, { borderColor: error ? colors.error[500] : border }]}>
            {isCurrent ? (
              <Animated.View style={blinking}>
                <NovariText type="body" size="xl" weight="regular" color={colors.black}>
                  -
                </NovariText>
              </Animated.View>
            ) : (
              <NovariText
                type="body"
                size="xl"
                weight="regular"
                color={value[index] ? colors.black : colors.neutrals[500]}
              >
                {value[index] ?? '-'}
              </NovariText>
            )}
          </View>
        );
      })}
      <TextInput
        ref={ref}
        aria-label={error ? `Verification code. ${error}` : 'Verification code'}
        value={value}
        onChangeText={read}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        onPressIn={({ nativeEvent }) => cutAt(nativeEvent.locationX)}
        {...(Platform.OS === 'web' ? click : undefined)}
        editable={!disabled}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        caretHidden
        style={styles.input}
      />
    </View>
  );
}

const blinking = {
  animationName: { from: { opacity: 1 }, '50%': { opacity: 1 }, '51%': { opacity: 0 }, to: { opacity: 0 } },
  animationDuration: 1000,
  animationIterationCount: 'infinite',
} as const;

const styles = StyleSheet.create(({ radius, spacing, ...theme }) => ({
  field: { flexDirection: 'row', gap: spacing.xs, width: '100%' },
  disabled: { opacity: 0.4 },
  cell: {
    flex: 1,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: radius.mdlg,
    backgroundColor: theme.colors.neutrals[50],
  },
  input: {
    ...StyleSheet.absoluteFill,
    padding: 0,
    color: 'transparent',
    // not 0: an unseen field gets no touches on some phones
    opacity: 0.02,
    _web: { outlineStyle: 'none', caretColor: 'transparent', cursor: 'pointer' },
  },
}));
