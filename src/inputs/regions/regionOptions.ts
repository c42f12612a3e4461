import type { RegionName, StateMapOption } from './StateMapOption';

export type RegionEntry = { region: RegionName; states: StateMapOption[] };

/** The list by region, each in the place of its first row. The rows stay the list's own. */
export function groupByRegion(options: readonly StateMapOption[]): RegionEntry[] {
  const regions = new Set(options.map(({ region }) => region));
  return [...regions].map((region) => ({ region, states: options.filter((option) => option.region === region) }));
}

/**
 * Switches a whole region on or off; its rows move to the end, so that the list tells what was chosen last.
 * Null while only some of its states are selected: that choice was made state by state and stays.
 */
export function toggleRegion(options: readonly StateMapOption[], region: RegionName): StateMapOption[] | null {
  const members = options.filter((option) => option.region === region);
  const isUniform = members.every(({ selected }) => selected === members[0]?.selected);
  if (!isUniform) return null;
  return [
    ...options.filter((option) => option.region !== region),
    ...members.map((option) => ({ ...option, selected: !option.selected })),
  ];
}
