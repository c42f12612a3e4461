/** What a student has typed, and the stored text that she had before her. */
export type TypedText = { text: string; over: string };

/**
 * The text as she would save it now. What is stored may come late, after a sign-in or from another phone: then hers
 * follows it, for what she hasn't seen she doesn't mean to write over.
 */
export function joinTyped(typed: TypedText | undefined, stored: string): string {
  if (!typed) return stored;
  const hasSeenAll = [typed.over, typed.text, ''].includes(stored);
  return hasSeenAll ? typed.text : [stored, typed.text].filter(Boolean).join('\n');
}
