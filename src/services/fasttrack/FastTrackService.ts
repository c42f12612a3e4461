/*
 * Reads and writes fast-track submissions in the local database, always limited to the one student
 * given to the constructor. Creating and updating build their column lists in code, bind the
 * values as parameters and go through `write`, which gives back the stored row. A failed read is
 * logged and looks like no submission, whereas a failed write is logged and thrown on to the
 * caller.
 */
import type { CommonPowerSyncDatabase } from '@powersync/common';
import { debug } from '@/core/debug/debug';
import { databaseMoment } from '@/core/utils/databaseMoment';
import type { FastTrackFormData, FastTrackPatch, FastTrackSubmission } from './FastTrackSubmission';

const PREFIX = '[FastTrackService]';
/** Column names enter the statement from here only. */
const changeable = ['mailing_address', 'city', 'state', 'zipcode', 'parent_email', 'status'] as const;

/** The student's fast-track submissions, one for each partner school. */
export class FastTrackService {
  private readonly db: CommonPowerSyncDatabase;
  private readonly userId: string;

  constructor(db: CommonPowerSyncDatabase, userId: string) {
    this.db = db;
    this.userId = userId;
    debug.service(`${PREFIX} initialized`);
  }

  async getSubmission(inunId: number): Promise<FastTrackSubmission | null> {
    try {
      const found = await this.db.getOptional<FastTrackSubmission>(
        // on a new device the student may have sent another one before the first had arrived there
        `SELECT * FROM fast_track_submissions WHERE supabase_id = ? AND inun_id = ?
         ORDER BY ${databaseMoment('created_at')} DESC LIMIT 1`,
        [this.userId, inunId],
      );
      debug.service(`${PREFIX} getSubmission`, found ? { id: found.id, status: found.status } : 'null');
      return found;
    } catch (error) {
      console.error(PREFIX, 'getSubmission error:', error);
      return null;
    }
  }

  async createSubmission(inunId: number, form: FastTrackFormData): Promise<FastTrackSubmission> {
    debug.service(`${PREFIX} createSubmission`, { inunId, status: form.status });
    const now = new Date().toISOString();
    // Consent is stored as 0 or 1, and grades as text. `||` turns an empty choice of years into
    // null, whereas the scholarship is compared with null so that 0 is kept as '0'.
    const row = {
      supabase_id: this.userId,
      inun_id: inunId,
      first_name: form.first_name,
      last_name: form.last_name,
      dob: form.dob ?? null,
      phone: form.phone,
      email: form.email ?? null,
      gpa_numerator: String(form.gpa_numerator),
      gpa_denominator: String(form.gpa_denominator),
      information_consent: Number(form.information_consent),
      high_school_ceeb: form.high_school_ceeb ?? null,
      total_years_math: form.total_years_math || null,
      total_years_science: form.total_years_science || null,
      total_years_language: form.total_years_language || null,
      fast_tracked_program: form.fast_tracked_program ?? null,
      scholarship: form.scholarship == null ? null : String(form.scholarship),
      status: form.status,
      created_at: now,
      updated_at: now,
    };
    // Names, placeholders and values all come from `row` in the same order, so a column added
    // there needs no change to the statement. The id is left out because the SQL makes it with
    // `uuid()`.
    const columns = Object.keys(row);
    return this.write(
      'createSubmission',
      `INSERT INTO fast_track_submissions (id, ${columns.join(', ')})
       VALUES (uuid(), ${columns.map(() => '?').join(', ')}) RETURNING *`,
      Object.values(row),
      'INSERT returned no rows',
    );
  }

  async updateSubmission(inunId: number, patch: FastTrackPatch): Promise<FastTrackSubmission> {
    // Null counts as a change and clears the column; undefined leaves it alone. From `{ city:
    // null, first_name: 'Eve' }` only `city` remains.
    const columns = changeable.filter((column) => patch[column] !== undefined);
    // Without this check, a patch with nothing usable would still write a new `updated_at`.
    if (columns.length === 0) {
      const error = new Error('No valid update fields provided');
      console.error(PREFIX, 'updateSubmission error:', error);
      throw error;
    }
    // `updated_at` comes last here, so its time must follow the patched values below and stand
    // before the two values of the WHERE clause. A patch of `city` gives `city = ?, updated_at =
    // ?`.
    const assignments = [...columns, 'updated_at'].map((column) => `${column} = ?`).join(', ');
    debug.service(`${PREFIX} updateSubmission SQL SET:`, assignments);
    return this.write(
      'updateSubmission',
      `UPDATE fast_track_submissions SET ${assignments}
       WHERE supabase_id = ? AND inun_id = ? RETURNING *`,
      [...columns.map((column) => patch[column]), new Date().toISOString(), this.userId, inunId],
      'UPDATE returned no rows — submission not found',
    );
  }

  /** The row as it stands after the write; without one, nothing was written. */
  private async write(
    operation: string,
    sql: string,
    values: unknown[],
    missing: string,
  ): Promise<FastTrackSubmission> {
    try {
      const { array } = await this.db.execute<FastTrackSubmission>(sql, values);
      const [submission] = array;
      // An UPDATE that matches no row is no error to the database, so the empty result is turned
      // into one here.
      if (!submission) throw new Error(missing);
      return submission;
    } catch (error) {
      console.error(PREFIX, `${operation} error:`, error);
      throw error;
    }
  }
}
