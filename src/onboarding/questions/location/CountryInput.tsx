/*
 * Shows the chosen country, or a placeholder, in a pressable field that opens a sheet of
 * countries. The field keeps no choice of its own: picking a country reports its code to the
 * caller, which has to pass it back as value before the field changes.
 */
import { useRef } from 'react';
import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { CountryFlag } from '@/inputs/phone/CountryFlag';
import { CountryPicker } from '@/inputs/phone/CountryPicker';
import { type CountryCode, findCountry } from '@/inputs/phone/countries';

type Props = {
  /** Two letters, or empty. */
  value: string;
  onCountryChanged: (code: CountryCode) => void;
  /** Shows that the choice is fine. */
  icon?: boolean;
  /**
   * Goes straight to the picker. The field itself still shows an excluded country if value names
   * one.
   */
  excludeCountries?: readonly CountryCode[];
  placeholder?: string;
};

const { neutrals, success } = lightTheme.colors;

/** A field for a country, which is chosen in a sheet. */
export function CountryInput({
  value,
  onCountryChanged,
  icon = false,
  excludeCountries,
  placeholder = 'Select your country',
}: Props) {
  // The sheet is opened by calling present on this ref, so no state here tells whether it is open.
  const picker = useRef<SheetHandle>(null);
  // A code without a country counts as nothing chosen: the field then shows the placeholder in a
  // paler colour, with no flag and no success mark, even if icon is set.
  const country = findCountry(value);
  const text = country?.name ?? placeholder;

  // The 'US' that stands in for a missing country goes to the picker only. The field still shows
  // its placeholder, and the caller hears of a country only through onSelect.
  return (
    <>
      <Pressable
        role="button"
        aria-label={`Country: ${text}`}
        aria-haspopup="dialog"
        onPress={() => picker.current?.present()}
        style={({ pressed }) => [styles.field, pressed && styles.pressed]}
      >
        {country && <CountryFlag country={country.cca2} />}
        <IconIndex.ArrowDown width={16} height={16} color={neutrals[300]} />
        <NovariText type="body" size="md" weight="regular" color={neutrals[country ? 900 : 400]} style={styles.text}>
          {text}
        </NovariText>
        {icon && country && <IconIndex.v2.InputSuccess width={20} height={20} color={success[500]} />}
      </Pressable>
      <CountryPicker
        ref={picker}
        selected={country?.cca2 ?? 'US'}
        excludeCountries={excludeCountries}
        hideCallingCodes
        onSelect={({ cca2 }) => onCountryChanged(cca2)}
      />
    </>
  );
}

const styles = StyleSheet.create(({ colors, opacity, radius, spacing }) => ({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    minHeight: 56,
    paddingHorizontal: spacing.sm,
    borderWidth: 1,
    borderColor: colors.neutrals[200],
    borderRadius: radius.lg,
    backgroundColor: colors.brand.white,
  },
  pressed: { opacity: opacity[70] },
  text: { flex: 1 },
}));
