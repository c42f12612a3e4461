/*
 * Shows a date as text in a pressable box and lets a modal calendar change it. The value belongs
 * to the caller: the component itself keeps just whether the calendar is open, and a confirmed
 * date goes out through `onChange` and comes back as `value`. Label, hint and colours follow from
 * the props.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { DatePickerModal } from '@/platform/DatePickerModal';
import { NovariInputV2Hint } from './NovariInputV2Hint';

const { brand, neutrals, error: errorColors } = lightTheme.colors;

type Props = {
  label?: string;
  value?: Date | null;
  onChange: (date: Date) => void;
  hint?: string;
  error?: boolean;
  disabled?: boolean;
  /** Where the calendar opens while there is no value. */
  initialDate?: Date;
};

/** A date field: looks like a text field, opens a calendar. */
export function NovariDatePicker({
  label,
  value,
  onChange,
  hint,
  error = false,
  disabled = false,
  initialDate,
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  // Null and undefined both give the prompt, which is also what a screen reader hears after the
  // label.
  const text = value ? dayjs(value).format('MMMM Do, YYYY') : 'Select a date';
  // Also colours the hint, unless there is an error.
  const color = disabled ? neutrals[300] : brand.solidBlack;

  return (
    <View style={styles.field}>
      {label ? (
        <NovariText type="body" size="md" weight="medium" color={brand.solidBlack} style={styles.label}>
          {label}
        </NovariText>
      ) : null}
      <Pressable
        role="button"
        aria-label={label ? `${label}: ${text}` : text}
        aria-haspopup="dialog"
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [
          styles.box,
          { borderColor: error ? errorColors[500] : 'transparent' },
          pressed && { backgroundColor: neutrals[200] },
        ]}
      >
        <NovariText type="body" size="md" weight="regular" color={color}>
          {text}
        </NovariText>
      </Pressable>
      <NovariInputV2Hint hint={hint} color={error ? errorColors[700] : color} />
      <DatePickerModal
        visible={isOpen}
        value={value ?? initialDate}
        onConfirm={(date) => {
          // Confirming has to close the calendar here, since its visibility hangs on `isOpen`
          // alone. Cancelling closes it too, but leaves the value as it was.
          setIsOpen(false);
          onChange(date);
        }}
        onCancel={() => setIsOpen(false)}
      />
    </View>
  );
}

/**
 * The border is 1 wide even without an error, just transparent, so the box doesn't change its size
 * when an error colours it.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  field: { gap: 1.5 * spacing.xxs },
  label: { marginLeft: spacing.xs },
  box: {
    height: 55,
    justifyContent: 'center',
    paddingHorizontal: spacing.sm,
    borderWidth: 1,
    borderRadius: radius.lg,
    backgroundColor: colors.neutrals[50],
  },
}));
