/** What a student can like about a school; the keys are stored. */
export const NOTE_ATTRIBUTES = [
  { label: 'Location', key: 'location' },
  { label: 'Setting', key: 'setting' },
  { label: 'Size', key: 'size' },
  { label: 'Cost', key: 'cost' },
  { label: 'Student body', key: 'student_body' },
  { label: 'Housing', key: 'housing' },
  { label: 'Testing policy', key: 'testing_policy' },
  { label: 'Acceptance rate', key: 'acceptance_rate' },
] as const;

/** By key, in the order in which they were first chosen; one that was taken back keeps its place. */
export type Selection = Readonly<Record<string, boolean>>;

type Stored = { notes?: string | null; reasons?: unknown };

const toKeys = (reasons: unknown): string[] => (Array.isArray(reasons) ? reasons : []);

export function toSelection(reasons: unknown): Selection {
  return Object.fromEntries(toKeys(reasons).map((key) => [key, true]));
}

export function getSelectedKeys(selection: Selection): string[] {
  return Object.keys(selection).filter((key) => selection[key]);
}

export function haveNotesChanged(stored: Stored, notes: string, selection: Selection): boolean {
  const sorted = (keys: string[]) => [...new Set(keys)].sort().join();
  return notes !== (stored.notes ?? '') || sorted(getSelectedKeys(selection)) !== sorted(toKeys(stored.reasons));
}
