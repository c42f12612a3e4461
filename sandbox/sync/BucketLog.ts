import {
  BaseJwtPayload,
  type HydratedSyncConfig,
  RequestParameters,
  type SqliteJsonRow,
  type SqliteRow,
  SqlSyncRules,
  versionedHydrationState,
} from '@powersync/service-sync-rules';

/** One change of a row, as clients hear it. Their checksums of a bucket add up these: with zeros they always agree. */
type Operation = {
  op_id: string;
  op: 'PUT' | 'REMOVE';
  object_type: string;
  object_id: string;
  data?: string;
  checksum: 0;
};

/** What a client hears; the names are those of the protocol. */
export type SyncLine = Record<string, unknown>;

/** Bucket → number of the last operation that a client has of it. */
export type Positions = Map<string, number>;

/** More in one line would not fit into a frame of the socket. */
const operationsInLine = 1000;

/**
 * The latest state of every row that students may receive, sorted into the buckets of the rules file. It lives in
 * memory and is built anew from the database at each start. So the names of its buckets, and all its numbers, begin
 * with the moment of the start: a client that comes back drops its old buckets and takes the new ones in one step.
 */
export class BucketLog {
  readonly tables: string[];
  readonly rules: HydratedSyncConfig;
  private readonly start: number;
  private readonly buckets = new Map<string, Map<string, Operation>>();
  /** What a sub-query of the rules finds: lookup → row → values. */
  private readonly lookups = new Map<string, Map<string, SqliteJsonRow[]>>();
  private readonly listeners = new Set<() => void>();
  private lastOperation: number;
  private lastUpload: number;

  constructor(rulesFile: string, start = Date.now()) {
    const { config } = SqlSyncRules.fromYaml(rulesFile, { defaultSchema: 'public', throwOnError: true });
    this.start = start;
    this.rules = config.hydrate({ hydrationState: versionedHydrationState(start), sqlite: null });
    this.tables = this.rules.getSourceTables().map((table) => table.tablePattern);
    this.lastOperation = start * 1000;
    this.lastUpload = start;
  }

  /** Takes in a changed row, in SQLite's types. `null`: it wasn't there before, or is gone. */
  change(table: string, before: SqliteRow | null, after: SqliteRow | null): void {
    const sourceTable = { connectionTag: 'default', schema: 'public', name: table };
    const now = after ? this.rules.evaluateRow({ sourceTable, record: after }) : [];
    const earlier = before ? this.rules.evaluateRow({ sourceTable, record: before }) : [];
    for (const { bucket, table, id } of earlier) {
      if (!now.some((row) => row.bucket === bucket && row.id === id)) this.append(bucket, table, id);
    }
    for (const { bucket, table, id, data } of now) this.append(bucket, table, id, data);

    const rowKey = `${table}/${(after ?? before)?.id}`;
    if (before) for (const found of this.lookups.values()) found.delete(rowKey);
    for (const { lookup, bucketParameters } of after ? this.rules.evaluateParameterRow(sourceTable, after) : []) {
      const key = lookup.serializedRepresentation;
      const found = this.lookups.get(key) ?? new Map<string, SqliteJsonRow[]>();
      this.lookups.set(key, found.set(rowKey, bucketParameters));
    }
  }

  private append(bucket: string, table: string, id: string, data?: SqliteJsonRow): void {
    this.lastOperation += 1;
    const rows = this.buckets.get(bucket) ?? new Map<string, Operation>();
    this.buckets.set(bucket, rows);
    const key = `${table}/${id}`;
    // only the last word about a row is kept, at the end: the order of the map is the order of the numbers
    rows.delete(key);
    rows.set(key, {
      op_id: String(this.lastOperation),
      op: data ? 'PUT' : 'REMOVE',
      object_type: table,
      object_id: id,
      data: data && JSON.stringify(data, (_, value) => (typeof value === 'bigint' ? Number(value) : value)),
      checksum: 0,
    });
  }

  /** Wakes every client; after a batch of changes. */
  tellListeners(): void {
    for (const tell of this.listeners) tell();
  }

  listen(tell: () => void): () => void {
    this.listeners.add(tell);
    return () => this.listeners.delete(tell);
  }

  /**
   * After an upload a client holds back what it receives until this number comes in a checkpoint. One count serves
   * everybody: it only grows, and whoever was given a number has uploaded before.
   */
  noteUpload(): string {
    this.lastUpload += 1;
    return String(this.lastUpload);
  }

  /** What the client must hear to get from `seen` to now; `seen` moves along. */
  async *linesSince(seen: Positions, student: string): AsyncGenerator<SyncLine> {
    const buckets = await this.bucketsOf(student);
    const last_op_id = String(this.lastOperation);
    const news = buckets.map(({ bucket, priority }) => {
      const rows = [...(this.buckets.get(bucket)?.values() ?? [])];
      const known = seen.get(bucket) ?? 0;
      return {
        bucket,
        priority,
        count: rows.length,
        rows: rows.filter((operation) => Number(operation.op_id) > known),
      };
    });
    // The client forgets its buckets of an earlier start now. To show a part before all rows are back would make the
    // others vanish for a moment.
    const isReturning = [...seen.keys()].some((bucket) => !bucket.startsWith(`${this.start}#`));

    yield {
      checkpoint: {
        last_op_id,
        write_checkpoint: String(this.lastUpload),
        buckets: news.map(({ bucket, priority, count }) => ({
          bucket,
          priority,
          checksum: 0,
          count,
          subscriptions: [],
        })),
        streams: [],
      },
    };
    for (const known of [...seen.keys()]) if (!buckets.some(({ bucket }) => bucket === known)) seen.delete(known);

    for (const [index, { bucket, priority, rows }] of news.entries()) {
      for (let from = 0; from < rows.length; from += operationsInLine) {
        const data = rows.slice(from, from + operationsInLine);
        const after = String(seen.get(bucket) ?? 0);
        const next_after = data.at(-1)?.op_id as string;
        yield { data: { bucket, has_more: from + operationsInLine < rows.length, after, next_after, data } };
        seen.set(bucket, Number(next_after));
      }
      const next = news[index + 1];
      if (next && next.priority > priority && !isReturning) {
        yield { partial_checkpoint_complete: { last_op_id, priority } };
      }
    }
    yield { checkpoint_complete: { last_op_id } };
  }

  /** The buckets that a student has a right to now, the most urgent first. */
  private async bucketsOf(student: string) {
    const { querier } = this.rules.getBucketParameterQuerier({
      globalParameters: new RequestParameters(new BaseJwtPayload({ sub: student }), {}),
      hasDefaultStreams: true,
      streams: {},
    });
    const dynamic = await querier.queryDynamicBucketDescriptions({
      getParameterSets: async (asked) =>
        asked.map((lookup) => ({
          lookup,
          rows: [...(this.lookups.get(lookup.serializedRepresentation)?.values() ?? [])].flat(),
        })),
    });
    const priorities = new Map(
      [...querier.staticBuckets, ...dynamic].map(({ bucket, priority }) => [bucket, priority]),
    );
    return [...priorities]
      .map(([bucket, priority]) => ({ bucket, priority }))
      .sort((one, other) => one.priority - other.priority);
  }
}
