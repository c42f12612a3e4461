import {
  type ColumnDef,
  type ColumnFiltersState,
  columnFacetingFeature,
  columnFilteringFeature,
  createFacetedRowModel,
  createFacetedUniqueValues,
  createFilteredRowModel,
  createSortedRowModel,
  type FilterFn,
  rowSortingFeature,
  type SortingState,
  tableFeatures,
} from '@tanstack/react-table';
import type { ReactionType } from '@/services/prompts/ReactionType';
import { type InterestRow, mapPrompts } from './mapPrompts';

/** What the table of interests can do. */
export const interestTableFeatures = tableFeatures({
  columnFilteringFeature,
  columnFacetingFeature,
  rowSortingFeature,
  filteredRowModel: createFilteredRowModel(),
  facetedRowModel: createFacetedRowModel(),
  facetedUniqueValues: createFacetedUniqueValues(),
  sortedRowModel: createSortedRowModel(),
});
type Features = typeof interestTableFeatures;

/** Each names the field of the row that it reads. */
const columnNames = {
  REACTION: 'reaction',
  CATEGORY: 'category',
  TITLE: 'title',
  DOMAIN: 'domain',
  DATE: 'date',
} as const satisfies Record<string, keyof InterestRow>;

/** `undefined` in the list stands for skipped cards; an empty list keeps none at all. */
const isOneOfReactions: FilterFn<Features, InterestRow> = (row, _column, reactions: InterestRow['reaction'][]) =>
  reactions.includes(row.original.reaction);
const isInDomains: FilterFn<Features, InterestRow> = (row, _column, domains?: string[]) =>
  !domains?.length || domains.includes(row.original.domain);

const column = (
  id: keyof InterestRow,
  filterFn?: FilterFn<Features, InterestRow>,
): ColumnDef<Features, InterestRow> => ({
  id,
  accessorKey: id,
  ...(filterFn && { filterFn }),
});
const tableColumns = [
  column(columnNames.REACTION, isOneOfReactions),
  column(columnNames.CATEGORY),
  column(columnNames.DOMAIN, isInDomains),
  column(columnNames.TITLE),
  column(columnNames.DATE),
];

/** The sections of "My interests"; skipped cards have no reaction. */
const reactionMap = {
  superlike: 'EXTRA_IMPORTANT',
  like: 'IMPORTANT',
  dislike: 'NOT_IMPORTANT',
  skip: undefined,
} as const satisfies Record<string, ReactionType | undefined>;

type TableView = { state: { sorting: SortingState; columnFilters: ColumnFiltersState } };

/** Takes sorting and filters along to the list of a single reaction, whose address names the reaction itself. */
function buildQueryParams({ state: { sorting, columnFilters } }: TableView): Record<string, unknown> {
  const [sort] = sorting;
  return {
    ...(sort && { sort_by: sort.id, sort_order: sort.desc ? 'desc' : 'asc' }),
    ...Object.fromEntries(
      columnFilters.filter(({ id }) => id !== columnNames.REACTION).map(({ id, value }) => [`filter_${id}`, value]),
    ),
  };
}

export const promptTableUtils = { mapPrompts, tableColumns, columnNames, reactionMap, buildQueryParams };
