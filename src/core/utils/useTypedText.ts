import { useState } from 'react';
import { joinTyped, keepUnstored, type TypedText } from './joinTyped';

/** The text of a field in which a student changes what is stored. */
export function useTypedText(stored: string) {
  const [lastTyped, setTyped] = useState<TypedText>();
  const typed = keepUnstored(lastTyped, stored);
  if (typed !== lastTyped) setTyped(typed);
  const text = joinTyped(typed, stored);
  return {
    text,
    setText: (next: string) => setTyped({ text: next, seen: new Set(typed?.seen).add(stored) }),
    /** To be called at the press on "Save": she may type on before the text is stored and read again. */
    markSaved: () => setTyped(typed && { text, seen: new Set(typed.seen).add(stored).add(text), isSaved: true }),
  };
}
