/** Takes the entry out, or adds it at the end: a list keeps the order in which its entries were chosen. */
export function toggle<Entry>(list: readonly Entry[], entry: Entry): Entry[] {
  return list.includes(entry) ? list.filter((other) => other !== entry) : [...list, entry];
}

/** What an earlier answer holds, as far as it is still on offer. */
export function keepKnown(answer: unknown, table: object): string[] {
  return Array.isArray(answer) ? answer.filter((id) => typeof id === 'string' && Object.hasOwn(table, id)) : [];
}
