import { useState } from 'react';
import { joinTyped, type TypedText } from './joinTyped';

/** The text of a field in which a student changes what is stored. */
export function useTypedText(stored: string) {
  const [typed, setTyped] = useState<TypedText>();
  const text = joinTyped(typed, stored);
  return {
    text,
    setText: (next: string) => setTyped({ text: next, seen: new Set(typed?.seen).add(stored) }),
    /** To be called at the press on "Save": she may type on before the text is stored and read again. */
    markSaved: () => setTyped(typed && { text, seen: new Set(typed.seen).add(stored).add(text) }),
  };
}
