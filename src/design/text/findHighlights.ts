/**
 * What the eye should find first in a text: words between double asterisks, and the label with which a line begins
 * ("Notification: …"), with or without a bullet before it.
 */
const HIGHLIGHT = /(\*\*[^*]+\*\*|(?<=^[•\s]*)\p{L}[^.,:;!?()\n]{0,40}:(?=\s))/mu;

type TextPart = { text: string; isHighlighted: boolean };

/** The text in its order, without the asterisks. */
export function findHighlights(text: string): TextPart[] {
  return text
    .split(HIGHLIGHT)
    .map((part, index) => ({ text: part.replace(/^\*\*|\*\*$/g, ''), isHighlighted: index % 2 === 1 }))
    .filter((part) => part.text !== '');
}
