/*
 * Runs BackpackDataService against a test database and checks the counts it reports for the rows
 * put in. Each test gets its own database; add inserts rows, and start runs a pipeline for one
 * user and hands back the spies that record its reports. Counts arrive through watches some time
 * after a write, so the tests poll with vi.waitFor until a report fits.
 */
import type { CommonPowerSyncDatabase } from '@powersync/common';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { openTestDatabase } from '@/core/sync/testDatabase';
import { type BackpackCounts, noCounts } from '../BackpackCounts';
import { BackpackDataService } from './BackpackDataService';

let db: CommonPowerSyncDatabase;
beforeEach(async () => {
  db = await openTestDatabase();
});
afterEach(() => {
  // Puts back the watch and console functions that single tests replace.
  vi.restoreAllMocks();
});

/**
 * Table and column names can't be bound as parameters, so they go into the SQL text; the values
 * are bound in the same order as the names.
 */
async function add(table: string, row: Record<string, string | number | null>) {
  const names = Object.keys(row);
  await db.execute(
    `INSERT INTO ${table} (id, ${names.join(', ')}) VALUES (uuid(), ${names.map(() => '?').join(', ')})`,
    Object.values(row),
  );
}

async function start() {
  const service = new BackpackDataService(db, { id: 'ada' });
  // Registered before the pipeline starts, so it is stopped even when the start or a later
  // expectation fails.
  onTestFinished(() => service.stopDataPipeline());
  const onCounts = vi.fn<(counts: BackpackCounts) => void>();
  const onError = vi.fn();
  await service.startDataPipeline(onCounts, onError);
  const latest = () => onCounts.mock.lastCall?.[0];
  return { service, onCounts, onError, latest };
}

/**
 * Any response that isn't null marks the prompt as reacted, the damaged one included.
 */
async function addPrompt(prompt_id: number, domain: string, prompt_type: string, response: string | null) {
  await add('prompts_json', { prompt_id, domain, prompt_type });
  await add('user_prompts', { prompt_id, user_response: response, viewed: 1, reacted: Number(response !== null) });
}

test('answers count by what they say, and one that is damaged takes nothing else down', async () => {
  const answer = (reaction: string) => JSON.stringify({ reaction });
  await addPrompt(1, 'Campus', 'image', answer('EXTRA_IMPORTANT'));
  await addPrompt(2, 'Career', 'career', answer('IMPORTANT'));
  await addPrompt(3, 'Campus', 'rec-prompt', answer('EXTRA_IMPORTANT'));
  await addPrompt(4, 'Campus', 'image', answer('NOT_IMPORTANT'));
  await addPrompt(5, 'Campus', 'image', '{damaged');
  await addPrompt(6, 'Campus', 'image', null);

  const { latest } = await start();
  await vi.waitFor(() => expect(latest()).toBeDefined());
  // All six prompts were viewed. The positive answers to 1 and 3 make two interests, and 2 counts
  // as a career path. Of the two EXTRA_IMPORTANT answers only one is expected among the
  // superlikes. Spreading noCounts also requires every other number to stay zero.
  expect(latest()).toEqual({ ...noCounts, prompts: 6, interests: 2, careerPaths: 1, superlikes: 1 });
});

test('a school is on the card with its picture, although it was saved before its record arrived', async () => {
  // as the back end writes it; as this device does, an hour later
  const sent = '2026-12-23T14:00:00.000Z';
  // The two notations don't sort as text: a space comes before "T", so 15:00 would land ahead of
  // 14:00. The school is the latest saved one only if the times are compared as times.
  const written = '2026-12-23 15:00:00';
  await add('saved_schools', { provider_id: 'camp', deleted: 0, created_at: sent });
  const { latest } = await start();
  // The provider counts as saved but has no record to take a name from, so there is nothing to
  // show as the latest school.
  await vi.waitFor(() => expect(latest()).toMatchObject({ schools: 1, schoolsOnly: 0, latestSavedSchool: null }));

  await add('saved_schools', { inun_id: 42, deleted: 0, created_at: written });
  await vi.waitFor(() => expect(latest()).toMatchObject({ schools: 2, schoolsOnly: 1, essays: 4 }));
  // The spaces around the addresses are deliberate input: the expected picture is the first entry,
  // trimmed.
  const payload = JSON.stringify({ NAME: 'Alderfen College', IMAGE_URLS: ' a.jpeg , b.jpeg' });
  await add('schools_json', { INUN_ID: 42, payload });
  await vi.waitFor(() =>
    expect(latest()?.latestSavedSchool).toEqual({
      entityId: 42,
      entityType: 'school',
      name: 'Alderfen College',
      imageUrl: 'a.jpeg',
    }),
  );
});

test('numbers that come late are waited for: zeros would take the place of the last ones', async () => {
  await add('saved_schools', { inun_id: 42, deleted: 0, created_at: '2026-12-23 15:00:00' });
  // Keeps the real method before the spy takes its place; calling it through db inside the mock
  // would recurse.
  const watch = db.watchWithCallback.bind(db);
  vi.spyOn(db, 'watchWithCallback').mockImplementation((sql, ...rest) => {
    setTimeout(() => watch(sql, ...rest), sql.includes('saved_schools') ? 400 : 0);
  });
  const { onCounts } = await start();
  await vi.waitFor(() => expect(onCounts).toHaveBeenCalled());
  // Looks at the first report, not the latest. A pipeline that reported before the delayed
  // saved_schools watch had answered would show 0 schools here.
  expect(onCounts.mock.calls[0]?.[0]).toMatchObject({ schools: 1, schoolsOnly: 1 });
});

test('a watch that breaks is told once, with the name of its source', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const watch = db.watchWithCallback.bind(db);
  vi.spyOn(db, 'watchWithCallback').mockImplementation((sql, params, handler, options) => {
    // The recs watch fails at once and is never set up, while the others run as usual.
    if (sql.includes('matched_schools')) handler?.onError?.(new Error('disk full'));
    else watch(sql, params, handler, options);
  });
  const { onError } = await start();
  await vi.waitFor(() => expect(onError).toHaveBeenCalled());
  // Flattening the calls puts every argument of every call into one list, so a second report or an
  // additional argument would fail the comparison too.
  expect(onError.mock.calls.flat().map(String)).toEqual([
    "PowerSyncStreamError: PowerSync stream 'recs' error: Watcher error: Error: disk full",
  ]);
});

test('after a stop nothing is reported, not even by a start that was under way', async () => {
  const service = new BackpackDataService(db, { id: 'ada' });
  const onCounts = vi.fn();
  // Not awaited, so that the stop below comes while the start is still pending. Such a start has
  // to resolve to null.
  const starting = service.startDataPipeline(onCounts);
  service.stopDataPipeline();
  expect(await starting).toBeNull();

  const { service: running, onCounts: onOtherCounts } = await start();
  running.stopDataPipeline();
  await new Promise((resolve) => setTimeout(resolve, 400)); // longer than a burst is waited for
  // An absence can't be polled for, so both spies are compared once after the pause.
  expect([...onCounts.mock.calls, ...onOtherCounts.mock.calls]).toEqual([]);
});
