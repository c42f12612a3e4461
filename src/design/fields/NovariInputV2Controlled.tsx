import { useController } from 'react-hook-form';
import { NovariInputV2 } from './NovariInputV2';
import type { NovariInputV2Props } from './NovariInputV2.types';

type Props = Omit<NovariInputV2Props, 'value' | 'setValue' | 'status' | 'onBlur'> & {
  /** The field of the surrounding form. */
  name: string;
  /** The caller draws the line under the field, such as a counter. */
  customHint?: boolean;
};

/** A text field that belongs to a form, and tells what the form finds wrong with it. */
export function NovariInputV2Controlled({ name, customHint = false, ref, ...inputProps }: Props) {
  const { field, fieldState } = useController({ name });
  return (
    <NovariInputV2
      {...inputProps}
      ref={(input) => {
        // the form moves the focus to the first field that it refuses
        field.ref(input);
        if (typeof ref === 'function') ref(input);
        else if (ref) ref.current = input;
      }}
      value={field.value}
      setValue={field.onChange}
      onBlur={field.onBlur}
      status={fieldState.invalid ? 'error' : undefined}
      hint={customHint ? undefined : fieldState.error?.message}
    />
  );
}
