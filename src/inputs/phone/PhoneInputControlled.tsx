import { parsePhoneNumberFromString } from 'libphonenumber-js/min';
import { useState } from 'react';
import { useController } from 'react-hook-form';
import { PhoneInput } from './PhoneInput';

/** For a form's schema: whether a whole number, such as "+12195550114", can exist. */
export const isValidPhone = (text: string): boolean => parsePhoneNumberFromString(text)?.isValid() ?? false;

/** A phone number that belongs to a form. The form's field holds the whole number, or nothing. */
export function PhoneInputControlled({ name }: { name: string }) {
  const { field, fieldState } = useController({ name });
  const [stored] = useState(() => parsePhoneNumberFromString(String(field.value ?? '')));
  const [shown, setShown] = useState<string>(stored?.nationalNumber ?? '');

  return (
    <PhoneInput
      defaultCountry={stored?.country}
      value={shown}
      onChangeText={(_, national) => {
        setShown(national);
        // an emptied field, or one with a new country, reports no number of its own
        if (!national) field.onChange('');
      }}
      onPhoneChanged={({ fullPhoneNumber }) => field.onChange(fullPhoneNumber)}
      onBlur={field.onBlur}
      hasError={fieldState.invalid}
      errorMessage={fieldState.error?.message}
    />
  );
}
