import type { CommonPowerSyncDatabase } from '@powersync/common';
import { OWN_ROWS } from '@/core/sync/priorities';
import { waitForFirstSync } from '@/core/sync/waitForFirstSync';

export type HistoryParts = { resetProfile: boolean; resetInterests: boolean; resetRecsAndSaved: boolean };

const LONGEST_WAIT = 20_000;

/** Clears the chosen parts of what the student has told the app: all of them, or with a failure none. */
export async function clearHistory(db: CommonPowerSyncDatabase, userId: string, parts: HistoryParts): Promise<void> {
  const { resetProfile, resetInterests, resetRecsAndSaved } = parts;
  // on a new device, what is still on its way would be left out, and come back after the reset
  const signal = AbortSignal.timeout(LONGEST_WAIT);
  if (!(await waitForFirstSync(db, { priority: OWN_ROWS, signal }))) {
    throw new Error('The history has not arrived on this device yet.');
  }
  await db.writeTransaction(async (tx) => {
    const change = (sql: string) => tx.execute(sql, [userId]);
    if (resetProfile) await tx.execute('DELETE FROM user_onboarding_answers');
    if (resetInterests || resetRecsAndSaved) {
      await change(
        `DELETE FROM user_prompts WHERE supabase_id = ?
         AND prompt_id IN (SELECT prompt_id FROM prompts_json WHERE prompt_type = 'rec-prompt')`,
      );
    }
    // rows that are as they should be stay out of it: each change is a request that the next ones wait for
    if (resetInterests) {
      await change(
        `UPDATE user_prompts
         SET user_response = NULL, prompt_telemetry = NULL, prompt_state = NULL, reacted = 0, viewed = 0
         WHERE supabase_id = ? AND (reacted IS NOT 0 OR viewed IS NOT 0
           OR coalesce(user_response, prompt_telemetry, prompt_state) IS NOT NULL)`,
      );
    }
    if (resetRecsAndSaved) {
      await change(
        `UPDATE saved_schools SET deleted = 1, updated_at = DATETIME('now') WHERE supabase_id = ? AND deleted IS NOT 1`,
      );
      await change(
        `UPDATE matched_schools SET dismissed = 1, updated_at = DATETIME('now')
         WHERE supabase_id = ? AND dismissed IS NOT 1`,
      );
    }
  });
}
