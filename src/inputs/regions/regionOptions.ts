import { DEFAULT_MAP_OPTIONS, type RegionName, type StateMapOption } from './StateMapOption';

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

/** Every state, with the named ones selected. They come last, in their own order, as after choosing them by hand. */
export function selectStates(names: readonly string[]): StateMapOption[] {
  const chosen = names.flatMap((name) => DEFAULT_MAP_OPTIONS.find((option) => option.name === name) ?? []);
  return [
    ...DEFAULT_MAP_OPTIONS.filter((option) => !chosen.includes(option)),
    ...chosen.map((option) => ({ ...option, selected: true })),
  ];
}
