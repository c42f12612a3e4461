/*
 * Starts a sandbox twice on the same folder, with the clock moved to July 2031 in between. A
 * student's new name has to survive this, while the deadlines have to move along.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { readyMadeStudents } from '../demo/students.ts';
import { startSandbox } from '../startSandbox.ts';

test('a sandbox of last summer has deadlines that lie ahead, and still what its students did', async () => {
  const data = mkdtempSync(join(tmpdir(), 'novari-data-'));
  // Only the date is faked; timers stay real, so that whatever waits during a start can go on.
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => {
    vi.useRealTimers();
    rmSync(data, { recursive: true, force: true });
  });
  const run = async (query: string) => {
    const sandbox = await startSandbox({ data });
    const { rows } = await sandbox.database.query(query);
    await sandbox.stop();
    return rows[0];
  };
  const student = readyMadeStudents[0]?.id;

  await run(`UPDATE users SET first_name = 'Renamed' WHERE id = '${student}'`);
  vi.setSystemTime('2031-07-01');
  const found = await run(
    `SELECT first_name, (SELECT min(regular_deadline) > '2031-07-01' FROM application_requirements_json) AS is_ahead
     FROM users WHERE id = '${student}'`,
  );
  // When the earliest regular deadline is ahead, all of them are; min() skips rows without one.
  expect(found).toEqual({ first_name: 'Renamed', is_ahead: true });
}, 60_000);
