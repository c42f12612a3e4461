/*
 * Turns saved schools and programmes into the rows of a filtered and sorted list. toEntries joins
 * each school with its application stage, then showEntries filters and sorts the entries by a
 * view. findEntityTypes reads only the stages of that view, so its result doesn't shrink when one
 * kind is chosen. The hook useData calls them in this order, and starts and resets with wholeList.
 */
import type { ApplicationStatuses } from '@/services/applications/applicationStatusQueries';
import { type ApplicationProgress, applicationProgresses } from '@/services/applications/SavedSchoolApplicationStatus';
import type { SavedEntity } from '@/services/entities/SavedEntity';

/** Null: the student noted no stage yet. */
type Stage = ApplicationProgress | null;
export type EntityTypeFilter = '__all__' | SavedEntity['entityType'];
export type SavedEntry = SavedEntity & {
  /** Only schools have one. */
  applicationStatus?: Stage;
};

type Sorting = 'latest' | 'name' | 'score';
/** What of the list is shown, and in which order. */
export type SavedListView = { entityType: EntityTypeFilter; stages: Stage[]; sorting: Sorting };

export const sortOptions: { id: Sorting; label: string }[] = [
  { id: 'latest', label: 'Most recent' },
  { id: 'name', label: 'A-Z' },
  { id: 'score', label: 'Rating (high to low)' },
];

export const stageOptions: { label: string; stage: Stage }[] = [
  { label: 'No Application Status', stage: null },
  { label: 'Application in Progress', stage: 'In Progress' },
  { label: 'Application Submitted', stage: 'Applied' },
  { label: 'Waitlisted', stage: 'Waitlisted' },
  { label: 'Accepted', stage: 'Accepted' },
  { label: 'Rejected', stage: 'Rejected' },
  { label: 'Attending', stage: 'Attending' },
];

/**
 * Null has to be among the stages, or schools without a noted stage would be missing from the
 * unfiltered list.
 */
export const wholeList: SavedListView = {
  entityType: '__all__',
  stages: [null, ...applicationProgresses],
  sorting: 'latest',
};

/**
 * Statuses are looked up by number: the id '42' reads statuses[42]. A school not found there gets
 * null, also while the statuses are still loading.
 */
export const toEntries = (saved: SavedEntity[], statuses: ApplicationStatuses = {}): SavedEntry[] =>
  saved.map((entity) =>
    entity.entityType === 'school'
      ? { ...entity, applicationStatus: statuses[Number(entity.entityId)]?.progress ?? null }
      : entity,
  );

/** Programmes have no stages, and are never hidden by them. */
const hasStage = ({ entityType, applicationStatus }: SavedEntry, stages: Stage[]) =>
  entityType !== 'school' || stages.includes(applicationStatus ?? null);

/** The kinds of which the stages leave something over, in the order of the list. */
export const findEntityTypes = (entries: SavedEntry[], { stages }: SavedListView): SavedEntity['entityType'][] => [
  ...new Set(entries.filter((entry) => hasStage(entry, stages)).map(({ entityType }) => entityType)),
];

export function showEntries(entries: SavedEntry[], { entityType, stages, sorting }: SavedListView): SavedEntry[] {
  // The sort works in place, but on the array that filter has just made, so the caller's entries
  // keep their order. Ties go to the latest.
  return entries
    .filter((entry) => hasStage(entry, stages) && (entityType === '__all__' || entry.entityType === entityType))
    .sort((first, second) => orders[sorting](first, second) || orders.latest(first, second));
}

/**
 * Ignores case and accents, and puts 'Hall 2' before 'Hall 10'.
 */
const names = new Intl.Collator(undefined, { sensitivity: 'base', numeric: true });

/** Whatever has no name, or no stars, comes last. */
const orders: Record<Sorting, (first: SavedEntry, second: SavedEntry) => number> = {
  latest: (first, second) => (second.created_at?.getTime() ?? 0) - (first.created_at?.getTime() ?? 0),
  // A missing name counts 1 and a present one 0, so the nameless entry goes last before any names
  // are compared.
  name: (first, second) => Number(!first.name) - Number(!second.name) || names.compare(first.name, second.name),
  score: (first, second) => (second.score ?? 0) - (first.score ?? 0),
};
