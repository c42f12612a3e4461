/** The parameters after "?" and after "#". Where a name stands in both, the one after "#" holds. */
export function readAddressParameters(address: string): Record<string, string> {
  const [beforeFragment = '', fragment = ''] = split(address, '#');
  const [, query = ''] = split(beforeFragment, '?');
  return Object.fromEntries([...new URLSearchParams(query), ...new URLSearchParams(fragment)]);
}

function split(text: string, mark: string): string[] {
  const at = text.indexOf(mark);
  return at === -1 ? [text] : [text.slice(0, at), text.slice(at + 1)];
}
