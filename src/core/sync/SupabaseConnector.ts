import type {
  CommonPowerSyncDatabase,
  CrudEntry,
  PowerSyncBackendConnector,
  PowerSyncCredentials,
} from '@powersync/common';
import type { SupabaseClient } from '@supabase/supabase-js';
import { config } from '@/core/settings/config';
import type { CrashReporting } from '@/platform/crashReporting.types';
import { findTable } from './tables';

type Row = Record<string, unknown>;

/** Tables in which another row than that of the same id can stand for the same thing: the first one stays. */
const conflictTargets: Record<string, string | undefined> = {
  user_prompts: 'prompt_id,supabase_id,normalized_entity_ids',
};

/** Data that the back end will never accept (classes 22 and 23), or that isn't the student's to change. */
const SKIPPABLE = /^(?:2[23].{3}|42501)$/;

/** How often a change waits for other devices that change the same row; the last attempt is made in any case. */
const MOST_ATTEMPTS = 5;
/** Servers refuse addresses of more than some thousand characters. */
const LONGEST_CONDITION = 4000;

/** Gives the sync engine the student's credentials and brings the changes made on this device to the back end. */
export class SupabaseConnector implements PowerSyncBackendConnector {
  readonly client: SupabaseClient;
  private readonly crashes: Pick<CrashReporting, 'captureException'>;
  /** The first change of the transaction whose failure was reported last: it comes again every few seconds. */
  private reported?: number;
  private lastUpload: Promise<void> = Promise.resolve();

  constructor(client: SupabaseClient, crashes: Pick<CrashReporting, 'captureException'>) {
    this.client = client;
    this.crashes = crashes;
  }

  async fetchCredentials(): Promise<(PowerSyncCredentials & { userID: string }) | null> {
    const { data, error } = await this.client.auth.getSession();
    if (error || !data.session) {
      console.error('[SupabaseConnector] no session', error);
      return null;
    }
    const { access_token, expires_at, user } = data.session;
    const shown = {
      endpoint: config.powersync.url || '',
      expiresAt: expires_at ? new Date(expires_at * 1000) : undefined,
      userID: user.id,
    };
    console.debug('session expires at', expires_at, shown);
    return { ...shown, token: access_token ?? '' };
  }

  /**
   * Uploads the oldest transaction. When it fails, it stays in the database, and the engine comes again with it. One
   * after another, whoever asks: an older change must not arrive after a newer one.
   */
  uploadData(database: CommonPowerSyncDatabase): Promise<void> {
    this.lastUpload = this.lastUpload.catch(() => {}).then(() => this.uploadNext(database));
    return this.lastUpload;
  }

  private async uploadNext(database: CommonPowerSyncDatabase): Promise<void> {
    const transaction = await database.getNextCrudTransaction();
    if (!transaction) return;

    // Without a session the client would send its public key: the back end refuses that or finds no row to change,
    // and the student's work would count as done. So the token of one session goes with the whole transaction.
    const { data, error } = await this.client.auth.getSession();
    if (!data.session) throw error ?? new Error('Local changes wait until the student is signed in.');

    for (const operation of transaction.crud) {
      try {
        await this.apply(operation, data.session.access_token);
      } catch (failure) {
        const code = codeOf(failure);
        // what the student wrote stays out of logs and reports
        const summary = {
          table: operation.table,
          op: operation.op,
          id: operation.id,
          columns: Object.keys(operation.opData ?? {}),
          code,
        };
        if (SKIPPABLE.test(code)) {
          console.error('Data upload error - skipping operation:', summary);
          continue;
        }
        console.error('[SupabaseConnector] upload stopped', summary);
        const first = transaction.crud[0]?.clientId;
        if (this.reported !== first) {
          this.reported = first;
          this.crashes.captureException(failure, { extra: summary });
        }
        throw failure;
      }
    }
    await transaction.complete();
  }

  private async apply(operation: CrudEntry, token: string): Promise<void> {
    const { table, op, id, opData = {}, previousValues } = operation;
    const rows = this.client.from(table);
    const record = toRecord(table, opData);
    if (op === 'PATCH' && Object.keys(previousValues ?? {}).some((column) => column in record)) {
      await this.updateEntries(operation, record, token);
      return;
    }
    const onConflict = conflictTargets[table];

    const request =
      op === 'PUT'
        ? rows.upsert({ ...record, id }, onConflict ? { onConflict, ignoreDuplicates: true } : undefined)
        : op === 'PATCH'
          ? rows.update(record).eq('id', id)
          : op === 'DELETE'
            ? rows.delete().eq('id', id)
            : undefined;
    const answer = await request?.setHeader('Authorization', `Bearer ${token}`);
    if (answer?.error) throw toError(op, answer);
  }

  /**
   * Changes single entries of a column, and keeps what another device has written into the same column. If that one
   * writes between the look and the change, the column is no longer as seen: nothing changes, and a new look follows.
   */
  private async updateEntries({ table, op, id, previousValues }: CrudEntry, record: Row, token: string) {
    const before = toRecord(table, previousValues ?? {});
    const columns = Object.keys(before).filter((column) => column in record);
    for (let attempt = 1; ; attempt++) {
      const found = await this.client
        .from(table)
        .select(columns.join())
        .eq('id', id)
        .setHeader('Authorization', `Bearer ${token}`)
        .maybeSingle<Row>();
      if (found.error) throw toError(op, found);
      if (!found.data) return; // deleted meanwhile

      const seen = found.data;
      const merged = columns.map((column) => [column, mergeEntries(before[column], record[column], seen[column])]);
      const update = this.client
        .from(table)
        .update({ ...record, ...Object.fromEntries(merged) })
        .eq('id', id);
      for (const column of columns) {
        const text = JSON.stringify(seen[column] ?? null);
        const isComparable = text !== 'null' && encodeURIComponent(text).length < LONGEST_CONDITION;
        if (isComparable && attempt < MOST_ATTEMPTS) update.eq(column, text);
      }
      const answer = await update.select('id').setHeader('Authorization', `Bearer ${token}`);
      if (answer.error) throw toError(op, answer);
      if (answer.data.length > 0 || attempt === MOST_ATTEMPTS) return;
    }
  }
}

/** The back end's entries with those in place that differ between `before` and `after`. */
function mergeEntries(before: unknown, after: unknown, current: unknown): unknown {
  if (!isRow(after) || !isRow(current)) return after;
  const earlier = isRow(before) ? before : {};
  const merged = { ...current };
  for (const name of Object.keys({ ...earlier, ...after })) {
    if (JSON.stringify(earlier[name]) === JSON.stringify(after[name])) continue;
    if (name in after) merged[name] = after[name];
    else delete merged[name];
  }
  return merged;
}

const isRow = (value: unknown): value is Row => typeof value === 'object' && value !== null && !Array.isArray(value);

function toError(op: string, answer: { error: { code: string } | null }): Error {
  return Object.assign(new Error(`Could not ${op} data to Supabase error: ${JSON.stringify(answer)}`), {
    code: answer.error?.code,
  });
}

function codeOf(failure: unknown): string {
  const code = (failure as { code?: unknown } | null)?.code;
  return typeof code === 'string' ? code : '';
}

/** The values as the back end's columns take them: the local database knows only texts and whole numbers. */
function toRecord(table: string, values: Row): Row {
  const columns = findTable(table)?.columns;
  return Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      typeof value === 'string' ? readText(value, columns?.[name]?.startsWith('json') ?? false) : value,
    ]),
  );
}

/** A note such as "3.50", "null" or "{x}" is no JSON, although it reads like some. */
function readText(text: string, isJson: boolean): unknown {
  try {
    const value: unknown = JSON.parse(text);
    const isPlain = typeof value === 'number' || typeof value === 'boolean';
    return isJson || (isPlain && String(value) === text) ? value : text;
  } catch {
    return text;
  }
}
