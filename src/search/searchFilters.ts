/*
 * Turns the sheet's choices into filters for the search and names the active ones for display.
 * Both the clean-up and the list of names rest on the same test of what is active.
 */
import type { SearchFilters } from '@/inputs/search/SearchSchemas';
import { searchFilterOptions } from './searchFilterOptions';

const { SIZE_OPTIONS, SELECTIVITY_OPTIONS, CAMPUS_SETTING_OPTIONS, CONTROL_OPTIONS } = searchFilterOptions;

export type FilterName = keyof SearchFilters;
/**
 * This order is the one in which active filters are listed, whatever order they were chosen in.
 */
const names = ['campus_setting', 'college_size', 'selectivity', 'states', 'control', 'proximity'] as const;

/** "Pick on map" alone narrows nothing. */
const isActive = (filters: SearchFilters, name: FilterName) =>
  name === 'proximity' ? filters.proximity === true : filters[name] !== undefined;

export const getActiveFilters = (filters: SearchFilters | undefined): FilterName[] =>
  filters ? names.filter((name) => isActive(filters, name)) : [];

/** The filters as the search takes them, from what the sheet holds; none when nothing is chosen. */
export function toSearchFilters(chosen: SearchFilters): SearchFilters | undefined {
  // { proximity: false } ends here, as it has no active filter. Next to an active one, such as a
  // size, the false is kept and sent along.
  if (getActiveFilters(chosen).length === 0) return undefined;
  const { campus_setting, college_size, selectivity, states, control, proximity = false } = chosen;
  return { campus_setting, college_size, selectivity, states, control, proximity };
}

const labelOf = <Value>(options: readonly { value: Value; label: string }[], value: Value | undefined) =>
  options.find((option) => option.value === value)?.label ?? '';

/** What the bar under the search field says of an active filter. */
export function getFilterLabel(filters: SearchFilters, name: FilterName): string {
  const { college_size: [least, most] = [0, 0], campus_setting = [], states = [] } = filters;
  switch (name) {
    case 'college_size': {
      // A range gets the label of the option that holds it entirely: [1000, 2499] reads "1k-2.5k".
      // One that crosses a border, such as [500, 1500], fits no option and reads "500-1500".
      const size = SIZE_OPTIONS.find(({ value: [from, to] }) => least >= from && most <= to);
      return `Size ${size?.label ?? `${least}-${most}`}`;
    }
    case 'selectivity':
      return `Selectivity ${labelOf(SELECTIVITY_OPTIONS, filters.selectivity)}`;
    case 'campus_setting': {
      // Filtering the options and not the chosen values puts the labels in the options' order.
      const chosen = CAMPUS_SETTING_OPTIONS.filter(({ value }) => campus_setting.includes(value));
      return `Campus Setting ${chosen.map(({ label }) => label).join(', ')}`;
    }
    case 'control':
      return labelOf(CONTROL_OPTIONS, filters.control);
    case 'states':
      return `${states.length} states`;
    case 'proximity':
      return 'Close to home';
  }
}
