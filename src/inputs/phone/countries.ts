import { getCountryCallingCode } from 'libphonenumber-js/min';
import { countryNames } from './countryNames';

/** Two letters, such as "US". */
export type CountryCode = keyof typeof countryNames;

export type Country = {
  cca2: CountryCode;
  name: string;
  /** Digits only, such as "1". */
  callingCode: string;
};

let cached: readonly Country[] | undefined;

/** Every country with a calling code, by name: one and the same list, made when it is first needed. */
export function getCachedCountries(): readonly Country[] {
  cached ??= Object.entries(countryNames).map(([code, name]) => {
    const cca2 = code as CountryCode;
    return { cca2, name, callingCode: getCountryCallingCode(cca2) };
  });
  return cached;
}

export function findCountry(code?: string): Country | undefined {
  return getCachedCountries().find(({ cca2 }) => cca2 === code);
}
