import { type AutocompleteEntry, NovariAutocomplete } from '@/inputs/autocomplete/NovariAutocomplete';
import type { SavedEntity } from '@/services/entities/SavedEntity';
import { useGetSavedSchoolsQuery } from '@/services/schools/useGetSavedSchoolsQuery';
import { taskTags } from './taskForm';

const toEntries = (saved: SavedEntity[]): AutocompleteEntry[] =>
  saved
    .filter(({ entityType }) => entityType === 'school')
    .map(({ entityId, name }) => ({ id: entityId, title: name }));
const none: AutocompleteEntry[] = [];

type SchoolProps = {
  /** An INUN id. One that isn't saved any more shows as empty, and stays until another is chosen. */
  initialValue?: number | null;
  onChange: (inunId: number | null) => void;
};

/** One of the student's saved schools. */
export function SchoolPicker({ initialValue, onChange }: SchoolProps) {
  const { data: entries = none, isPending } = useGetSavedSchoolsQuery({ select: toEntries });
  return (
    <NovariAutocomplete
      label="School"
      showsAll
      isFloating
      entries={entries}
      loading={isPending}
      selected={entries.find(({ id }) => id === String(initialValue))}
      onSelect={({ id }) => onChange(Number(id))}
      onClear={() => onChange(null)}
    />
  );
}

const tags = taskTags.map((tag) => ({ id: tag, title: tag }));

/** Its list moves the end of the sheet down: over it, the last tags would lie below the screen. */
export function TagPicker({ initialValue, onChange }: { initialValue?: string; onChange: (tag: string) => void }) {
  return (
    <NovariAutocomplete
      label="Tag"
      showsAll
      entries={tags}
      selected={tags.find(({ id }) => id === initialValue)}
      onSelect={({ id }) => onChange(id)}
    />
  );
}
