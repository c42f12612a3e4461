import type { CommonPowerSyncDatabase } from '@powersync/common';
import type { LocalRow } from '@/core/sync/AppSchema';
import { FIRST_SCREEN } from '@/core/sync/priorities';
import { waitForFirstSync } from '@/core/sync/waitForFirstSync';
import { uuidFor } from '@/core/utils/uuidFor';
import { crashReporting } from '@/platform/crashReporting';
import { WatchingService } from '@/services/events/WatchingService';
import type { ProfileShare } from './ProfileShare';
import { toStoredFields } from './toStoredFields';
import type { UserFields, UserRecord } from './UserRecord';

const findPendingShare = `SELECT id FROM user_profile_share WHERE supabase_id = ? AND status = 'pending' LIMIT 1`;

/** The student's own records: the profile, the row for their progress, and documents with their profile. */
export class UserService extends WatchingService<{ user_profile_share_updated_to_complete: ProfileShare }> {
  private readonly userId: string;
  /** The request whose document the student waits for. */
  private watchedShareId = '';

  constructor(db: CommonPowerSyncDatabase, userId: string) {
    super(db, 'UserService', ['user_profile_share_updated_to_complete']);
    this.userId = userId;
    void this.ensureProgress();
    void this.resumeShare();
    this.watch<ProfileShare>(`SELECT * FROM user_profile_share WHERE status = 'complete'`, [], (shares) =>
      this.reportCompleted(shares),
    );
  }

  // ---- the profile

  async getUser(): Promise<UserRecord | null> {
    try {
      const row = await this.db.getOptional<LocalRow<'users'>>('SELECT * FROM users WHERE id = ?', [this.userId]);
      return row && { ...row, full_name: `${row.first_name ?? ''} ${row.last_name ?? ''}`.trim() };
    } catch (error) {
      console.error('[UserService] the profile could not be read:', error);
      throw error;
    }
  }

  /** Returns the profile as it is then. Fields that the app may not change are ignored. */
  async updateUser(fields: UserFields): Promise<UserRecord | null> {
    const stored = toStoredFields(fields);
    const columns = Object.keys(stored);
    if (columns.length === 0) throw new Error('No parameters provided to updateUser');
    try {
      await this.db.execute(`UPDATE users SET ${columns.map((column) => `${column} = ?`).join(', ')} WHERE id = ?`, [
        ...Object.values(stored),
        this.userId,
      ]);
      return await this.getUser();
    } catch (error) {
      console.error('[UserService] the profile could not be changed:', error);
      crashReporting.captureException(error);
      throw error;
    }
  }

  // ---- progress

  /**
   * Every student has one row for their progress. The back end's arrives together with the profile: made any sooner, a
   * second one would be refused, and what was counted in it lost.
   */
  private async ensureProgress(): Promise<void> {
    const { signal } = this.end;
    try {
      await waitForFirstSync(this.db, { priority: FIRST_SCREEN, signal });
      if (signal.aborted) return;
      await this.db.execute(
        `INSERT INTO user_global_progress (id, supabase_id)
         SELECT ?, id FROM users WHERE id = ? AND NOT EXISTS (SELECT 1 FROM user_global_progress)`,
        [uuidFor(`progress:${this.userId}`), this.userId],
      );
    } catch (error) {
      console.error('[UserService] the row for the progress could not be made:', error);
    }
  }

  // ---- documents with the profile

  /**
   * Asks for a document with the chosen parts of the profile, unless one is already being made; the event tells when it
   * is there. False when nothing could be asked for. Never fails.
   */
  async shareProfile(options: Record<string, boolean>): Promise<boolean> {
    try {
      this.watchedShareId = await this.db.writeTransaction(async (tx) => {
        const pending = await tx.getOptional<{ id: string }>(findPendingShare, [this.userId]);
        if (pending) return pending.id;
        const { array } = await tx.execute(
          `INSERT INTO user_profile_share (id, supabase_id, selected_options_json, status)
           VALUES (uuid(), ?, ?, 'pending') RETURNING id`,
          [this.userId, JSON.stringify(options)],
        );
        return (array as { id: string }[])[0]?.id ?? '';
      });
      return true;
    } catch (error) {
      console.error('[UserService] the profile could not be shared:', error);
      return false;
    }
  }

  /** The student no longer waits for the document. */
  resetShareProfile(): void {
    this.watchedShareId = '';
  }

  /** The document that was made last. */
  async getLatestSharedProfile(): Promise<ProfileShare | null> {
    try {
      return await this.db.getOptional<ProfileShare>(
        `SELECT * FROM user_profile_share WHERE supabase_id = ? AND status = 'complete'
         ORDER BY created_at DESC LIMIT 1`,
        [this.userId],
      );
    } catch (error) {
      console.error('[UserService] the shared profile could not be read:', error);
      return null;
    }
  }

  /** A document that was asked for in an earlier run of the app is still awaited. */
  private async resumeShare(): Promise<void> {
    const pending = await this.db.getOptional<{ id: string }>(findPendingShare, [this.userId]).catch(() => null);
    this.watchedShareId ||= pending?.id ?? '';
  }

  private reportCompleted(shares: ProfileShare[]): void {
    const share = shares.find(({ id }) => id === this.watchedShareId);
    if (!share) return;
    this.events.raise('user_profile_share_updated_to_complete', share);
    this.watchedShareId = '';
  }
}
