import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { Pressable, TextInput, type TextInputInstance, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { FieldStatus, NovariInputV2Props } from './NovariInputV2.types';
import { NovariInputV2Hint } from './NovariInputV2Hint';
import { NovariInputV2Icon } from './NovariInputV2Icon';
import { useFieldHint } from './useFieldHint';

const { brand, neutrals, error, success } = lightTheme.colors;

type State = { status: FieldStatus; disabled: boolean; isFocused: boolean };

/** The colour of a field's icons and of its hint. */
function stateColor({ status, disabled, isFocused }: State): string {
  if (status === 'error') return error[700];
  if (status === 'success') return success[700];
  if (disabled) return neutrals[300];
  return isFocused ? brand.solidBlack : neutrals[400];
}

function borderColor({ status, isFocused }: State): string {
  if (status === 'error') return error[500];
  if (status === 'success') return success[500];
  return isFocused ? brand.solidBlack : 'transparent';
}

function textColor({ status, disabled }: State): string {
  if (status === 'error') return error[700];
  if (status === 'success') return success[700];
  // quieter than other fields, and still easy to read: the student checks it
  return disabled ? neutrals[500] : brand.solidBlack;
}

/** The text field of every form. */
export function NovariInputV2({
  ref,
  value,
  setValue,
  label,
  hint,
  status = 'normal',
  icon = false,
  disabled = false,
  IconLeading,
  IconTrailing,
  containerStyle,
  inputContainerStyle,
  style,
  onFocus,
  onBlur,
  ...inputProps
}: NovariInputV2Props) {
  const [hasFocus, setHasFocus] = useState(false);
  // a browser lets the focus into a disabled field too
  const isFocused = hasFocus && !disabled;
  const state = { status, disabled, isFocused };

  // In a sheet the owner's new value comes one drawing later; given back the old one, a phone would move the cursor.
  const [typed, setTyped] = useState<string>();
  useLayoutEffect(() => {
    if (typed !== undefined) setTyped(undefined);
  }, [typed]);

  const input = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => input.current as TextInputInstance, []);

  const color = stateColor(state);
  const { hintId, hintProps } = useFieldHint(hint, status === 'error');

  return (
    <View style={[styles.field, containerStyle]}>
      {label ? (
        <NovariText type="body" size="md" weight="medium" style={styles.label}>
          {label}
        </NovariText>
      ) : null}
      {/* a press on an icon or beside the text means the field too */}
      <Pressable
        accessible={false}
        focusable={false}
        tabIndex={-1}
        onPress={() => input.current?.focus()}
        style={[
          styles.box,
          { backgroundColor: isFocused ? brand.white : neutrals[50], borderColor: borderColor(state) },
          inputContainerStyle,
        ]}
      >
        {IconLeading && <IconLeading color={color} />}
        <TextInput
          aria-label={label ?? inputProps.placeholder}
          {...hintProps}
          placeholderTextColor={neutrals[400]}
          onChangeText={(text) => {
            setTyped(text);
            setValue?.(text);
          }}
          value={value === undefined ? undefined : (typed ?? value)}
          editable={!disabled}
          {...inputProps}
          ref={input}
          onFocus={(event) => {
            setHasFocus(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setHasFocus(false);
            onBlur?.(event);
          }}
          style={[styles.text, inputProps.multiline && styles.severalLines, { color: textColor(state) }, style]}
        />
        {IconTrailing && <IconTrailing color={color} />}
        <NovariInputV2Icon status={status} show={icon} color={color} />
      </Pressable>
      <NovariInputV2Hint id={hintId} hint={hint} color={color} />
    </View>
  );
}

const styles = StyleSheet.create(({ radius, spacing }) => ({
  field: { gap: 6 },
  label: { marginLeft: spacing.xs },
  box: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderWidth: 1,
    borderRadius: radius.lg,
    _web: { cursor: 'text' },
  },
  text: {
    flex: 1,
    // without it a browser gives the text a width of its own and pushes the icons out of the box
    minWidth: 0,
    // on the text itself: an icon, which is higher than a line, doesn't make the box higher
    paddingVertical: spacing.sm,
    paddingHorizontal: 0,
    fontFamily: FontIndex.DMSans.Regular_400,
    fontSize: 16,
    _web: { outlineStyle: 'none' },
  },
  // begins at the top of a box that its owner made higher, and fills it
  severalLines: { alignSelf: 'stretch', textAlignVertical: 'top' },
}));
