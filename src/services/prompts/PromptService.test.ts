/*
 * Drives PromptService through its public methods on a test database and checks what subscribers
 * hear and what the tables hold afterwards. Most cases start from openFeed, with one viewed card
 * at 40 and one unviewed at 60, and add the recommendation template when they need it. Several
 * service methods return before their write is done, so the cases wait with soon, nextLook or
 * storeLooks before they look. Fake timers stand in where the five seconds between two looks at
 * the feed would have to pass.
 */
import type { CommonPowerSyncDatabase } from '@powersync/common';
import { expect, onTestFinished, test, vi } from 'vitest';
import { openTestDatabase } from '@/core/sync/testDatabase';
import { endFirstSync, reportStatus, soon } from '@/core/sync/testSync';
import { Utils } from '@/core/utils/Utils';
import type { RecsEntity } from '@/services/entities/RecsEntity';
import { type Feed, PromptService } from './PromptService';
import type { PromptTelemetryData } from './PromptTelemetryData';
import type { ReactionType } from './ReactionType';
import { recPromptTemplateKey } from './recPromptTemplate';

const STUDENT = 'student';
/**
 * The prompt_id that the recommendation template gets here; it must differ from the ids of the
 * ordinary prompts, 1 and 10 to 12.
 */
const TEMPLATE = 7;

/** A feed with a card that the student has seen, and one further on. */
async function openFeed() {
  const db = await openTestDatabase();
  await definePrompt(db, 1, 'Small classes?');
  await addCard(db, 'seen', 40, 1);
  await addCard(db, 'next', 60, 0);
  // The sync ends before the service is built, so its constructor finds the two cards and needn't
  // wait for their arrival.
  await endFirstSync(db);
  const service = new PromptService(db, STUDENT);
  onTestFinished(() => service.stop());
  return { db, service };
}

async function definePrompt(db: CommonPowerSyncDatabase, promptId: number, key: string) {
  await db.execute(
    `INSERT INTO prompts_json (id, prompt_id, prompt_key, prompt_type, status) VALUES (uuid(), ?, ?, 'image', 'PUBLISHED')`,
    [promptId, key],
  );
}

/**
 * Every card made here belongs to prompt 1, so the callers define that prompt first.
 */
async function addCard(db: CommonPowerSyncDatabase, id: string, sortOrder: number, viewed: 0 | 1) {
  await db.execute(
    'INSERT INTO user_prompts (id, prompt_id, supabase_id, sort_order, viewed, reacted) VALUES (?, 1, ?, ?, ?, 0)',
    [id, STUDENT, sortOrder, viewed],
  );
}

/**
 * Returns before the update is stored, so a caller has to let time pass before it checks. The
 * telemetry is merely turned into JSON, and an empty object will do.
 */
const answer = (service: PromptService, user_prompt_uuid: string, reaction: ReactionType) =>
  service.captureUserPromptIntent({
    user_prompt_uuid,
    intentType: reaction,
    userResponse: { reaction },
    telemetryData: {} as PromptTelemetryData,
  });

/**
 * The entityId alone decides whether a recommendation already has its card, so two calls with the
 * same id stand for the same match.
 */
const recommend = (entityId: string) => ({ entityId, entityType: 'school', name: 'Hill College' }) as RecsEntity;

/** Lets the pause between two looks at the feed pass, and the look itself end. */
async function nextLook(db: CommonPowerSyncDatabase) {
  // One look takes several steps, some on timers and some in the database. Advancing the clock and
  // then awaiting a real query, five times over, lets both kinds move on in turn.
  for (let i = 0; i < 5; i++) {
    vi.advanceTimersByTime(5000);
    await db.get('SELECT 1');
  }
}

test('a recommendation that is reported twice at once enters the feed once, ahead of the student, and the feed hears of it', async () => {
  // Date stays real here. No look at a card is noted in this test, so insertRecPrompt has no rest
  // to wait for and can't hang on a faked timeout.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const { db, service } = await openFeed();
  await definePrompt(db, TEMPLATE, recPromptTemplateKey);
  const heard: Feed[] = [];
  service.on({ event: 'new_prompt', callback: (feed) => heard.push(feed) });
  await nextLook(db);
  expect(heard.at(-1)).toMatchObject({ userHasPrompts: true, prompts: [{ id: 'seen' }, { id: 'next' }] });

  const before = heard.length;
  answer(service, 'seen', 'IMPORTANT');
  await nextLook(db);
  expect(heard).toHaveLength(before); // or the feed would be drawn anew with each answer

  // Both calls share one read of the recommended ids and find 42 missing, so that first check
  // can't stop the second card. The insertion itself has to.
  await Promise.all([service.insertRecPrompt(recommend('42'), 2), service.insertRecPrompt(recommend('42'), 2)]);
  await nextLook(db);
  expect(heard).toHaveLength(before + 1);
  // The viewed card stands at 40 and each place in a delivery adds 4, so offset 2 gives 40 + 2 × 4
  // = 48, still ahead of the unviewed card at 60.
  expect(heard.at(-1)?.prompts.map(({ id, sort_order }) => [id, sort_order])).toEqual([
    ['seen', 40],
    [expect.any(String), 48],
    ['next', 60],
  ]);
  expect(heard.at(-1)?.prompts[1]?.prompt_state.entity_payload).toEqual([recommend('42')]);
  expect(heard.at(-1)?.prompts[2]).toBe(heard[before - 1]?.prompts[1]); // a thousand cards aren't read again for one

  service.stop();
  await service.insertRecPrompt(recommend('43'));
  await nextLook(db);
  expect(heard).toHaveLength(before + 1);
});

test('an open feed hears of a reaction that was changed in the list of interests', async () => {
  const { db, service } = await openFeed();
  const heard: Feed[] = [];
  service.on({ event: 'new_prompt', callback: (feed) => heard.push(feed) });
  // The first feed must have come before the change, or there would be no earlier card objects to
  // compare with.
  await soon(() => expect(heard).toHaveLength(1));
  await service.updatePromptResponse('seen', { reaction: 'NOT_IMPORTANT' });
  await soon(() => expect(heard).toHaveLength(2));
  expect(heard[1]?.prompts[0]?.user_response).toEqual({ reaction: 'NOT_IMPORTANT' });
  // The same object, not just an equal one: a refresh for one id reads that card again and leaves
  // the others as they were.
  expect(heard[1]?.prompts[1]).toBe(heard[0]?.prompts[1]);

  // all interests were cleared
  await db.execute('UPDATE user_prompts SET user_response = NULL, viewed = 0');
  // The update moved no card, so the watcher, which compares only the order of ids, reports
  // nothing. Without ids, refreshCards reads all the cards it holds and has raised the event by
  // the time it resolves.
  await service.refreshCards();
  expect(heard[2]?.prompts.map(({ user_response, viewed }) => user_response ?? viewed)).toEqual([false, false]);
});

test('what is on the list now wins over an earlier no, and what was removed is open again', async () => {
  const { db, service } = await openFeed();
  const rows = [
    `matched_schools (id, supabase_id, inun_id, dismissed) VALUES ('a', 'student', 1, 1), ('b', 'student', 2, 1)`,
    `matched_schools (id, supabase_id, inun_id, saved) VALUES ('c', 'student', 3, 1)`,
    `saved_schools (id, supabase_id, inun_id, deleted) VALUES ('d', 'student', 2, 0), ('e', 'student', 3, 1)`,
    `saved_schools (id, supabase_id, provider_id, deleted) VALUES ('f', 'student', 'camp', 0)`,
  ];
  for (const row of rows) await db.execute(`INSERT INTO ${row}`);
  // School 1 was only dismissed. School 2 was dismissed too, but is on the saved list. School 3
  // was saved as a match, yet its list entry is deleted, so it has no decision at all. The camp is
  // found by its provider id.
  expect(await service.getDecisions()).toEqual({ 1: 'dismissed', 2: 'saved', camp: 'saved' });
});

test('a card that comes while a returning student’s feed is still read is not lost again', async () => {
  // Date is faked as well, so that the next look makes the opening feed older than three seconds.
  // The subscription then has to read the feed again instead of reusing it.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const { db, service } = await openFeed();
  await nextLook(db);
  const read = db.getAll.bind(db);
  let letGo = () => {};
  const isRead = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  // Takes the rows at once but hands them over only after letGo, so the greeting holds a feed
  // without the card that is added meanwhile.
  vi.spyOn(db, 'getAll').mockImplementationOnce(async (sql, values) => {
    const rows = await read<never>(sql, values);
    await isRead;
    return rows;
  });
  const heard: string[][] = [];
  service.on({ event: 'new_prompt', callback: ({ prompts }) => heard.push(prompts.map(({ id }) => id)) });
  await nextLook(db);
  await addCard(db, 'new', 80, 0);
  // The watcher notices the new card while the first read is still held. If it didn't wait for the
  // greeting, the older feed of two cards would be heard last.
  await nextLook(db);
  letGo();
  await soon(() => expect(heard).toHaveLength(2));
  expect(heard.at(-1)).toEqual(['seen', 'next', 'new']);
});

test('on a new phone the feed is told of when it has arrived, with its cards', async () => {
  const db = await openTestDatabase();
  const service = new PromptService(db, STUDENT);
  onTestFinished(() => service.stop());
  const heard: Feed[] = [];
  service.on({ event: 'new_prompt', callback: (feed) => heard.push(feed) });
  // after a sign-out the engine first speaks of the last student's data
  reportStatus(db, Object.create(db.currentStatus, { statusForPriority: { value: () => ({ hasSynced: true }) } }));
  await definePrompt(db, 1, 'Small classes?');
  await addCard(db, 'first', 4, 0);
  // The rows are already on the device, but the first sync hasn't ended, so the subscriber must
  // hear nothing, not even of an empty feed.
  expect(heard).toEqual([]);
  await endFirstSync(db);
  await soon(() => expect(heard[0]).toMatchObject({ userHasPrompts: true, prompts: [{ id: 'first' }] }));
});

test('a match that has its card is reported at each visit to the feed, and costs no write', async () => {
  const { db, service } = await openFeed();
  await definePrompt(db, TEMPLATE, recPromptTemplateKey);
  await service.insertRecPrompt(recommend('42'));
  // The spy still lets writes through: school 42 returns before any transaction, while 43 is
  // really added and makes four cards of the original two.
  const write = vi.spyOn(db, 'writeTransaction');
  await service.insertRecPrompt(recommend('42'));
  expect(write).not.toHaveBeenCalled();
  await service.insertRecPrompt(recommend('43'));
  expect((await service.getUserPrompts()).prompts).toHaveLength(4);
});

test('a recommendation stands ahead of the card in front, however quickly the student got there', async () => {
  const { db, service } = await openFeed();
  await definePrompt(db, TEMPLATE, recPromptTemplateKey);
  service.captureUserPromptView('seen');
  // Left pending on purpose. It waits until a second has passed since the last look, and the view
  // 300 ms later starts that second anew. By then the card at 60 is stored as viewed, so the new
  // one goes to 60 + 4 = 64; placed at once it would have stood at 44, behind her.
  const insertion = service.insertRecPrompt(recommend('42'));
  await Utils.wait(300); // she leafs on meanwhile
  service.captureUserPromptView('next');
  await insertion;
  expect((await service.getUserPrompts()).prompts.map(({ sort_order }) => sort_order)).toEqual([40, 60, 64]);
});

test('recommendations of several deliveries keep their distance from one another', async () => {
  const { db, service } = await openFeed();
  await definePrompt(db, TEMPLATE, recPromptTemplateKey);
  // Two deliveries, each counting its offsets from 1. Keys that are whole numbers are iterated in
  // ascending order, so 41 to 44 go in one after the other. The second pair has to land on 52 and
  // 56 instead of sharing 44 and 48.
  for (const [entityId, offset] of Object.entries({ 41: 1, 42: 2, 43: 1, 44: 2 })) {
    await service.insertRecPrompt(recommend(entityId), offset);
  }
  const { prompts } = await service.getUserPrompts();
  expect(prompts.map(({ sort_order }) => sort_order)).toEqual([40, 44, 48, 52, 56, 60]);
});

test('recommendations wait until their template has arrived', async () => {
  const { db, service } = await openFeed();
  await expect(service.insertRecPrompt(recommend('42'))).rejects.toThrow(
    'dev_poc_rec_prompt not found in prompts_json - sync may be incomplete',
  );
  // Started before the template exists and awaited after it, so the answer has to come from the
  // watcher's event and not from a state that was already ready.
  const ready = service.waitForRecPromptReady();
  await definePrompt(db, TEMPLATE, recPromptTemplateKey);
  expect(await ready).toEqual({ ready: true, promptId: TEMPLATE });
});

test('a damaged card keeps no further recommendation out of the feed', async () => {
  const { db, service } = await openFeed();
  await definePrompt(db, TEMPLATE, recPromptTemplateKey);
  // The cut-off JSON sits in a card of the template, where recommended entities are looked up. An
  // error there would reject each later insertion. The final count of four includes this card, so
  // reading the feed survives it too.
  await db.execute(`INSERT INTO user_prompts (id, prompt_id, sort_order, prompt_state) VALUES ('damaged', ?, 1, '{')`, [
    TEMPLATE,
  ]);
  await service.insertRecPrompt(recommend('42'));
  expect((await service.getUserPrompts()).prompts).toHaveLength(4);
});

// The two words are what a missing id becomes when it is turned into text. There is no template in
// this database, so the expected message also shows that the id is checked first.
test.each(['', 'null', 'undefined'])('a recommendation for the entity "%s" is refused', async (entityId) => {
  const service = new PromptService(await openTestDatabase(), STUDENT);
  onTestFinished(() => service.stop());
  await expect(service.insertRecPrompt(recommend(entityId))).rejects.toThrow(`invalid entityId "${entityId}"`);
});

test('a card is uploaded when it is first seen, and not when the student comes back to it', async () => {
  const { db, service } = await openFeed();
  // ps_crud is PowerSync's queue of local changes to upload. The setup's own inserts may be in it,
  // hence the comparison with an earlier count.
  const countUploads = async () => (await db.get<{ count: number }>('SELECT count(*) AS count FROM ps_crud')).count;
  const before = await countUploads();
  for (const id of ['seen', 'next', 'next']) {
    service.captureUserPromptView(id);
    // Stored after each view, since repeated views would otherwise merge in memory. This way the
    // second look at the same card reaches the SQL, whose condition must leave the row untouched.
    await service.storeLooks();
  }
  expect(await countUploads()).toBe(before + 1);
  expect((await service.getUserPrompts()).prompts.map(({ viewed }) => viewed)).toEqual([true, true]);
});

test('an answer replaces what was noted of the first look, and later looks leave it alone', async () => {
  const { service } = await openFeed();
  const look = (dwellTime: number, isNoReaction: boolean): PromptTelemetryData => ({
    promptId: 1,
    viewStartTime: 1000,
    viewEndTime: 1000 + dwellTime,
    firstActionTime: null,
    firstAction: null,
    dwellTime,
    priorViewCount: 0,
    isNoReaction,
  });
  const readCard = async () => (await service.getUserPrompts()).prompts.find(({ id }) => id === 'next');
  const user_prompt_uuid = 'next';

  service.captureUserPromptFirstTimeTelemetry({ user_prompt_uuid, telemetryData: look(4000, true) });
  // The first look is still in memory with its telemetry, so this one is dropped there and 4000 is
  // stored. Telemetry alone doesn't mark the card as viewed.
  service.captureUserPromptFirstTimeTelemetry({ user_prompt_uuid, telemetryData: look(9000, true) });
  await service.storeLooks();
  expect(await readCard()).toMatchObject({ viewed: false, prompt_telemetry: { dwellTime: 4000 } });

  service.captureUserPromptIntent({
    user_prompt_uuid,
    intentType: 'NOT_IMPORTANT',
    userResponse: { reaction: 'NOT_IMPORTANT' },
    telemetryData: look(3000, false),
    userDeleted: true,
  });
  // Memory was emptied by the last storeLooks, so this look is noted again. It is the SQL that
  // refuses it, because the row already has telemetry: the answer's 3000 stays.
  service.captureUserPromptFirstTimeTelemetry({ user_prompt_uuid, telemetryData: look(9000, true) });
  await service.storeLooks();
  const answered = {
    viewed: true,
    reacted: true,
    user_deleted: true,
    user_response: { reaction: 'NOT_IMPORTANT' },
    prompt_telemetry: { dwellTime: 3000, isNoReaction: false },
  };
  expect(await readCard()).toMatchObject(answered);

  expect(await service.updatePromptResponse('next', { reaction: 'IMPORTANT' })).toBe(true);
  expect(await readCard()).toMatchObject({ ...answered, user_response: { reaction: 'IMPORTANT' } });
  // An unknown card is logged as an error before false is returned; that one message is expected
  // and kept out of the output.
  vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  expect(await service.updatePromptResponse('gone', { reaction: 'IMPORTANT' })).toBe(false);
});

test('the memory game takes only schools that have all that it shows', async () => {
  const { db, service } = await openFeed();
  const colors = { PRIMARY_HEX_CODE: '#111111', SECONDARY_HEX_CODE: '#eeeeee' };
  // Only the first payload is complete. The others have an empty city, an empty second colour and
  // unreadable JSON, and the last of these must not make the whole query fail.
  const payloads = [
    JSON.stringify({ ...colors, NAME: 'Hill College', CITY: 'Hilltown' }),
    JSON.stringify({ ...colors, NAME: 'Lake College', CITY: '' }),
    JSON.stringify({ ...colors, NAME: 'River College', CITY: 'Riverside', SECONDARY_HEX_CODE: '' }),
    '{damaged',
  ];
  for (const [i, payload] of payloads.entries()) {
    await db.execute('INSERT INTO schools_json (id, INUN_ID, payload) VALUES (uuid(), ?, ?)', [i, payload]);
  }
  expect(await service.getPromptMemory4x4GameData('CITY')).toEqual([
    {
      attributeId: 0,
      attributeToMatch: 'Hill College',
      attributeValueToMatch: 'Hilltown',
      primaryColor: '#111111',
      secondaryColor: '#eeeeee',
    },
  ]);
});

test('a list of the cards knows their pictures, wherever they stand, and survives a damaged one', async () => {
  const { db, service } = await openFeed();
  const contents = ['{"remote_media_url": "a.jpeg"}', '{"media": {"media_file": {"url": "b.mp4"}}}', '{'];
  // Sort orders from 100 put these cards behind the two of openFeed, at 40 and 60, which is why
  // the check can skip the first two entries.
  for (const [index, content] of contents.entries()) {
    await definePrompt(db, 10 + index, `card ${index}`);
    await db.execute('UPDATE prompts_json SET prompt_payload = ? WHERE prompt_id = ?', [content, 10 + index]);
    await db.execute('INSERT INTO user_prompts (id, prompt_id, supabase_id, sort_order) VALUES (uuid(), ?, ?, ?)', [
      10 + index,
      STUDENT,
      100 + index,
    ]);
  }
  // Both places of the address end up under the same key. The damaged payload becomes null, and
  // its card stays in the list.
  expect((await service.getListedPrompts()).slice(2).map(({ prompt_payload }) => prompt_payload)).toEqual([
    { remote_media_url: 'a.jpeg' },
    { remote_media_url: 'b.mp4' },
    null,
  ]);
});
