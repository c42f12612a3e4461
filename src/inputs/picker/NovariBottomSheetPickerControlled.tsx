/*
 * Ties the picker to one field of a form: the field's value goes in as the selected option, a
 * choice goes to the field's `onChange`, and the message of its error appears below the picker.
 * The form stores the option as it is, not its key.
 */
import { useController } from 'react-hook-form';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariInputV2Hint } from '@/design/fields/NovariInputV2Hint';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { NovariBottomSheetPicker } from './NovariBottomSheetPicker';
import type { PickerProps } from './NovariBottomSheetPicker.types';

/**
 * The form supplies these two, so an owner can't pass a choice that contradicts it.
 */
type Props<Option> = Omit<PickerProps<Option>, 'selected' | 'onSelect'> & {
  /** The field of the surrounding form; it holds the chosen option itself. */
  name: string;
  placeholder?: string;
  /**
   * Also the heading of the sheet when there is no `title`.
   */
  label?: string;
  hint?: string;
};

/** A picker that belongs to a form, with a label above it and help below. */
export function NovariBottomSheetPickerControlled<Option>({ name, label, hint, title, ...picker }: Props<Option>) {
  // Without a `control` the hook takes the form from context, so a `FormProvider` has to stand
  // above this component.
  const { field, fieldState } = useController({ name });
  return (
    <View style={styles.field}>
      {label ? (
        <NovariText type="body" size="md" weight="medium" style={styles.label}>
          {label}
        </NovariText>
      ) : null}
      <NovariBottomSheetPicker
        {...picker}
        title={title ?? label}
        selected={field.value as Option | undefined}
        onSelect={field.onChange}
        error={fieldState.error?.message}
      />
      <NovariInputV2Hint hint={hint} color={lightTheme.colors.neutrals[600]} />
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  field: { width: '100%', gap: 6 },
  label: { marginLeft: theme.spacing.xs },
}));
