/*
 * Connects the date field to a form: value and changes go through the form's field, and its
 * validation result becomes the error colour and hint.
 */
import type { ComponentProps } from 'react';
import { useController } from 'react-hook-form';
import { NovariDatePicker } from './NovariDatePicker';

type Props = Omit<ComponentProps<typeof NovariDatePicker>, 'value' | 'onChange'> & {
  /** The field of the surrounding form. */
  name: string;
  /** The caller says elsewhere what is wrong. */
  customHint?: boolean;
};

export function NovariDatePickerControlled({ name, customHint = false, ...pickerProps }: Props) {
  // No `control` is passed, so a form provider has to surround this component.
  const { field, fieldState } = useController({ name });
  return (
    <NovariDatePicker
      {...pickerProps}
      value={field.value}
      onChange={field.onChange}
      error={fieldState.invalid}
      hint={customHint ? undefined : fieldState.error?.message}
    />
  );
}
