/*
 * Runs ApplicationService against a test database and checks three areas: the status of saved
 * schools, checklists, and what schools require of applicants. Every test seeds its own rows
 * through openService, then calls the service and compares what it returns or what the table
 * holds. Rows of another student, deleted rows and malformed essays are mixed in to show what must
 * stay out.
 */
import { expect, test } from 'vitest';
import { openTestDatabase } from '@/core/sync/testDatabase';
import { ApplicationService } from './ApplicationService';

const student = 'student-1';

/**
 * Takes rows by table name, inserts them one after another and returns a service for the student,
 * along with the database for direct queries.
 */
async function openService(rows: Record<string, Record<string, unknown>[]>) {
  const db = await openTestDatabase();
  for (const [table, list] of Object.entries(rows)) {
    for (const row of list) {
      // Objects and arrays are stored as JSON text. The extra check on value lets null through as
      // it is, because typeof null is 'object' too.
      const values = Object.values(row).map((value) =>
        typeof value === 'object' && value ? JSON.stringify(value) : value,
      );
      // The id is made by the database, so rows leave it out. Two columns give "VALUES (uuid(), ?,
      // ?)". Names of tables and columns can't be bound as parameters, so they are written into
      // the statement.
      await db.execute(
        `INSERT INTO ${table} (id, ${Object.keys(row).join()}) VALUES (uuid()${', ?'.repeat(values.length)})`,
        values,
      );
    }
  }
  return { db, service: new ApplicationService(db, student) };
}

test('the status of a school that was just saved', async () => {
  // The student has one live row, for school 42. School 43 is deleted, and the second row for 42
  // belongs to someone else.
  const saved = { supabase_id: student, deleted: 0 };
  const { db, service } = await openService({
    saved_schools: [
      { ...saved, inun_id: 42 },
      { ...saved, inun_id: 43, deleted: 1, application_status: { progress: 'Accepted' } },
      { ...saved, inun_id: 42, supabase_id: 'someone else' },
    ],
  });
  // Reads the column itself, so the merge is checked as stored text, including the order of keys,
  // and not through the service's own reading.
  const stored = async () =>
    (
      await db.get<{ status: string }>(
        'SELECT application_status AS status FROM saved_schools WHERE supabase_id = ? AND inun_id = 42',
        [student],
      )
    ).status;

  expect(await service.updateApplicationStatus({ inunId: 42, applicationStatus: { progress: 'Applied' } })).toBe(true);
  expect(await stored()).toBe('{"progress":"Applied"}');
  // A second update adds chance and must keep the progress that is already there.
  await service.updateApplicationStatus({ inunId: 42, applicationStatus: { chance: 'Reach' } });
  expect(await stored()).toBe('{"progress":"Applied","chance":"Reach"}');
  // Clearing sets progress to null and keeps its key; chance is untouched.
  await service.clearApplicationProgress(42);
  expect(await stored()).toBe('{"progress":null,"chance":"Reach"}');

  expect(await service.getApplicationStatus(42)).toEqual({ progress: null, chance: 'Reach' });
  // School 43 is missing here because its row is deleted, although it has a status.
  expect(await service.getAllApplicationStatuses()).toEqual({ 42: { progress: null, chance: 'Reach' } });
  // School 7 was never saved, so there is no row to update and the answer is false.
  expect(await service.updateApplicationStatus({ inunId: 7, applicationStatus: { chance: 'Safety' } })).toBe(false);
  // The other student's row for the same school has stayed without a status through all the
  // updates above.
  expect(await new ApplicationService(db, 'someone else').getApplicationStatus(42)).toBeNull();
});

test('checklists: tasks in their order, ticked, unticked and added, also where a row came without any', async () => {
  const { service } = await openService({
    checklists: [
      { checklist_id: 'a', title: 'Start', tasks: [{ task_id: 'essay.draft', task: 'Write a draft' }] },
      { checklist_id: 'b', title: 'Empty' },
      { checklist_id: 'c', title: 'Not given to this student' },
    ],
    user_checklists: [
      {
        supabase_id: student,
        checklist_id: 'a',
        task_status: { later: { completed: false }, second: { order: 2 }, 'essay.draft': { order: 1 } },
      },
      { supabase_id: student, checklist_id: 'b' },
      { supabase_id: 'someone else', checklist_id: 'a', task_status: {} },
    ],
  });

  // The dot belongs to the id. In a JSON path an unquoted dot would lead to a nested key, so this
  // also checks that the id is taken as one name.
  await service.updateChecklistTask({ checklist_id: 'a', task_id: 'essay.draft', completed: true });
  // Checklist b has neither tasks nor a status yet, and the title holds both kinds of quotes,
  // which have to survive storage.
  await service.addChecklistTask({ checkListId: 'b', custom_title: 'Ask "Ms. O\'Neil"', order: 1 });
  const [start, empty, ...others] = await service.getChecklistsByUser();
  expect(others).toEqual([]);
  // Stored as later, second, draft, the tasks come back by their order 1 and 2; the one without an
  // order goes last.
  expect(start?.sortedTaskStatus).toMatchObject([
    { taskId: 'essay.draft', task: 'Write a draft', completed: true, completed_at: expect.stringMatching(/Z$/) },
    { taskId: 'second', completed: false },
    { taskId: 'later', completed: false },
  ]);
  expect(empty).toMatchObject({
    title: 'Empty',
    tasks: [],
    sortedTaskStatus: [{ completed: false, custom_title: 'Ask "Ms. O\'Neil"', order: 1, completed_at: null }],
  });

  // Unticking must leave the order of the task alone.
  await service.updateChecklistTask({ checklist_id: 'a', task_id: 'essay.draft', completed: false });
  expect((await service.getChecklistsByUser())[0]?.sortedTaskStatus[0]).toMatchObject({ completed: false, order: 1 });
});

/**
 * The id and prompt are typed loosely so that broken essays can be built. A word_count that isn't
 * given disappears when the row is turned into JSON.
 */
const essay = (id: unknown, prompt: unknown, word_count?: number) => ({ id, prompt, word_count });
const applicationRows = {
  schools_json: [
    { INUN_ID: 1, payload: { INUN_ID: 1, NAME: 'River College' } },
    { INUN_ID: 2, payload: { INUN_ID: 2, NAME: 'Hill University' } },
  ],
  application_requirements_json: [
    {
      inun_id: 1,
      supplemental_count: 2,
      app_fee_domestic: 60,
      counselor_rec: 1,
      regular_deadline: '2027-01-05',
      ea_1: '2026-11-01',
      payload: { forSchool: 'River College' },
      supplemental_essays: [essay(10, 'Why us?', 250), essay(11, 'No length'), essay('12', 'Bad id', 100)],
      nested_portal_essays: [
        { id: 5, portal_name: 'OneApp', essay_count: 3, application_essays: [essay(20, 'Tell\nyour\nstory')] },
        { id: 6, portal_name: 'Broken', application_essays: [essay(21, 'Fine'), essay(22, null)] },
      ],
    },
    {
      inun_id: 2,
      supplemental_count: 1,
      nested_portal_essays: [{ id: 5, portal_name: 'OneApp', application_essays: [essay(20, 'Tell\nyour\nstory')] }],
    },
    { inun_id: 3, supplemental_count: 4 }, // its school hasn't arrived
  ],
};

test('what schools ask for, with the columns that screens read', async () => {
  const { service } = await openService(applicationRows);
  // Two of the three rows come back: school 3 has requirements but no entry in schools_json.
  const all = await service.getApplicationRequirements();
  expect(all?.ApplicationRequirementsData.map((row) => row.NAME).sort()).toEqual(['Hill University', 'River College']);

  // Stored names and values change on the way out: ea_1 becomes ea_1_dt, payload becomes
  // requirements_payload, and counselor_rec turns from 1 into true.
  const one = await service.getApplicationRequirements({ inun_id: 1 });
  expect(one?.ApplicationRequirementsData).toMatchObject([
    {
      NAME: 'River College',
      inun_id: 1,
      supplemental_count: 2,
      app_fee_domestic: 60,
      counselor_rec: true,
      regular_deadline: '2027-01-05',
      ea_1_dt: '2026-11-01',
      requirements_payload: { forSchool: 'River College' },
    },
  ]);
  // Essay 11 has no length and '12' has a text id, so of the supplemental ones only 10 remains.
  // Essay 20 lacks a length too, but as a portal essay it is kept with 0. Essay 22 has no prompt,
  // and its whole portal drops out, essay 21 included.
  expect(one?.SupplementalEssays.map((item) => [item.id, item.essay_portal_or_supplemental, item.word_count])).toEqual([
    [10, 'supplemental', 250],
    [20, 'portal', 0],
  ]);
});
