/** A nested record as query text: { a: { b: ['x'] } } is written a[b][0]=x, percent-encoded. Missing values are left out. */
export function toBracketQuery(parameters: object): string {
  const write = (value: unknown, key: string): string[] => {
    if (value === undefined) return [];
    if (typeof value !== 'object' || value === null) {
      return [`${encodeURIComponent(key)}=${encodeURIComponent(String(value ?? ''))}`];
    }
    return Object.entries(value).flatMap(([name, member]) => write(member, key ? `${key}[${name}]` : name));
  };
  return write(parameters, '').join('&');
}
