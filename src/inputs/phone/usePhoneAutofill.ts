import { useState } from 'react';
import { type Country, findCountry } from './countries';
import { enterPhone } from './enterPhone';
import { toDialable } from './phoneMask';

type Options = {
  country?: Country;
  /** A number from another country arrived at once: the field changes over to it. */
  onCountryChange: (country: Country) => void;
  /** The national number that the field holds. */
  value: string;
};

/**
 * What happens to a phone number between the keyboard and the form. The owner lays its text into the mask while
 * `useMask` is set and the country is the US, and hands every change of the text to `handlePhoneChange`.
 */
export function usePhoneAutofill({ country, onCountryChange, value }: Options) {
  const [useMask, setUseMask] = useState(false);

  return {
    useMask,
    /** Without its mask a number is easier to fill in and to correct. */
    handleFocus: () => setUseMask(false),
    handlePhoneChange(text: string) {
      const phone = enterPhone({ nationalNumber: toDialable(value), useMask }, text, country);
      setUseMask(phone.useMask);

      const detected = phone.countryCode && findCountry(phone.countryCode);
      if (detected && detected !== country) onCountryChange(detected);

      const { displayValue, nationalNumber, callingCode } = phone;
      return { displayValue, nationalNumber, callingCode };
    },
  };
}
