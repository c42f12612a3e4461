import type { CommonPowerSyncDatabase, Transaction } from '@powersync/common';
import type { LocalRow } from '@/core/sync/AppSchema';
import { SchemaAttributesHandler } from '@/core/sync/SchemaAttributesHandler';
import type { tables } from '@/core/sync/tables';
import { databaseMoment } from '@/core/utils/databaseMoment';
import { uuidFor } from '@/core/utils/uuidFor';

type EntityId = string | number;
type Entry = LocalRow<'saved_schools'> & { entity: EntityId; is_joined: number; made_at: string; changed_at: string };

/** The same on each of the student's devices: a school that is saved on two of them has one entry. */
export const entryIdFor = (userId: string, entityId: EntityId) => uuidFor([userId, entityId].join(':'));

type Columns = (typeof tables)['saved_schools']['columns'];
/** An emptied entry has nothing in its "added" columns, so none of them may be one that the back end wants filled. */
type Fate<Declaration> = 'kept' | 'set' | (Declaration extends `${string}!` ? never : 'added');

/**
 * What becomes of each column when two entries are joined; a new one has to be decided here. "added": the student's own
 * words, of which none gets lost. "kept": as the remaining entry has it. "set": says itself which entries are joined.
 */
const columns = {
  notes: 'added',
  reasons: 'added',
  score: 'added',
  application_status: 'added',
  supabase_id: 'kept',
  inun_id: 'kept',
  provider_id: 'kept',
  source: 'kept',
  price_prediction_range: 'kept',
  why_you_matched: 'kept',
  deleted: 'set',
  created_at: 'set',
  updated_at: 'set',
} as const satisfies { [Name in keyof Columns]: Fate<Columns[Name]> };

type Column = keyof typeof columns;
type Addition = { [Name in Column]: (typeof columns)[Name] extends 'added' ? Name : never }[Column];
const additions = (Object.keys(columns) as Column[]).filter((name): name is Addition => columns[name] === 'added');

/** The date of an entry that has gone into another one. Lists that begin with the newest have it last. */
const JOINED = '1970-01-01 00:00:00';
const isJoined = `coalesce(created_at, '') LIKE '1970-%'`;
/** The entries that count. */
export const isEntry = `NOT (${isJoined})`;

const hasNews = `NOT (${isJoined} AND deleted = 1 AND coalesce(${additions.join(', ')}) IS NULL)`;
const findDoubles = `
  SELECT *, coalesce(provider_id, inun_id) AS entity, ${isJoined} AS is_joined,
    coalesce(${databaseMoment('created_at')}, '') AS made_at, coalesce(${databaseMoment('updated_at')}, '') AS changed_at
  FROM saved_schools
  WHERE supabase_id = ?1 AND coalesce(provider_id, inun_id) IN (
    SELECT coalesce(provider_id, inun_id) FROM saved_schools WHERE supabase_id = ?1 AND ${hasNews}
    GROUP BY 1 HAVING count(*) > 1)
  ORDER BY is_joined, made_at DESC, id`;

/**
 * Entries from before they had an id of their own exist twice at times, and a student who saves a school on a new device
 * before her list has arrived there makes a second one beside such an entry. Only one stays. The other one is emptied, not
 * deleted: a device that hasn't heard of it yet may go on writing there, and what it writes is brought over, too.
 */
export function joinDoubleEntries(db: CommonPowerSyncDatabase, userId: string, signal: AbortSignal): void {
  const reportFailure = (error: unknown) => console.error('[SchoolService] double entries could not be joined:', error);
  db.watchWithCallback(
    findDoubles,
    [userId],
    {
      onResult: ({ array }) => {
        if (array.length > 0) db.writeTransaction((tx) => join(tx, userId)).catch(reportFailure);
      },
      onError: reportFailure,
    },
    { signal, tables: ['saved_schools'] },
  );
}

async function join(tx: Transaction, userId: string): Promise<void> {
  const doubles = new Map<EntityId, Entry[]>();
  for (const entry of await tx.getAll<Entry>(findDoubles, [userId])) {
    doubles.set(entry.entity, [...(doubles.get(entry.entity) ?? []), entry]);
  }
  for (const [entity, entries] of doubles) {
    const isNew = ({ id }: Entry) => id === entryIdFor(userId, entity);
    // best the one that all devices know
    const kept = entries.find((entry) => !isNew(entry) && !entry.is_joined) ?? (entries[0] as Entry);
    const others = entries.filter((entry) => entry !== kept);
    const joined = others.reduce((sum, entry) => addEntry(sum, entry, isNew(entry)), kept);
    await write(tx, kept, joined);
    for (const entry of others) await write(tx, entry, { ...entry, ...emptied });
  }
}

const emptied = { deleted: 1, created_at: JOINED, ...Object.fromEntries(additions.map((name) => [name, null])) };

/** What only one of them says stays. Where they differ, what the student said last counts. */
function addEntry(kept: Entry, other: Entry, isNew: boolean): Entry {
  // these were written without knowing the kept one. Dates come from clocks, and may be wrong.
  const isLater = isNew || other.is_joined || (!other.deleted && other.changed_at > kept.changed_at);
  const [later, earlier] = isLater ? [other, kept] : [kept, other];
  const isTakenOff = isNew && !other.is_joined && other.deleted === 1 && other.changed_at > kept.made_at;
  return {
    ...kept,
    ...Object.fromEntries(additions.map((name) => [name, later[name] ?? earlier[name]])),
    application_status: joinStatus(earlier.application_status, later.application_status),
    deleted: isTakenOff ? 1 : Math.min(kept.deleted ?? 0, other.deleted ?? 0),
  };
}

function joinStatus(earlier: string | null, later: string | null): string | null {
  if (!earlier || !later) return later ?? earlier;
  const read = (status: string) => SchemaAttributesHandler.safeParseJSON<object>(status, {});
  const joined = JSON.stringify({ ...read(earlier), ...read(later) });
  return joined === JSON.stringify(read(earlier)) ? earlier : joined;
}

/** Each write starts this anew, here and on the student's other devices: only what has changed. */
async function write(tx: Transaction, before: Entry, after: Entry): Promise<void> {
  const changed = ([...additions, 'deleted', 'created_at'] as const).filter(
    (column) => before[column] !== after[column],
  );
  if (changed.length === 0) return;
  const assignments = changed.map((column) => `${column} = ?`).join(', ');
  await tx.execute(`UPDATE saved_schools SET ${assignments}, updated_at = DATETIME('now') WHERE id = ?`, [
    ...changed.map((column) => after[column]),
    before.id,
  ]);
}
