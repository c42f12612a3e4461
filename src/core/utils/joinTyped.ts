/** What a student has typed, and which stored texts are nothing new to her: those that she had before her or saved. */
export type TypedText = {
  text: string;
  seen: ReadonlySet<string>;
  /** She has pressed "Save" and typed nothing since. */
  isSaved?: boolean;
};

/**
 * The text as she would save it now. What is stored may come late, after a sign-in or from another phone: then hers
 * follows it, for what she hasn't seen she doesn't mean to write over.
 */
export function joinTyped(typed: TypedText | undefined, stored: string): string {
  if (!typed) return stored;
  const hasSeenAll = !stored || stored === typed.text || typed.seen.has(stored);
  return hasSeenAll ? typed.text : [stored, typed.text].filter(Boolean).join('\n');
}

/** What is still hers alone: a text that she saved is not, once it is stored. What comes later takes its place. */
export const keepUnstored = (typed: TypedText | undefined, stored: string): TypedText | undefined =>
  typed?.isSaved && typed.text === stored ? undefined : typed;
