/** A record as one route parameter. Parentheses would read as a route group, so they are escaped too. */
export function writeParams(record: unknown): string {
  return encodeURIComponent(JSON.stringify(record)).replace(/\(/g, '%28').replace(/\)/g, '%29');
}

/** For `navigate`, which takes one layer of escapes off on the way. */
export function writeParamsForNavigate(record: unknown): string {
  return writeParams(record).replace(/%/g, '%25');
}

/**
 * Reads what either form has become on its way through the router, which removes none, one or two layers of escapes.
 * The text is tried as it is first: decoding a record that is readable already would break on a "%" in its texts.
 */
export function readParams<Params extends object>(text: unknown): Partial<Params> {
  if (typeof text !== 'string' || text === 'undefined') return {};
  let form = text;
  let failure: unknown;
  for (let layers = 0; layers <= 2; layers++) {
    try {
      return JSON.parse(form);
    } catch (error) {
      failure = error;
    }
    try {
      form = decodeURIComponent(form);
    } catch {
      break;
    }
  }
  console.error('Error deserializing params');
  console.error({ e: failure });
  return {};
}

/**
 * What an address such as "/school/[id]/rating" still needs: from the record, or as on the page that it is opened from.
 * Without them the text "[id]" would stay in the address, and the next page would load everything again.
 */
export function readPatternParams(
  pathname: string,
  record: Record<string, unknown>,
  current: Record<string, string | string[] | undefined>,
): Record<string, string> {
  const names = [...pathname.matchAll(/\[(\w+)\]/g)].map(([, name]) => name as string);
  const values = names.map((name) => [
    name,
    record[name] ?? (name === 'id' ? record.entityId : undefined) ?? current[name],
  ]);
  return Object.fromEntries(
    values.filter(([, value]) => value !== undefined).map(([name, value]) => [name, String(value)]),
  );
}
