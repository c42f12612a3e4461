import dayjs from 'dayjs';
import type { EssayNoteEntry } from '@/services/applications/EssayNotes';

type NoteSection = { title: string; data: Required<EssayNoteEntry>[] };

/** Notes of the last seven days before the older ones; a section without notes is left out. */
export function toNoteSections(entries: EssayNoteEntry[], now = new Date()): NoteSection[] {
  const weekAgo = dayjs(now).subtract(7, 'day').toDate();
  const notes = entries.filter((entry): entry is Required<EssayNoteEntry> => Boolean(entry.note));
  const isRecent = ({ note }: Required<EssayNoteEntry>) => note.note_saved_at !== null && note.note_saved_at >= weekAgo;
  return [
    { title: 'This week', data: notes.filter(isRecent) },
    { title: 'Earlier', data: notes.filter((entry) => !isRecent(entry)) },
  ].filter(({ data }) => data.length > 0);
}
