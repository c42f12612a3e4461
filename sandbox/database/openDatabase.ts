import { createHash, randomUUID } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  openAsBlob,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { PGlite } from '@electric-sql/pglite';

const path = (relative: string) => fileURLToPath(new URL(relative, import.meta.url));
const definitions = ['platform.sql', 'tables.sql', 'policies.sql'].map(path);

/** Postgres clears its memory when it starts: with the usual 128 MB, that would take most of the time. */
const small = {
  startParams: [...PGlite.defaultStartParams, '-c', 'shared_buffers=8MB'],
  initDbStartParams: ['--wal-segsize=1', '--set', 'shared_buffers=8MB', '--no-sync'],
};

/**
 * Opens the Postgres that lies in a folder, or without one a Postgres in memory. A new one gets its tables and is
 * filled. Data whose tables are not those of today starts anew.
 */
export async function openDatabase(
  folder: string | undefined,
  isFresh: boolean,
  fill: (database: PGlite) => Promise<void>,
): Promise<PGlite> {
  if (!folder) return createDatabase(undefined, fill);
  mkdirSync(folder, { recursive: true });
  claim(join(folder, 'process'));
  const data = join(folder, 'database');
  // written last: a start that was broken off leaves none
  const mark = join(folder, 'tables');
  const today = hash(definitions);
  if (!isFresh && existsSync(mark) && readFileSync(mark, 'utf8') === today)
    return PGlite.create({ ...small, dataDir: data });

  rmSync(mark, { force: true });
  rmSync(data, { recursive: true, force: true });
  const database = await createDatabase(data, fill);
  writeFileSync(mark, today);
  return database;
}

/** Two processes that write the same files would destroy them. */
function claim(file: string): void {
  const holder = existsSync(file) ? Number(readFileSync(file, 'utf8')) : process.pid;
  if (holder !== process.pid && isRunning(holder)) {
    throw new Error(
      `Process ${holder} uses this data already. End it, or choose another folder with --data. (${file})`,
    );
  }
  writeFileSync(file, String(process.pid));
}

function isRunning(id: number): boolean {
  try {
    return process.kill(id, 0);
  } catch {
    return false;
  }
}

/** Setting up a Postgres takes four times as long as unpacking one, so the day's first one is kept as a copy. */
async function createDatabase(folder: string | undefined, fill: (database: PGlite) => Promise<void>): Promise<PGlite> {
  const copies = path('../../node_modules/.cache/sandbox');
  const name = `${new Date().toISOString().slice(0, 10)}-${hash([...definitions, ...filesIn('../demo')])}`;
  const copy = join(copies, name);
  if (existsSync(copy)) return PGlite.create({ ...small, dataDir: folder, loadDataDir: await openAsBlob(copy) });

  const database = await PGlite.create({ ...small, dataDir: folder });
  for (const file of definitions) await database.exec(readFileSync(file, 'utf8'));
  await fill(database);
  await database.exec('checkpoint');
  const bytes = Buffer.from(await (await database.dumpDataDir('none')).arrayBuffer());
  mkdirSync(copies, { recursive: true });
  for (const old of readdirSync(copies)) if (!old.startsWith(name)) rmSync(join(copies, old), { force: true });
  // another sandbox may look for it at this moment: it appears whole
  const unfinished = `${copy}-${randomUUID()}`;
  writeFileSync(unfinished, bytes);
  renameSync(unfinished, copy);
  return database;
}

function filesIn(folder: string): string[] {
  return readdirSync(path(folder), { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name))
    .sort();
}

function hash(files: string[]): string {
  const all = createHash('sha256');
  for (const file of files) all.update(readFileSync(file));
  return all.digest('hex').slice(0, 16);
}
