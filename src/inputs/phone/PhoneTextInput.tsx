import {
  type ComponentProps,
  type ComponentRef,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useReducer,
  useRef,
} from 'react';
import { TextInput } from 'react-native';
import { layIntoPhoneMask } from './phoneMask';

type Input = ComponentRef<typeof TextInput>;

type Props = Omit<ComponentProps<typeof TextInput>, 'value' | 'ref'> & {
  ref?: Ref<Input>;
  /** The national number, without its country's code. */
  value: string;
  /** Shows the number as it is written in the US. */
  isMasked: boolean;
};

/** The text input of phone fields. */
export function PhoneTextInput({ ref, value, isMasked, onChange, ...props }: Props) {
  const input = useRef<Input>(null);
  useImperativeHandle(ref, () => input.current as Input);
  const text = isMasked ? layIntoPhoneMask(value) : value;

  // In a browser the caret jumps to the end when the mask rewrites the text: it goes back behind its digit.
  const digitsBeforeCaret = useRef<number>(undefined);
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  useLayoutEffect(() => {
    const count = digitsBeforeCaret.current;
    if (count === undefined) return;
    digitsBeforeCaret.current = undefined;
    const caret = /\d/.test(text) ? endOfDigits(text, count) : text.length;
    (input.current as unknown as HTMLInputElement | null)?.setSelectionRange?.(caret, caret);
  });

  return (
    <TextInput
      placeholder="(219)-555-0114"
      keyboardType="phone-pad"
      inputMode="tel"
      autoComplete="tel"
      textContentType="telephoneNumber"
      autoCorrect={false}
      allowFontScaling={false}
      maxLength={20}
      {...props}
      ref={input}
      value={text}
      onChange={(event) => {
        const field = event.target as unknown as Partial<HTMLInputElement>;
        const { selectionStart: caret, value: typed = '' } = field;
        if (typeof caret === 'number' && caret < typed.length) {
          digitsBeforeCaret.current = typed.slice(0, caret).replace(/\D/g, '').length;
          // who deletes a character of the mask changes no number, so nobody else would
          drawAgain();
        }
        onChange?.(event);
      }}
    />
  );
}

/** The place right behind the digit of that number. */
function endOfDigits(text: string, count: number): number {
  let position = 0;
  for (let found = 0; found < count && position < text.length; position++) {
    if (/\d/.test(text.charAt(position))) found++;
  }
  return position;
}
