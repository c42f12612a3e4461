import { useLayoutEffect, useState } from 'react';
import { TextInput, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { FieldStatus, NovariInputV2Props } from './NovariInputV2.types';
import { NovariInputV2Hint } from './NovariInputV2Hint';
import { NovariInputV2Icon } from './NovariInputV2Icon';

const { brand, neutrals, error, success } = lightTheme.colors;

type State = { status: FieldStatus; disabled: boolean; isFocused: boolean };

/** The colour of a field's icons and of its hint. */
function stateColor({ status, disabled, isFocused }: State): string {
  if (status === 'error') return error[700];
  if (status === 'success') return success[700];
  if (disabled) return neutrals[300];
  return isFocused ? brand.solidBlack : neutrals[400];
}

function borderColor({ status, disabled, isFocused }: State): string {
  if (status === 'error') return error[500];
  if (status === 'success') return success[500];
  return isFocused && !disabled ? brand.solidBlack : 'transparent';
}

function textColor({ status, disabled }: State): string {
  if (status === 'error') return error[700];
  if (status === 'success') return success[700];
  return disabled ? neutrals[300] : brand.solidBlack;
}

/** The text field of every form. */
export function NovariInputV2({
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
  const [isFocused, setIsFocused] = useState(false);
  const state = { status, disabled, isFocused };

  // In a sheet the owner's new value comes one drawing later; given back the old one, a phone would move the cursor.
  const [typed, setTyped] = useState<string>();
  useLayoutEffect(() => {
    if (typed !== undefined) setTyped(undefined);
  }, [typed]);

  const color = stateColor(state);

  return (
    <View style={[styles.field, containerStyle]}>
      {label ? (
        <NovariText type="body" size="md" weight="medium" style={styles.label}>
          {label}
        </NovariText>
      ) : null}
      <View
        style={[
          styles.box,
          { backgroundColor: isFocused ? brand.white : neutrals[50], borderColor: borderColor(state) },
          inputContainerStyle,
        ]}
      >
        {IconLeading && <IconLeading color={color} />}
        <TextInput
          aria-label={label ?? inputProps.placeholder}
          placeholderTextColor={neutrals[400]}
          onChangeText={(text) => {
            setTyped(text);
            setValue?.(text);
          }}
          value={value === undefined ? undefined : (typed ?? value)}
          editable={!disabled}
          {...inputProps}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          style={[styles.text, inputProps.multiline && styles.severalLines, { color: textColor(state) }, style]}
        />
        {IconTrailing && <IconTrailing color={color} />}
        <NovariInputV2Icon status={status} show={icon} color={color} />
      </View>
      <NovariInputV2Hint hint={hint} color={color} />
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
    padding: spacing.sm,
    borderWidth: 1,
    borderRadius: radius.lg,
  },
  text: {
    flex: 1,
    // without it a browser gives the text a width of its own and pushes the icons out of the box
    minWidth: 0,
    // Android's own insets would make the box higher than its spacing says
    padding: 0,
    fontFamily: FontIndex.DMSans.Regular_400,
    fontSize: 16,
    _web: { outlineStyle: 'none' },
  },
  severalLines: { textAlignVertical: 'top' },
}));
