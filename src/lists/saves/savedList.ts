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

type Sorting = { id: 'created_at' | 'name' | 'score'; desc: boolean };
/** What of the list is shown, and in which order. */
export type SavedListView = { entityType: EntityTypeFilter; stages: Stage[]; sorting: Sorting };

export const sortOptions: { label: string; sorting: Sorting }[] = [
  { label: 'Most recent', sorting: { id: 'created_at', desc: true } },
  { label: 'A-Z', sorting: { id: 'name', desc: false } },
  { label: 'Rating (high to low)', sorting: { id: 'score', desc: true } },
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

export const wholeList: SavedListView = {
  entityType: '__all__',
  stages: [null, ...applicationProgresses],
  sorting: { id: 'created_at', desc: true },
};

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
  return entries
    .filter((entry) => hasStage(entry, stages) && (entityType === '__all__' || entry.entityType === entityType))
    .sort((first, second) => compare(first, second, sorting) || latestFirst(first, second));
}

const names = new Intl.Collator(undefined, { sensitivity: 'base', numeric: true });
const latestFirst = (first: SavedEntry, second: SavedEntry) =>
  (second.created_at?.getTime() ?? 0) - (first.created_at?.getTime() ?? 0);

/** Whatever has no name, or no stars, comes last. */
function compare(first: SavedEntry, second: SavedEntry, { id }: Sorting): number {
  if (id === 'created_at') return latestFirst(first, second);
  if (id === 'score') return (second.score ?? 0) - (first.score ?? 0);
  return Number(!first.name) - Number(!second.name) || names.compare(first.name, second.name);
}
