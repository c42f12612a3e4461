import type { ReactionType } from '@/services/prompts/ReactionType';
import type { InterestRow } from './mapPrompts';

/** None stands for a card that was skipped. */
export type InterestReaction = ReactionType | undefined;
export type InterestSort = { by: 'date' | 'title' | 'category'; isDescending: boolean };
export type InterestView = {
  reactions: readonly InterestReaction[];
  /** An empty list narrows nothing. */
  domains: readonly string[];
  /** Without one the cards keep the feed's order. */
  sort?: InterestSort;
};

export const initialView: InterestView = {
  reactions: ['IMPORTANT', 'NOT_IMPORTANT', 'EXTRA_IMPORTANT', undefined],
  domains: [],
  sort: { by: 'date', isDescending: false },
};

/** The rows that pass, in their order; equal ones stay as they came. */
export function viewInterests(rows: readonly InterestRow[], { reactions, domains, sort }: InterestView): InterestRow[] {
  const shown = rows.filter(
    ({ reaction, domain }) => reactions.includes(reaction) && (domains.length === 0 || domains.includes(domain)),
  );
  if (!sort) return shown;
  const direction = sort.isDescending ? -1 : 1;
  const textOf = (row: InterestRow) => row[sort.by] ?? '';
  // dates need no alphabet, which on a phone takes long for thousands of rows
  const compare = (one: string, other: string) =>
    sort.by === 'date' ? Number(one > other) - Number(one < other) : one.localeCompare(other);
  return shown.sort((one, other) => direction * compare(textOf(one), textOf(other)));
}

/** Every domain of the student's cards once, A to Z. */
export const getDomains = (rows: readonly InterestRow[]): string[] =>
  [...new Set(rows.map(({ domain }) => domain))].filter(Boolean).sort((one, other) => one.localeCompare(other));

/** What other pages ask for when they open the list: careers, or everything else. */
export function getDefaultDomains(filter: string | undefined, rows: readonly InterestRow[]): string[] {
  if (filter === 'Career') return ['Career'];
  return filter === 'Interests' ? getDomains(rows).filter((domain) => domain !== 'Career') : [];
}

const columns = ['date', 'title', 'category'] as const;

/** Order and domains for the address of another list. A domain may hold a comma: the list travels as JSON. */
export const buildQueryParams = ({ domains, sort }: InterestView): Record<string, string> => ({
  ...(sort && { sort_by: sort.by, sort_order: sort.isDescending ? 'desc' : 'asc' }),
  ...(domains.length > 0 && { filter_domain: JSON.stringify(domains) }),
});

/** What an address says of them. What can't be read narrows and sorts nothing. */
export function readQueryParams(params: Record<string, unknown>): Pick<InterestView, 'domains' | 'sort'> {
  const by = columns.find((column) => column === params.sort_by);
  return {
    domains: readList(params.filter_domain),
    sort: by && params.sort_order ? { by, isDescending: params.sort_order === 'desc' } : undefined,
  };
}

function readList(text: unknown): string[] {
  try {
    const list = JSON.parse(String(text));
    return Array.isArray(list) ? list.map(String) : [];
  } catch {
    return [];
  }
}
