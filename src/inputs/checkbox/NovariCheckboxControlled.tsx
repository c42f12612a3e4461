/*
 * Connects the tick box to a field of the surrounding React Hook Form. No `control` is passed, so
 * a form provider must be above it. The form holds the value and supplies the error state and
 * message.
 */
import type { ComponentProps } from 'react';
import { useController } from 'react-hook-form';
import { NovariCheckbox } from './NovariCheckbox';

type Props = Omit<ComponentProps<typeof NovariCheckbox>, 'selected' | 'onChange'> & {
  /** The field of the surrounding form. */
  name: string;
  /** The caller says elsewhere what is wrong. */
  customHint?: boolean;
};

export function NovariCheckboxControlled({ name, customHint = false, ...checkboxProps }: Props) {
  const { field, fieldState } = useController({ name });
  return (
    <NovariCheckbox
      {...checkboxProps}
      selected={field.value}
      onChange={field.onChange}
      error={fieldState.invalid}
      hint={customHint ? undefined : fieldState.error?.message}
    />
  );
}
