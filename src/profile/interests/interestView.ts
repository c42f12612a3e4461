import type { ReactionType } from '@/services/prompts/ReactionType';
import type { InterestRow } from './mapPrompts';

/** None stands for a card that was skipped. */
export type InterestReaction = ReactionType | undefined;
export type InterestSort = { by: 'date' | 'title' | 'category'; isDescending: boolean };
export type InterestView = {
  reactions: readonly InterestReaction[];
  /** An empty list narrows nothing. */
  domains: readonly string[];
  sort: InterestSort;
};

export const initialView: InterestView = {
  reactions: ['IMPORTANT', 'NOT_IMPORTANT', 'EXTRA_IMPORTANT', undefined],
  domains: [],
  sort: { by: 'date', isDescending: false },
};

/** The rows that pass, in their order; equal ones stay as they came. */
export function viewInterests(rows: readonly InterestRow[], { reactions, domains, sort }: InterestView): InterestRow[] {
  const direction = sort.isDescending ? -1 : 1;
  const textOf = (row: InterestRow) => row[sort.by] ?? '';
  return rows
    .filter(
      ({ reaction, domain }) => reactions.includes(reaction) && (domains.length === 0 || domains.includes(domain)),
    )
    .sort((one, other) => direction * textOf(one).localeCompare(textOf(other)));
}

/** Every domain of the student's cards once, A to Z. */
export const getDomains = (rows: readonly InterestRow[]): string[] =>
  [...new Set(rows.map(({ domain }) => domain))].filter(Boolean).sort((one, other) => one.localeCompare(other));

/** What other pages ask for when they open the list: careers, or everything else. */
export function getDefaultDomains(filter: string | undefined, rows: readonly InterestRow[]): string[] {
  if (filter === 'Career') return ['Career'];
  return filter === 'Interests' ? getDomains(rows).filter((domain) => domain !== 'Career') : [];
}

/** Order and domains for the address of another list. */
export const writeView = ({ domains, sort }: InterestView): string => JSON.stringify({ domains, sort });

/** What an address says of them; the given order of the cards when it says nothing that can be read. */
export function readView(text: unknown): Partial<Pick<InterestView, 'domains' | 'sort'>> {
  try {
    const { domains, sort } = JSON.parse(String(text));
    const isSort = ['date', 'title', 'category'].includes(sort?.by);
    return {
      ...(Array.isArray(domains) && { domains: domains.map(String) }),
      ...(isSort && { sort: { by: sort.by, isDescending: sort.isDescending === true } }),
    };
  } catch {
    return {};
  }
}
