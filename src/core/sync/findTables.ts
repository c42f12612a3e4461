/**
 * The tables after each FROM and JOIN of a query, for whoever watches it. Left to find them out, the engine asks the
 * database twice for each query, just when the first page wants its data.
 */
export function findTables(query: string): string[] {
  return Array.from(query.matchAll(/\b(?:FROM|JOIN)\s+(\w+)/gi), ([, table = '']) => table);
}
