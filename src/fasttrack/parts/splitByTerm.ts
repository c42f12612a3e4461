type TermPart = { text: string; isTerm: boolean; start: number };

/** A text cut where the searched term stands in it, in capitals or not. */
export function splitByTerm(text: string, term: string): TermPart[] {
  const parts: TermPart[] = [];
  const searched = term.toLowerCase();
  const lower = text.toLowerCase();
  let start = 0;
  while (start < text.length) {
    const found = searched ? lower.indexOf(searched, start) : -1;
    const end = found < 0 ? text.length : found;
    if (end > start) parts.push({ text: text.slice(start, end), isTerm: false, start });
    if (found >= 0) parts.push({ text: text.slice(found, found + searched.length), isTerm: true, start: found });
    start = found < 0 ? end : found + searched.length;
  }
  return parts;
}
