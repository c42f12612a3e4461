/*
 * Keeps one student's check-in answers in the local database: they go in as JSON text and come out
 * parsed. Saving adds a row, and reading returns the whole history in no set order. Errors of
 * either reach the caller.
 */
import type { CommonPowerSyncDatabase } from '@powersync/common';
import type { LocalRow } from '@/core/sync/AppSchema';
import { Utils } from '@/core/utils/Utils';
import type { CheckInAnswerValue } from './CheckInAnswerValue';

export type CheckInAnswer = Omit<LocalRow<'user_checkin_answers'>, 'answer_value'> & {
  answer_value: CheckInAnswerValue | null;
};

/** The student's answers to the weekly check-ins. */
export class CheckInService {
  private readonly db: CommonPowerSyncDatabase;
  /**
   * Stored with each new answer as `supabase_id` and used as the filter when reading, so an
   * instance serves one student.
   */
  private readonly userId: string;

  constructor(db: CommonPowerSyncDatabase, userId: string) {
    this.db = db;
    this.userId = userId;
  }

  /** Each answer is a row of its own, also to a question that was answered before. */
  async saveAnswer(answer: { strapi_document_id: string; answer_value: CheckInAnswerValue }): Promise<void> {
    try {
      // A skipped question is stored as the text {"answer":null}, not as an SQL NULL. The time is
      // the device's, in UTC.
      await this.db.execute(
        `INSERT INTO user_checkin_answers (id, supabase_id, strapi_document_id, answer_value, answered_at)
         VALUES (uuid(), ?, ?, ?, ?)`,
        [this.userId, answer.strapi_document_id, JSON.stringify(answer.answer_value), new Date().toISOString()],
      );
    } catch (error) {
      console.error('Error saving check-in answer:', error);
      // Passed on so that the caller's mutation fails too.
      throw error;
    }
  }

  async getAnswers(): Promise<CheckInAnswer[]> {
    const rows = await this.db.getAll<LocalRow<'user_checkin_answers'>>(
      'SELECT * FROM user_checkin_answers WHERE supabase_id = ?',
      [this.userId],
    );
    // An unreadable text becomes an empty answer, so one damaged row doesn't cost the student the
    // others.
    return rows.map((row) => ({
      ...row,
      answer_value: Utils.safeParseJSON<CheckInAnswerValue>(row.answer_value, { answer: '' }),
    }));
  }
}
