/*
 * Keeps a student's notes in local_essay_notes and joins them in code with the prompts found in
 * the synced requirements. A note is identified by essay id and kind together, and it is shown
 * only while a school on the device still asks for its essay. Saving first reads the essay to make
 * sure of that, then updates the existing row or inserts a new one.
 */
import type { CommonPowerSyncDatabase } from '@powersync/common';
import dayjs from 'dayjs';
import { debug } from '@/core/debug/debug';
import type { LocalRow } from '@/core/sync/AppSchema';
import { readDatabaseTime } from '@/core/utils/databaseTime';
import type { EssayKind } from './ApplicationRequirementsResult';
import { PromiseAllSettled } from './PromiseAllSettled';

// every essay prompt on the device, with the name of the portal or the school that asks for it
const essayQueries: Record<EssayKind, string> = {
  portal: `
    SELECT r.inun_id, essay.value ->> 'id' AS essay_id, essay.value ->> 'prompt' AS prompt,
      portal.value ->> 'portal_name' AS name
    FROM application_requirements_json r, json_each(r.nested_portal_essays) portal,
      json_each(portal.value, '$.application_essays') essay`,
  supplemental: `
    SELECT r.inun_id, essay.value ->> 'id' AS essay_id, essay.value ->> 'prompt' AS prompt,
      s.payload ->> 'NAME' AS name
    FROM application_requirements_json r
      JOIN schools_json s ON s.INUN_ID = r.inun_id, json_each(r.supplemental_essays) essay`,
};

/**
 * One row of either query above. The same essay id can occur in several rows, one for each school
 * that asks for it.
 */
type EssayPrompt = { essay_id: number; prompt: string; name: string };

export type EssayNote = LocalRow<'local_essay_notes'>;
export type EssayNoteEntry = {
  prompt: string;
  schoolOrPortalName: string;
  essay_type: EssayKind;
  note?: { essay_id: number; essay_type: EssayKind; note: string; note_saved_at: Date | null };
};
export type EssayKey = { essay_id: number; type: EssayKind };
export type NewEssayNote = { essay_id: number; essay_type: EssayKind; note: string };
export type EssayNoteStats = { count_of_notes: number; last_note_saved: string | null };

/** What a student notes on essay prompts. It lies on this device alone. */
export class EssayNotes {
  private readonly db: CommonPowerSyncDatabase;

  constructor(db: CommonPowerSyncDatabase) {
    this.db = db;
  }

  /** The student's note on one essay prompt; without a filter, all notes whose essay is still on the device. */
  async read(filter?: EssayKey): Promise<EssayNoteEntry[]> {
    // Needs both parts of the key; an essay_id of 0 counts as no filter and leads to the full
    // list.
    return filter?.essay_id && filter.type ? this.getOneNote(filter.essay_id, filter.type) : this.getAllNotes();
  }

  private async getOneNote(essayId: number, type: EssayKind): Promise<EssayNoteEntry[]> {
    // The portal query doesn't join schools_json, so the condition on inun_id asks for a known
    // school here. LIMIT 1 is needed because a portal shared by two schools yields the essay
    // twice.
    const [essay, note] = await PromiseAllSettled([
      {
        silent: true,
        promise: this.db.getOptional<EssayPrompt>(
          `SELECT * FROM (${essayQueries[type]})
          WHERE essay_id = ? AND inun_id IN (SELECT INUN_ID FROM schools_json) LIMIT 1`,
          [essayId],
        ),
      },
      {
        label: 'essay note',
        promise: this.db.getOptional<EssayNote>(
          'SELECT * FROM local_essay_notes WHERE essay_id = ? AND essay_type = ?',
          [essayId, type],
        ),
      },
    ]);
    // Without the essay there is no entry, even if a note is stored. An essay without a note does
    // give an entry, just with no note in it, and save relies on that difference.
    if (!essay) return [];
    const entry = { prompt: essay.prompt, schoolOrPortalName: essay.name, essay_type: type };
    return [note ? { ...entry, note: readNote(note, essayId, type) } : entry];
  }

  private async getAllNotes(): Promise<EssayNoteEntry[]> {
    const notes = await this.db.getAll<EssayNote>('SELECT * FROM local_essay_notes WHERE note IS NOT NULL');
    // Spares the two queries that unpack every prompt on the device.
    if (notes.length === 0) return [];

    const [portal = [], supplemental = []] = await PromiseAllSettled([
      { silent: true, promise: this.db.getAll<EssayPrompt>(essayQueries.portal) },
      { silent: true, promise: this.db.getAll<EssayPrompt>(essayQueries.supplemental) },
    ]);
    // Keeps one essay for each id, the last row winning. The ids are read with ->>, which gives a
    // JSON number back as a number, so they match the numeric essay_id of a note.
    const byId = (essays: EssayPrompt[]) => new Map(essays.map((essay) => [essay.essay_id, essay]));
    const essays = { portal: byId(portal), supplemental: byId(supplemental) };

    return notes.flatMap((note) => {
      const type = note.essay_type as EssayKind;
      const essay = note.essay_id ? essays[type]?.get(note.essay_id) : undefined;
      // Leaves the note out of the list only; its row stays in the table and shows again once the
      // essay is back.
      if (!essay) return [];
      const prompt = type === 'portal' ? essay.prompt.replace(/\r?\n/, '') : essay.prompt;
      const entry = { prompt, schoolOrPortalName: essay.name, essay_type: type };
      return [{ ...entry, note: readNote(note, essay.essay_id, type) }];
    });
  }

  /** The stored note; null when it wasn't stored, or when no school on the device asks for the essay. */
  async save({ essay_id, essay_type, note }: NewEssayNote): Promise<EssayNote | null> {
    // Serves as the check that the essay exists. It runs before the transaction, so whether a note
    // exists is decided anew inside it.
    const [entry] = await this.read({ essay_id, type: essay_type });
    if (!entry) return null;
    try {
      // one transaction: two quick presses on "Save" would otherwise leave two notes
      return await this.db.writeTransaction(async (tx) => {
        // Tries the update first and inserts only if no row came back. Both conditions are needed,
        // since a portal essay and a supplemental one may have the same id.
        const updated = await tx.execute<EssayNote>(
          `UPDATE local_essay_notes SET note = ?, note_saved_at = datetime('now')
          WHERE essay_id = ? AND essay_type = ? RETURNING *`,
          [note, essay_id, essay_type],
        );
        if (updated.array[0]) return updated.array[0];
        const inserted = await tx.execute<EssayNote>(
          `INSERT INTO local_essay_notes (id, essay_id, essay_type, note, note_saved_at)
          VALUES (uuid(), ?, ?, ?, datetime('now')) RETURNING *`,
          [essay_id, essay_type, note],
        );
        return inserted.array[0] ?? null;
      });
    } catch (error) {
      // entry.note tells whether a note was there before the save, and so which of the two steps
      // the log names.
      debug.service(entry.note ? 'setEssayNote::updateNote::Error' : 'setEssayNote::insertNote::Error', error, 'error');
      return null;
    }
  }

  async getStats(): Promise<EssayNoteStats> {
    // Times are stored as 'YYYY-MM-DD HH:MM:SS', so the greatest text is also the latest time. An
    // empty table gives a count of 0 and null.
    const { count, last } = await this.db.get<{ count: number; last: string | null }>(
      'SELECT count(*) AS count, max(note_saved_at) AS last FROM local_essay_notes',
    );
    // A null time is passed on unformatted. Otherwise the time is shown in the device's zone:
    // where that is UTC, '2026-01-02 03:04:05' becomes '2026-01-02 3:04 AM'.
    const saved = readDatabaseTime(last);
    return { count_of_notes: count, last_note_saved: saved && dayjs(saved).format('YYYY-MM-DD h:mm A') };
  }
}

/**
 * Takes the id and kind from the caller, who has already matched them to an essay. A null note is
 * read as empty text.
 */
function readNote(row: EssayNote, essay_id: number, essay_type: EssayKind) {
  return { essay_id, essay_type, note: row.note ?? '', note_saved_at: readDatabaseTime(row.note_saved_at) };
}
