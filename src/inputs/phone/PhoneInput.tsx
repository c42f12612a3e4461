/*
 * Joins a country button and a number field into one phone input. The displayed text belongs to
 * the owner and returns as `value`, while the country and the national number are kept here, since
 * the full number is built from them. Typed text runs through `usePhoneAutofill`, which is also
 * given the setter for the country. An effect then reports the calling code and the full number.
 * Choosing in the picker empties the number and switches the country in one go.
 */
import { type ComponentProps, type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { IconIndex } from '@/design/assets/IconIndex';
import { useFieldHint } from '@/design/fields/useFieldHint';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { BodyText } from '@/design/text/BodyText';
import { Space } from '@/design/theme/Space';
import { CountryFlag } from './CountryFlag';
import { CountryPicker } from './CountryPicker';
import { type Country, findCountry } from './countries';
import { InputStyles } from './InputStyles';
import { PhoneTextInput } from './PhoneTextInput';
import { usePhoneAutofill } from './usePhoneAutofill';

export type PhoneChange = {
  /** Such as "+12195550114". */
  fullPhoneNumber: string;
  country: Country;
};

type InformationModal = { show: (information: { title: string; body: string }) => void };

type Props = Omit<ComponentProps<typeof PhoneTextInput>, 'value' | 'isMasked' | 'onChangeText'> & {
  /** The national number. The owner holds it and takes it from `onChangeText`. */
  value?: string;
  /** Counts when the field appears. */
  defaultCountry?: string;
  /** Three empty texts when another country was chosen. */
  onChangeText?: (displayValue: string, nationalNumber: string, typedText: string) => void;
  /** The country's calling code with its plus sign. */
  onCodeChanged?: (callingCode: string) => void;
  /** The whole number, each time that it changes and isn't empty. */
  onPhoneChanged?: (phone: PhoneChange) => void;
  /**
   * Shows the tick as told; the number isn't tested here. The tick takes the place of the
   * `tooltip` button when both are given.
   */
  showValidCheck?: boolean;
  hasError?: boolean;
  /**
   * Appears just while `hasError` is set.
   */
  errorMessage?: string;
  tooltip?: { modalRef: RefObject<InformationModal | null>; title: string; body: string };
};

/** A phone number of any country. A number that is pasted or filled in brings its country along. */
export function PhoneInput({
  value = '',
  defaultCountry = 'US',
  onChangeText,
  onCodeChanged,
  onPhoneChanged,
  showValidCheck = false,
  hasError = false,
  errorMessage,
  tooltip,
  style,
  onFocus,
  onBlur,
  ...inputProps
}: Props) {
  const picker = useRef<SheetHandle>(null);
  // If no country is found, the country button is left out and the effect below reports nothing.
  const [country, setCountry] = useState(() => findCountry(defaultCountry));
  // Starts empty even when `value` doesn't, and is set by typing or by a choice in the picker. A
  // number that the owner passes in is therefore not reported until its text changes.
  const [nationalNumber, setNationalNumber] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const hint = hasError ? errorMessage : undefined;
  const { hintId, hintProps } = useFieldHint(hint, hasError);
  const { useMask, handleFocus, handlePhoneChange } = usePhoneAutofill({
    country,
    onCountryChange: setCountry,
    value,
  });

  // An effect event reads the newest callbacks without being a dependency, so an owner who passes
  // new functions on a render isn't notified again for that. Partial numbers are reported too:
  // code 1 with "219" gives "+1219".
  const report = useEffectEvent((current: Country, number: string) => {
    onCodeChanged?.(`+${current.callingCode}`);
    if (number) onPhoneChanged?.({ fullPhoneNumber: `+${current.callingCode}${number}`, country: current });
  });
  // Runs after the first render as well, so the owner learns the calling code before anything is
  // typed. Emptying the number reports the code again, but no phone.
  useEffect(() => {
    if (country) report(country, nationalNumber);
  }, [country, nationalNumber]);

  // The order of the field's props matters: `inputProps` can replace the label, the hint props and
  // the placeholder colour set before it, but not the value, mask and handlers after it. The mask
  // applies to the US alone.
  return (
    <View style={styles.field}>
      <View
        style={[
          InputStyles.container,
          (value !== '' || isFocused) && InputStyles.valueContainer,
          hasError && InputStyles.errorContainer,
        ]}
      >
        {country && (
          <Pressable
            role="button"
            aria-label={`Country: ${country.name}, +${country.callingCode}`}
            aria-haspopup="dialog"
            hitSlop={{ top: 16, bottom: 16, left: 24, right: 4 }}
            onPress={() => picker.current?.present()}
            style={styles.country}
          >
            <CountryFlag country={country.cca2} />
            <IconIndex.ArrowDown width={16} height={16} color={ColorIndex.grey600} />
            <Space mr={5} />
            <BodyText size="md" color={ColorIndex.grey500}>
              {`+${country.callingCode}`}
            </BodyText>
          </Pressable>
        )}
        <PhoneTextInput
          aria-label="Phone number"
          {...hintProps}
          placeholderTextColor={ColorIndex.grey500}
          {...inputProps}
          value={value}
          isMasked={useMask && country?.cca2 === 'US'}
          onChangeText={(text) => {
            // One result feeds both sides: the national number is kept for the report, and the
            // display text goes to the owner, who has to pass it back as `value` for the field to
            // show it.
            const change = handlePhoneChange(text);
            setNationalNumber(change.nationalNumber);
            onChangeText?.(change.displayValue, change.nationalNumber, text);
          }}
          onFocus={(event) => {
            // The caller's `onFocus` and `onBlur` are taken out of the props and called here; left
            // in `inputProps`, they would be overwritten.
            setIsFocused(true);
            handleFocus();
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          style={[InputStyles.input, style, showValidCheck && styles.besideCheck]}
        />
        {showValidCheck ? (
          <View style={styles.check}>
            <IconIndex.Check width={20} height={20} color={ColorIndex.green600} />
          </View>
        ) : tooltip ? (
          <Pressable
            role="button"
            aria-label={tooltip.title}
            hitSlop={15}
            onPress={() => tooltip.modalRef.current?.show({ title: tooltip.title, body: tooltip.body })}
          >
            <IconIndex.InfoCircle width={15} height={15} color={ColorIndex.grey600} />
          </Pressable>
        ) : null}
      </View>
      {hint ? (
        <BodyText id={hintId} size="sm" color={ColorIndex.red600} customTextStyle={styles.error} aria-live="polite">
          {hint}
        </BodyText>
      ) : null}
      <CountryPicker
        ref={picker}
        selected={country?.cca2}
        onSelect={(chosen) => {
          // React batches these changes, so the effect sees the new country together with the
          // empty number. Without the reset, the old digits would be reported under the new
          // calling code.
          onChangeText?.('', '', '');
          setNationalNumber('');
          setCountry(chosen);
        }}
      />
    </View>
  );
}

/**
 * The tick is positioned absolutely and takes up no room in the row, so `besideCheck` pads the
 * text to keep digits from running under it.
 */
const styles = StyleSheet.create({
  field: { minHeight: 56 },
  country: { flexDirection: 'row', alignItems: 'center', marginRight: 10 },
  besideCheck: { paddingRight: 20 },
  check: { position: 'absolute', right: 15 },
  error: { marginLeft: 24 },
});
