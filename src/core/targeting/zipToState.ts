import { zipRanges } from './zipRanges.ts'; // the sandbox runs it as it is

const states = zipRanges.map(({ name, code, zips }) => ({
  state: [name, code] as const,
  ranges: zips.split(' ').map((range) => {
    const [first, last = first] = range.split('-').map(Number);
    return { first: first as number, last: last as number };
  }),
}));

/** The state's name and two-letter code, or undefined for a text that is no ZIP code in use. */
export function zipToState(zip: string): readonly [name: string, code: string] | undefined {
  if (zip.length !== 5) return undefined;
  const number = Number.parseInt(zip, 10);
  return states.find(({ ranges }) => ranges.some(({ first, last }) => number >= first && number <= last))?.state;
}
