import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { PowerSyncDatabase } from '@powersync/node';
import { onTestFinished } from 'vitest';
import { AppSchema } from './AppSchema';

/**
 * An empty local database on the real engine, for one test. It closes and leaves no file behind when the test ends;
 * outside a test (in `beforeAll`, in a benchmark) call the `dispose` of `createTestDatabase`.
 */
export async function openTestDatabase(): Promise<PowerSyncDatabase> {
  const { database, dispose } = await createTestDatabase();
  onTestFinished(dispose);
  return database;
}

export async function createTestDatabase() {
  const folder = await mkdtemp(join(tmpdir(), 'novari-database-'));
  const database = new PowerSyncDatabase({
    schema: AppSchema,
    database: {
      dbFilename: 'test.db',
      dbLocation: folder,
      implementation: { type: 'node:sqlite' },
      readWorkerCount: 1, // each worker takes a while to start
    },
  });
  await database.init();
  const dispose = async () => {
    await database.close();
    await rm(folder, { recursive: true, force: true });
  };
  return { database, dispose };
}
