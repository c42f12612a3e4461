import { type AutocompleteEntry, NovariAutocomplete } from '@/inputs/autocomplete/NovariAutocomplete';
import type { SavedEntity } from '@/services/entities/SavedEntity';
import { useGetSavedSchoolsQuery } from '@/services/schools/useGetSavedSchoolsQuery';
import { taskTags } from './taskForm';

type FieldProps = {
  label: string;
  dataSet: readonly AutocompleteEntry[];
  /** The id of an entry. Without such an entry the field is empty. */
  initialValue?: string;
  onChange: (id: string | null) => void;
  isLoading?: boolean;
  /** Off where a choice can only be changed. */
  showClear?: boolean;
  isFloating?: boolean;
};

/** A choice from a short list, all of which shows whatever is typed. */
function MyTasksBottomSheetAutocomplete({
  dataSet,
  initialValue,
  onChange,
  isLoading,
  showClear = true,
  ...props
}: FieldProps) {
  return (
    <NovariAutocomplete
      {...props}
      showsAll
      entries={dataSet}
      loading={isLoading}
      selected={dataSet.find(({ id }) => id === initialValue)}
      onSelect={({ id }) => onChange(id)}
      onClear={showClear ? () => onChange(null) : undefined}
    />
  );
}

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
    <MyTasksBottomSheetAutocomplete
      label="School"
      isFloating
      dataSet={entries}
      isLoading={isPending}
      initialValue={String(initialValue)}
      onChange={(id) => onChange(id === null ? null : Number(id))}
    />
  );
}

const tags = taskTags.map((tag) => ({ id: tag, title: tag }));

/** Its list moves the end of the sheet down: over it, the last tags would lie below the screen. */
export function TagPicker({ initialValue, onChange }: { initialValue?: string; onChange: (tag: string) => void }) {
  return (
    <MyTasksBottomSheetAutocomplete
      label="Tag"
      showClear={false}
      dataSet={tags}
      initialValue={initialValue}
      onChange={(tag) => tag && onChange(tag)}
    />
  );
}
