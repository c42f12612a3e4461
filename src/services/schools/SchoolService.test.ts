/*
 * Runs the school service against a real test database: rows are inserted as the sync would bring
 * them, the service's methods are called, and the result is read back through the service or with
 * plain SQL. The database is opened anew before each test, and a service belongs to the test that
 * signed in. Creating one starts watchers at once, so what they report or join follows a write
 * with a delay, and such checks are wrapped in `soon`. Whether rows are inserted before or after
 * the sign-in therefore matters in several tests.
 */
import type { CommonPowerSyncDatabase } from '@powersync/common';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { getStrapiGraphqlContentBySchool } from '@/core/cms/getStrapiGraphqlContentBySchool';
import { RequestError } from '@/core/http/RequestError';
import { openTestDatabase } from '@/core/sync/testDatabase';
import { endFirstSync, soon } from '@/core/sync/testSync';
import { schoolService as api } from './api/schoolService';
import { entryIdFor } from './joinDoubleEntries';
import { SchoolService } from './SchoolService';

const ADA = 'ada';
const PROVIDER = 'e1f0-welders';
let db: CommonPowerSyncDatabase;

beforeEach(async () => {
  // Content asked for through this function comes back as null, so nothing waits for a real
  // answer.
  vi.spyOn(getStrapiGraphqlContentBySchool, 'orThrow').mockResolvedValue(null);
  db = await openTestDatabase();
});
afterEach(() => {
  vi.restoreAllMocks();
  // One test replaces `Date`; without this its fixed Sunday would remain for the tests after it.
  vi.useRealTimers();
});

function signIn(): SchoolService {
  const service = new SchoolService(db, ADA);
  // Ends the watchers even when an expectation fails. A test may also stop its service earlier, so
  // `stop` has to bear a second call.
  onTestFinished(() => service.stop());
  return service;
}

/** What the back end sends down: it leaves out columns that are null. */
async function sync(table: string, ...rows: Record<string, unknown>[]) {
  for (const row of rows) {
    // The row is spread last, so an id given by the test wins over the random one.
    const values = { id: `${table}-${Math.random()}`, ...row };
    const names = Object.keys(values);
    await db.execute(
      `INSERT INTO ${table} (${names.join(', ')}) VALUES (${names.map(() => '?').join(', ')})`,
      Object.values(values),
    );
  }
}
/**
 * INUN_ID stands in the payload and in a column of its own, because the service looks schools up
 * by the column.
 */
const syncSchools = (...schools: ({ INUN_ID: number } & Record<string, unknown>)[]) =>
  sync('schools_json', ...schools.map((school) => ({ INUN_ID: school.INUN_ID, payload: JSON.stringify(school) })));
const syncMatches = (...matches: Record<string, unknown>[]) =>
  sync('matched_schools', ...matches.map((match) => ({ supabase_id: ADA, ...match })));
/**
 * `changes` comes last and can replace a default, as with the empty `programs` further down.
 */
const syncProvider = (id: string, name: string, changes = {}) =>
  sync('institution_providers_json', {
    id,
    payload: JSON.stringify({ provider_id: id, name, programs: [{}], media_gallery: { media: [{}] }, ...changes }),
  });
/**
 * Reads the table itself, so removed entries, which `savedFetch` leaves out, are seen too.
 */
const savedRows = () => db.getAll('SELECT inun_id, provider_id, deleted, source FROM saved_schools');

test('a school that was removed and is saved again has one entry, with its notes and stars', async () => {
  await syncSchools({ INUN_ID: 42 });
  const service = signIn();
  expect(await service.saveSchools(['42'], 'search')).toBe(true);
  expect(await service.saveNotes(42, 'Near grandma', ['location'])).toBe(true);
  expect(await service.rateSchool('42', 4)).toBe('42');
  await service.unSaveSchool('42');
  expect(await service.isSchoolSaved('42')).toBe(false);
  // Removal sets a flag and keeps the row, which is why the school is still found as saved and
  // deleted at once.
  expect(await service.getSchoolById(42)).toMatchObject({ saved: true, deleted: true });

  // Restoring reuses the removed row and gives it the new source. The later save from 'search'
  // finds an entry that isn't deleted and returns early, so 'MATCHES' stays.
  await service.saveSchools(['42'], 'MATCHES');
  expect(await savedRows()).toEqual([{ inun_id: 42, provider_id: null, deleted: 0, source: 'MATCHES' }]);
  await service.saveSchools(['42'], 'search');
  expect(await service.savedFetch()).toMatchObject([
    { entityId: '42', notes: 'Near grandma', score: 4, source: 'MATCHES', entityPayload: { reasons: ['location'] } },
  ]);
});

test.each([
  { earlier: 'is on the list too', deleted: 0 },
  { earlier: 'was removed', deleted: 1 },
])('a school saved before an entry that $earlier has arrived is there once, with its notes', async ({ deleted }) => {
  // Nothing is stored yet, so this save inserts an entry under the id from `entryIdFor`. The row
  // that arrives afterwards has another id, which leaves two entries for school 42 to be joined:
  // notes come from the earlier one, the 5 stars from the later one instead of its 3.
  const service = signIn();
  await service.saveSchools(['42', PROVIDER], 'search');
  await service.rateSchool('42', 5);
  await syncSchools({ INUN_ID: 42 });
  const earlier = { supabase_id: ADA, source: 'MATCHES', created_at: '2026-01-01T08:00:00Z' };
  await sync('saved_schools', { ...earlier, inun_id: 42, deleted, notes: 'Near grandma', score: 3 });
  // A removed entry of another school must stay off the list. The provider saved above is missing
  // there too, since its record never arrives.
  await sync('saved_schools', { ...earlier, inun_id: 7, deleted: 1 });

  await soon(async () =>
    expect(await service.savedFetch()).toMatchObject([{ entityId: '42', notes: 'Near grandma', score: 5 }]),
  );
  expect(await service.getSchoolById(42)).toMatchObject({ deleted: false, notes: 'Near grandma' });
  // another new device doesn't know the earlier entry yet
  await db.execute(`UPDATE saved_schools SET notes = 'Great labs' WHERE id = ?`, [entryIdFor(ADA, 42)]);
  await soon(async () => expect(await service.savedFetch()).toMatchObject([{ notes: 'Great labs', score: 5 }]));
  // The removal has to hold for the school as a whole: an earlier entry with `deleted` 0 must not
  // put it back on the list.
  await service.unSaveSchool(42);
  await db.get('SELECT 1');
  expect(await service.savedFetch()).toEqual([]);
  expect(await service.getSchoolById(42)).toMatchObject({ deleted: true, notes: 'Great labs' });
});

test('of a school that two phones have saved, the notes and stars that were written last stay', async () => {
  const entry = { supabase_id: ADA, inun_id: 42, deleted: 0, source: 'search' };
  await syncSchools({ INUN_ID: 42 });
  // By creation the second row is newer, 09:00 against 08:00; by last change the first one is,
  // 12:00 against 09:05. Its notes and stars are expected, so the time of the change decides. The
  // two rows also write their times in different forms.
  await sync(
    'saved_schools',
    // saved first, written last
    {
      ...entry,
      id: 'first',
      created_at: '2026-01-01T08:00:00Z',
      updated_at: '2026-01-01T12:00:00Z',
      notes: 'Loved it',
      score: 5,
    },
    { ...entry, created_at: '2026-01-01 09:00:00', updated_at: '2026-01-01 09:05:00', notes: 'Too far', reasons: '[]' },
  );
  const service = signIn();
  await soon(async () => expect(await service.savedFetch()).toMatchObject([{ notes: 'Loved it', score: 5 }]));
  // Empty notes are a value that was written, not a gap to be filled from the older entry. The
  // stars stay at 5 because `saveNotes` changes just the notes and reasons.
  await service.saveNotes(42, '', []); // and the older ones don't come back
  await db.get('SELECT 1');
  expect(await service.savedFetch()).toMatchObject([{ notes: '', score: 5 }]);

  // a phone without a network goes on writing into the one that was joined
  await db.execute(`UPDATE saved_schools SET notes = 'Seen it again' WHERE id = 'first'`);
  // The statement above sets the notes alone and no new `updated_at`, yet the change has to reach
  // the list.
  await soon(async () => expect(await service.savedFetch()).toMatchObject([{ notes: 'Seen it again', score: 5 }]));
});

test('notes and stars for a school that isn’t on the list are not taken for kept', async () => {
  const service = signIn();
  // The update succeeds but matches no row. Its count of 0 has to become false here and null for
  // the stars, unlike in `unSaveSchool`, where 0 still means that the school is off the list.
  expect(await service.saveNotes('42', 'Lost', [])).toBe(false);
  expect(await service.rateSchool('42', 5)).toBe(null);
  expect(await savedRows()).toEqual([]);
});

test('a save that the database refuses is not taken for done, and the next school is saved', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  // PowerSync keeps a row's columns as JSON in this underlying table, hence `json_extract`. ABORT
  // undoes the failing statement but leaves the transaction open, so the insert for 42 can still
  // follow in it.
  await db.execute(`CREATE TRIGGER refuse BEFORE INSERT ON ps_data__saved_schools
    WHEN json_extract(NEW.data, '$.inun_id') = 13 BEGIN SELECT RAISE(ABORT, 'the device is full'); END`);
  const service = signIn();
  // The refused school comes first on purpose of the check: with the order turned round, 42 would
  // be stored even if a failure ended the loop.
  expect(await service.saveSchools(['13', '42'], 'search')).toBe(false);
  expect(await savedRows()).toMatchObject([{ inun_id: 42 }]);
});

test('saving and dismissing recommendations takes them from the open ones, the newest of which comes first', async () => {
  await syncSchools(...[1, 2, 3, 4].map((INUN_ID) => ({ INUN_ID, NAME: `School ${INUN_ID}` })));
  await syncProvider(PROVIDER, 'Welders');
  await syncMatches(
    ...[1, 2, 3, 4].map((inun_id) => ({ inun_id, saved: 0, dismissed: 0, created_at: `2026-11-0${inun_id} 08:00:00` })),
    { inun_id: 99, created_at: '2026-11-08 08:00:00' }, // its school hasn't arrived
    { provider_id: PROVIDER, created_at: '2026-11-09 08:00:00', why_you_matched: '{damaged' }, // no flag yet
  );
  const service = signIn();
  const open = async () => (await service.recsFetch()).map(({ name }) => name);
  expect(await open()).toEqual(['Welders', 'School 4', 'School 3', 'School 2', 'School 1']);

  // A save answers the recommendation just for the sources 'MATCHES' and 'INTERRUPTION'. School 1
  // and the provider therefore leave the open ones, while school 2, saved from 'search', stays;
  // school 4 goes by being dismissed.
  await service.saveSchools(['1', PROVIDER], 'INTERRUPTION');
  await service.saveSchools(['2'], 'search');
  await service.dismissSchools(['4']);
  expect(await open()).toEqual(['School 3', 'School 2']);
  expect(await service.recsFetchByEntityId('4')).toBe(null);
  // The match was stored as '2026-11-03 08:00:00' without a zone, which has to be read as UTC, not
  // as the phone's local time.
  expect(await service.recsFetchByEntityId(3)).toMatchObject({
    entityType: 'school',
    entityId: '3',
    matchedAt: new Date('2026-11-03T08:00:00Z'),
  });
  // Sorted because `DATETIME('now')` has whole seconds: saves within the same second have no fixed
  // order among themselves.
  expect((await service.savedFetch()).map(({ entityId }) => entityId).sort()).toEqual(['1', '2', PROVIDER]);
});

test('feedback on a recommendation keeps what else stands there', async () => {
  // The first match has no feedback yet and starts from an empty object. The second holds `price`,
  // which isn't among the reasons that the service writes.
  await syncMatches({ inun_id: 1 }, { inun_id: 2, react_reason: '{"size":1,"price":1}' });
  const service = signIn();
  await service.setRecReactionFeedback(['academics'], 1);
  // An empty choice writes 0 for the five known reasons, so `size` goes from 1 to 0 while `price`
  // keeps its 1.
  await service.setRecReactionFeedback([], 2);
  const none = { size: 0, setting: 0, location: 0, selectivity: 0, academics: 0 };
  const rows = await db.getAll<{ react_reason: string }>('SELECT react_reason FROM matched_schools ORDER BY inun_id');
  expect(rows.map(({ react_reason }) => JSON.parse(react_reason))).toEqual([
    { ...none, academics: 1 },
    { ...none, price: 1 },
  ]);
});

test('the back end is asked once until it has answered', async () => {
  const service = signIn();
  // The check for a waiting request is part of the INSERT itself, so calls made together can't
  // both pass it. The second 'recs' adds nothing; 'prompts' is a type of its own.
  await Promise.all([service.queueTrigger('recs'), service.queueTrigger('recs'), service.queueTrigger('prompts')]);
  const requests = () => db.getAll('SELECT request_type FROM matching_queue ORDER BY request_type');
  expect(await requests()).toEqual([{ request_type: 'prompts' }, { request_type: 'recs' }]);
  // The rows were inserted without a status, which counts as pending. Once they are done, another
  // 'recs' is accepted and makes the third row.
  await db.execute(`UPDATE matching_queue SET status = 'done'`);
  await service.queueTrigger('recs');
  expect(await requests()).toHaveLength(3);
});

test.each([
  {
    is: 'has the school',
    answer: { name: 'Lakeside', attributes: { NAME: 'Lakeside University', NET_PRICE: '1200' } },
  },
  {
    is: 'doesn’t know it',
    answer: new RequestError('GET /school/42: 404', { status: 404, statusText: '', data: null }),
  },
  { is: 'can’t be reached', answer: new RequestError('GET /school/42: no answer') },
])('a school that isn’t on the device, when the main API $is', async ({ answer }) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(api, 'getSchoolById').mockImplementation(async () => {
    if (answer instanceof Error) throw answer;
    // The answer holds just the fields that this test needs, so the cast gets it past the full
    // type.
    return answer as never;
  });
  const service = signIn();
  // No row of `schools_json` exists for 42, so the look-up finds no payload and turns to the
  // mocked API, while the entry and its notes are still read from the device.
  await service.saveSchools(['42'], 'search');
  await service.saveNotes('42', 'Ask about housing', ['campus']);

  const school = await service.getSchoolById(42);
  // Both errors end in null by different ways: the 404 is turned into null in `fetchSchool`, the
  // other is thrown on and caught in `getSchoolById`. An answer is flattened instead, its
  // attributes overriding the outer fields, so 'Lakeside University' replaces 'Lakeside' and the
  // text '1200' becomes a number.
  if (answer instanceof Error) expect(school).toBe(null);
  // without the notes, the next save on the notes screen would wipe them
  else
    expect(school).toMatchObject({
      INUN_ID: 42,
      NAME: 'Lakeside University',
      NET_PRICE: 1200,
      saved: true,
      notes: 'Ask about housing',
      reasons: ['campus'],
    });
});

test('providers are found by what stands in their name, each once, whatever else is damaged', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  await syncProvider('p1', '100% Welding');
  await syncProvider('p2', 'Code Camp');
  await syncProvider('p3', 'Camp without programmes', { programs: [] });
  // The JSON breaks off inside the name. `json_extract` would throw on it and fail the whole
  // search, so the query checks `json_valid` first.
  await sync('institution_providers_json', { id: 'p4', payload: '{"name": "Damaged Camp' });
  // Two matches for one provider double its row in the join; grouping by provider brings it back
  // to one.
  await syncMatches({ provider_id: 'p2' }, { provider_id: 'p2' });
  const service = signIn();
  await service.saveSchools(['p2'], 'search');

  const find = async (text?: string) => (await service.searchProviders(text)).map(({ name }) => name);
  // Unescaped, '%' would match all names and '_' any with at least one character. Escaped, they
  // stand for themselves, so one name has the first and none the second.
  expect(await find('%')).toEqual(['100% Welding']);
  expect(await find('_')).toEqual([]);
  expect(await find('camp')).toEqual(['Code Camp']);
  // The saved provider comes first: the other has no saving time, and SQLite puts null last in
  // descending order.
  expect(await find()).toEqual(['Code Camp', '100% Welding']);
  expect(await service.getProviderById('p2')).toMatchObject({ source: 'search', created_at: expect.any(Date) });
});

test('a damaged school costs the student neither the other recommendations nor the list', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  await syncSchools({ INUN_ID: 1, NAME: 'Lakeside' });
  await sync('schools_json', { INUN_ID: 2, payload: '{"INUN_ID": 2' });
  await syncMatches({ inun_id: 1 }, { inun_id: 2 });
  const service = signIn();
  await service.saveSchools(['1', '2'], 'search');
  // The notes belong to the damaged school, so they are part of the row that can't be read; the
  // warnings about it must not carry them into the log.
  await service.saveNotes('2', 'a secret', []);
  expect(await service.recsFetch()).toMatchObject([{ name: 'Lakeside' }]);
  expect(await service.savedFetch()).toMatchObject([{ name: 'Lakeside' }]);
  expect(JSON.stringify(warn.mock.calls)).not.toContain('secret');
});

test('the week begins on Sunday at midnight, in whatever form a time is stored', async () => {
  // Only `Date` is replaced; real timers go on, so waiting for the database still works. Months
  // count from 0, so 10 is November.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 10, 8, 12) }); // a Sunday
  // Counts local hours from that Sunday's midnight and writes them in UTC, so the expected numbers
  // hold in any time zone. Negative hours fall on Saturday.
  const at = (hours: number) => new Date(2026, 10, 8, hours).toISOString();
  await syncSchools({ INUN_ID: 1 });
  // Four matches were created at 01:00 on Sunday, each time written in another form, and the fifth
  // at 23:00 on Saturday: 4 count. Saved ones go by `updated_at`, so 02:00 counts and 22:00 on
  // Saturday doesn't: 1.
  await syncMatches(
    { inun_id: 1, created_at: at(1), updated_at: at(2), saved: 1 },
    { inun_id: 1, created_at: at(1).slice(0, 19).replace('T', ' '), updated_at: at(-2), saved: 1 },
    { inun_id: 1, created_at: at(1).replace('.000Z', '.123456+00:00') },
    { inun_id: 1, created_at: at(1).replace('T', ' ').replace('.000Z', '+00') },
    { inun_id: 1, created_at: at(-1) },
  );
  const saved = { supabase_id: ADA, deleted: 0, created_at: at(3) };
  // Of these three, the second has no school record on the device and the third is removed, which
  // leaves 1.
  await sync('saved_schools', { ...saved, inun_id: 1 }, { ...saved, inun_id: 2 }, { ...saved, inun_id: 1, deleted: 1 });
  const service = signIn();
  expect(await service.getRecsStats()).toEqual({ amount_of_recs: 4, amount_of_recs_saved: 1 });
  expect(await service.getAmountOfSchoolsSavedStats()).toBe(1);
});

test('a match that arrives after a second sign-in is counted once, and only its student’s screens hear of it', async () => {
  const matchReceived = vi.spyOn(BrazeCustomEvents, 'matchReceived').mockReturnValue();
  // Stored before the first sync ends, so each service finds this match already there and it is
  // never news for the analytics.
  await syncMatches({ id: 'old', inun_id: 1, saved: 0, dismissed: 0 });
  await endFirstSync(db);
  const heard: string[] = [];
  const listen = (service: SchoolService, who: string) =>
    service.on({
      event: 'new_match',
      callback: ({ rows }) => heard.push(...rows._array.map(({ id }) => `${who} ${id}`)),
    });

  const first = signIn();
  listen(first, 'first');
  await soon(() => expect(heard).toContain('first old'));
  first.stop();
  // Emptied in place, because the callbacks hold on to this same array.
  heard.length = 0;

  const second = signIn();
  listen(second, 'second');
  await soon(() => expect(heard).toEqual(['second old', 'second old'])); // on arrival, and from the first look
  // Just the running service may report this one: an entry from 'first' would show that `stop` had
  // left a watcher or subscriber behind.
  await syncMatches({ id: 'new', inun_id: 7, saved: 0, dismissed: 0 });
  await soon(() => expect(heard.slice(2)).toEqual(['second new']));
  // One call in all, with the school's number 7: neither 'old' nor a second report of 'new' is
  // counted.
  expect(matchReceived.mock.calls).toEqual([[7]]);
});

test('on a new phone, earlier matches are shown but not counted once more', async () => {
  const matchReceived = vi.spyOn(BrazeCustomEvents, 'matchReceived').mockReturnValue();
  // Signed in before the first sync has ended, so the set of already received matches is still
  // missing. As long as it is, arrivals are shown but none is counted.
  const service = signIn();
  const heard: (string | undefined)[] = [];
  service.on({ event: 'new_match', callback: ({ rows }) => heard.push(rows.item(0)?.id) });
  await syncMatches({ id: 'early', inun_id: 1, saved: 0, dismissed: 0 });
  // Heard once here: the table was empty at the time of subscribing, so there was no report on
  // arrival.
  await soon(() => expect(heard).toEqual(['early']));
  // In the database before the sync ends, so it falls into the set that is read at that moment,
  // together with 'early'. Number 3 comes after it and is the one counted.
  await syncMatches({ id: 'late', inun_id: 2, saved: 0, dismissed: 0 });
  await endFirstSync(db);
  await soon(() => expect(heard).toEqual(['early', 'late']));
  await syncMatches({ id: 'new', inun_id: 3, saved: 0, dismissed: 0 });
  await soon(() => expect(heard).toEqual(['early', 'late', 'new']));
  expect(matchReceived.mock.calls).toEqual([[3]]);
});

test('the student is asked about the match answered last', async () => {
  // 'b' is inserted before 'earlier', so without sorting by the time of the answer it wouldn't
  // come last. The gap of a minute is far above the whole seconds in which `dismissSchools`
  // writes.
  await syncMatches(
    { id: 'b', inun_id: 2 },
    { id: 'earlier', inun_id: 1, dismissed: 1, updated_at: new Date(Date.now() - 60_000).toISOString() },
    { id: 'c', inun_id: 3 },
  );
  const service = signIn();
  const last: (string | undefined)[] = [];
  service.on({ event: 'dismissed_match', callback: ({ rows }) => last.push(rows.item(rows.length - 1)?.id) });
  await soon(() => expect(last).toEqual(['earlier']));
  // The count of dismissed matches grows from 1 to 2, which triggers a new reading; its last row
  // is now 'b'.
  await service.dismissSchools(['2']);
  await soon(() => expect(last).toEqual(['earlier', 'b']));
});
