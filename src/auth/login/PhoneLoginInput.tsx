/*
 * Draws a phone field with a country button and ties it to the surrounding form. Two values are
 * kept side by side: the national number shown in the box, which is local state, and the whole
 * number with its calling code, which goes to the form. Typed text passes through
 * handlePhoneChange, then into the local state, then through write. Picking a country empties
 * both, and the form's error comes back as the hint below the box.
 */
import { type ComponentProps, type Ref, useRef, useState } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { Pressable, type TextInputInstance, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { useFieldHint } from '@/design/fields/useFieldHint';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { CountryFlag } from '@/inputs/phone/CountryFlag';
import { CountryPicker } from '@/inputs/phone/CountryPicker';
import { findCountry } from '@/inputs/phone/countries';
import { PhoneTextInput } from '@/inputs/phone/PhoneTextInput';
import { usePhoneAutofill } from '@/inputs/phone/usePhoneAutofill';

const { brand, neutrals, error: errorColors } = lightTheme.colors;

type Props = Pick<ComponentProps<typeof PhoneTextInput>, 'tabIndex' | 'submitBehavior' | 'onSubmitEditing'> & {
  ref?: Ref<TextInputInstance>;
  /** The field of the surrounding form. It gets the whole number, such as "+12195550114". */
  name: string;
  label?: string;
};

/** The phone field of sign-in. It starts empty, whatever the form holds. */
export function PhoneLoginInput({ ref, name, label, ...inputProps }: Props) {
  const { setValue, formState } = useFormContext();
  const { field, fieldState } = useController({ name });
  // The rest of the component allows for a missing country: then the country button isn't drawn
  // and the mask is off.
  const [country, setCountry] = useState(() => findCountry('US'));
  // What the box shows, for example "2195550114" while the form holds "+12195550114". Nothing here
  // reads the form's value back, so a number set from outside doesn't appear in the box.
  const [nationalNumber, setNationalNumber] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const picker = useRef<SheetHandle>(null);
  const { useMask, handleFocus, handlePhoneChange } = usePhoneAutofill({
    country,
    onCountryChange: setCountry,
    value: nationalNumber,
  });

  const hint = fieldState.error?.message;
  const { hintId, hintProps } = useFieldHint(hint, fieldState.invalid);

  // setValue doesn't check by itself. Until the first submit a half-typed number raises no error;
  // from then on each change is checked at once, so that the error goes as soon as the number is
  // right.
  const write = (number: string) =>
    setValue(name, number, { shouldValidate: formState.isSubmitted, shouldDirty: true });
  // An error wins over focus. The idle border is transparent rather than absent, so the box keeps
  // its size when the colour changes.
  const borderColor = fieldState.invalid ? errorColors[500] : isFocused ? brand.solidBlack : 'transparent';

  return (
    <View style={styles.field}>
      {label ? (
        <NovariText type="body" size="md" weight="medium" style={styles.indented}>
          {label}
        </NovariText>
      ) : null}
      <View style={[styles.box, { borderColor, backgroundColor: isFocused ? brand.white : neutrals[50] }]}>
        {country && (
          <Pressable
            role="button"
            aria-label={`Country: ${country.name}, +${country.callingCode}`}
            aria-haspopup="dialog"
            hitSlop={{ top: 16, bottom: 16, left: 16, right: 4 }}
            tabIndex={inputProps.tabIndex}
            onPress={() => picker.current?.present()}
            style={styles.country}
          >
            <CountryFlag country={country.cca2} />
            <IconIndex.ArrowDown width={14} height={14} color={neutrals[500]} />
            <NovariText type="body" size="md" weight="regular" color={neutrals[500]}>
              {`+${country.callingCode}`}
            </NovariText>
          </Pressable>
        )}
        <PhoneTextInput
          aria-label={label ?? 'Phone number'}
          {...hintProps}
          placeholderTextColor={neutrals[400]}
          {...inputProps}
          ref={(input) => {
            // The form needs the input to be able to focus it on an error, as LoginStep asks with
            // shouldFocus. The parent's ref is served as well, be it a function or an object.
            field.ref(input);
            if (typeof ref === 'function') ref(input);
            else if (ref) ref.current = input;
          }}
          value={nationalNumber}
          isMasked={useMask && country?.cca2 === 'US'}
          onChangeText={(text) => {
            // The calling code comes from this result and not from the country above, which keeps
            // its old value until the next render even if the text has just changed it. Code 1
            // with "2195550114" is written as "+12195550114".
            const phone = handlePhoneChange(text);
            setNationalNumber(phone.nationalNumber);
            // an emptied field holds no number, not a calling code alone
            write(phone.nationalNumber && `+${phone.callingCode}${phone.nationalNumber}`);
          }}
          onFocus={() => {
            setIsFocused(true);
            handleFocus();
          }}
          onBlur={() => {
            setIsFocused(false);
            // Passes the blur on to the form, which otherwise wouldn't learn that the field was
            // touched.
            field.onBlur();
          }}
          style={styles.text}
        />
      </View>
      {hint ? (
        <NovariText
          id={hintId}
          type="body"
          size="sm"
          color={errorColors[700]}
          selectable
          aria-live="polite"
          style={styles.indented}
        >
          {hint}
        </NovariText>
      ) : null}
      <CountryPicker
        ref={picker}
        selected={country?.cca2}
        onSelect={(chosen) => {
          setCountry(chosen);
          // Box and form have to be emptied together: otherwise the form would keep the number
          // with the former calling code while the button shows the new country.
          setNationalNumber('');
          write('');
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  field: { width: '100%', gap: 6 },
  indented: { marginLeft: spacing.xs },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 55,
    paddingHorizontal: spacing.sm,
    gap: spacing.xs,
    borderWidth: 1,
    borderRadius: radius.lg,
  },
  country: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  text: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    fontFamily: FontIndex.DMSans.Regular_400,
    fontSize: 16,
    color: colors.brand.solidBlack,
    _web: { outlineStyle: 'none' },
  },
}));
