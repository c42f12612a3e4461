import { createHash } from 'node:crypto';
import {
  existsSync,
  linkSync,
  mkdirSync,
  openAsBlob,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { PGlite } from '@electric-sql/pglite';

const path = (relative: string) => fileURLToPath(new URL(relative, import.meta.url));
const definitions = ['platform.sql', 'tables.sql', 'policies.sql', 'sandbox.sql'].map(path);

/** Several checkouts, each with demo data of its own, can share the folder of the copies. */
const keptCopies = 5;

/** Postgres clears its memory when it starts: with the usual 128 MB, that would take most of the time. */
const small = {
  startParams: [...PGlite.defaultStartParams, '-c', 'shared_buffers=8MB'],
  initDbStartParams: ['--wal-segsize=1', '--set', 'shared_buffers=8MB', '--no-sync'],
};

type DemoData = {
  /** Fills a new database. */
  fill: (database: PGlite) => Promise<void>;
  /** Brings an older one up to date. */
  renew: (database: PGlite) => Promise<void>;
};

/**
 * Opens the Postgres that lies in a folder, or without one a Postgres in memory. A new one gets its tables and is
 * filled. Data whose tables are not those of today starts anew; demo data of another day, or other demo data, is
 * renewed.
 */
export async function openDatabase(
  folder: string | undefined,
  isFresh: boolean,
  { fill, renew }: DemoData,
): Promise<PGlite> {
  if (!folder) return createDatabase(undefined, fill);
  mkdirSync(folder, { recursive: true });
  const holder = join(folder, 'process');
  if (!claim(holder)) {
    throw new Error(
      `Process ${readFileSync(holder, 'utf8')} uses this data already. End it, or choose another folder with --data. (${holder})`,
    );
  }
  process.once('exit', () => rmSync(holder, { force: true }));
  const data = join(folder, 'database');
  // written last: a start that was broken off leaves none
  const mark = join(folder, 'tables');
  const tables = hash(definitions);
  const wanted = `${tables} ${edition()}`;
  const found = existsSync(mark) ? readFileSync(mark, 'utf8') : '';
  if (!isFresh && found.startsWith(tables)) {
    const database = await PGlite.create({ ...small, dataDir: data });
    if (found !== wanted) await renew(database);
    writeFileSync(mark, wanted);
    return database;
  }

  if (found && !isFresh) console.log('  The tables have changed: all data starts anew, accounts too.');
  rmSync(mark, { force: true });
  rmSync(data, { recursive: true, force: true });
  const database = await createDatabase(data, fill);
  writeFileSync(mark, wanted);
  return database;
}

/** Marks something as this process's own: two that write the same files would destroy them. False while another has it. */
function claim(file: string): boolean {
  // the mark appears together with its content: whoever finds it can read whose it is
  const own = `${file}-${process.pid}`;
  writeFileSync(own, String(process.pid));
  try {
    linkSync(own, file);
    return true;
  } catch {
    const holder = existsSync(file) ? Number(readFileSync(file, 'utf8')) : undefined;
    if (holder === process.pid) return true;
    if (holder === undefined || isRunning(holder)) return false;
    // one that was ended leaves its mark behind
    rmSync(file, { force: true });
    return claim(file);
  } finally {
    rmSync(own, { force: true });
  }
}

function isRunning(id: number): boolean {
  try {
    return process.kill(id, 0);
  } catch {
    return false;
  }
}

/**
 * Setting up a Postgres takes four times as long as unpacking one, so the day's first one is kept as a copy. Several
 * tests start at the same moment: one of them makes it, the others wait.
 */
async function createDatabase(folder: string | undefined, fill: (database: PGlite) => Promise<void>): Promise<PGlite> {
  const copies = path('../../node_modules/.cache/sandbox');
  mkdirSync(copies, { recursive: true });
  const copy = join(copies, edition());
  const maker = `${copy}-maker`;
  while (!existsSync(copy)) {
    if (!claim(maker)) {
      await setTimeout(50);
      continue;
    }
    try {
      // it was finished between the two questions
      if (existsSync(copy)) break;
      const database = await PGlite.create({ ...small, dataDir: folder });
      for (const file of definitions) await database.exec(readFileSync(file, 'utf8'));
      await fill(database);
      await database.exec('CHECKPOINT');
      for (const old of latestFirst(copies).slice(keptCopies)) rmSync(old, { force: true });
      // whoever waits sees it appear whole
      writeFileSync(`${copy}-unfinished`, Buffer.from(await (await database.dumpDataDir('none')).arrayBuffer()));
      renameSync(`${copy}-unfinished`, copy);
      return database;
    } finally {
      rmSync(maker, { force: true });
    }
  }
  return PGlite.create({ ...small, dataDir: folder, loadDataDir: await openAsBlob(copy) });
}

/** Names the demo data: it changes with its code, and with the day that its dates are counted from. */
function edition(): string {
  return `${new Date().toISOString().slice(0, 10)}-${hash([...definitions, ...filesIn('../demo')])}`;
}

function latestFirst(folder: string): string[] {
  const time = (file: string) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;
  return readdirSync(folder)
    .map((name) => join(folder, name))
    .sort((one, other) => time(other) - time(one));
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
