/*
 * Feeds a log with rows by hand and reads what a student would hear, each line shortened to a few
 * words so that whole exchanges can be compared in order. The map `seen` plays the client's
 * memory: a test that hands in the same map again continues where that client stopped.
 */
import { expect, test } from 'vitest';
import { BucketLog, type Positions, type SyncLine } from './BucketLog.ts';

const rules = `
config: { edition: 3 }
streams:
  feed: { auto_subscribe: true, priority: 1, query: SELECT * FROM cards WHERE owner = auth.user_id() }
  books:
    auto_subscribe: true
    query: SELECT * FROM books WHERE id IN (SELECT book FROM loans WHERE reader = auth.user_id())`;

/**
 * `ann` may have c1 and b1, `bob` only c2. The loan reaches nobody as a row; it only opens the
 * bucket of its book.
 */
function fill(log: BucketLog): BucketLog {
  log.change('cards', null, { id: 'c1', owner: 'ann' });
  log.change('cards', null, { id: 'c2', owner: 'bob' });
  log.change('books', null, { id: 'b1' });
  log.change('loans', null, { id: 'l1', reader: 'ann', book: 'b1' });
  return log;
}

async function linesFor(log: BucketLog, student: string, seen: Positions = new Map()): Promise<string[]> {
  const lines: string[] = [];
  for await (const line of log.linesSince(seen, student)) lines.push(describe(line));
  return lines;
}

function describe(line: SyncLine): string {
  const [kind = ''] = Object.keys(line);
  if (kind !== 'data') return kind;
  const { data } = line.data as { data: { op: string; object_id: string }[] };
  return data.map(({ op, object_id }) => `${op} ${object_id}`).join(', ');
}

test('the first screen is complete before the rest comes; then only what changed', async () => {
  const log = fill(new BucketLog(rules, 1));
  const seen: Positions = new Map();
  const whole = ['checkpoint', 'PUT c1', 'partial_checkpoint_complete', 'PUT b1', 'checkpoint_complete'];
  expect(await linesFor(log, 'ann', seen)).toEqual(whole);
  expect(await linesFor(log, 'bob')).toEqual(['checkpoint', 'PUT c2', 'checkpoint_complete']);

  // several changes of one row count as one, and a row that changes hands leaves its first owner
  for (const title of ['draft', 'final']) log.change('books', { id: 'b1' }, { id: 'b1', title });
  log.change('cards', { id: 'c1', owner: 'ann' }, { id: 'c1', owner: 'bob' });
  // Only lines of data have a space in them once they are shortened.
  expect((await linesFor(log, 'ann', seen)).filter((line) => / /.test(line))).toEqual(['REMOVE c1', 'PUT b1']);

  // without the loan the whole bucket goes, which the client sees from the checkpoint
  log.change('loans', { id: 'l1', reader: 'ann', book: 'b1' }, null);
  expect(await linesFor(log, 'ann', seen)).toEqual(['checkpoint', 'checkpoint_complete']);
  // The position of the book's bucket is forgotten as well; only that of the feed remains, though
  // its card is gone.
  expect(seen.size).toBe(1);
});

test('a client from before a restart starts its buckets afresh, and sees all of it at once', async () => {
  const seen: Positions = new Map();
  await linesFor(fill(new BucketLog(rules, 1)), 'ann', seen);
  // Bucket names begin with the start, 1 before and 2 now, so nothing in `seen` fits. That is why
  // no `partial_checkpoint_complete` comes between the two rows.
  const restarted = fill(new BucketLog(rules, 2));
  expect(await linesFor(restarted, 'ann', seen)).toEqual(['checkpoint', 'PUT c1', 'PUT b1', 'checkpoint_complete']);
});
