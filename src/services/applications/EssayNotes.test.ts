/*
 * Follows notes on essays through a real test database: refused, saved twice at once, updated,
 * then read singly, as a list and as statistics. The steps build on each other, so their order
 * matters.
 */
import { expect, test } from 'vitest';
import { openTestDatabase } from '@/core/sync/testDatabase';
import { receiveRows } from '@/core/sync/testSync';
import { EssayNotes } from './EssayNotes';

test('a note on an essay: one for each essay, updated in place, listed with its prompt', async () => {
  const db = await openTestDatabase();
  await receiveRows(db, 'schools_json', [
    { id: '1', INUN_ID: 1, payload: { NAME: 'River College' } },
    { id: '2', INUN_ID: 2, payload: { NAME: 'Hill University' } },
  ]);
  // Both schools use this portal, so essay 20 turns up twice in the portal query but must be
  // listed once.
  const oneApp = { portal_name: 'OneApp', application_essays: [{ id: 20, prompt: 'Tell\nyour\nstory' }] };
  await receiveRows(db, 'application_requirements_json', [
    { id: '1', inun_id: 1, supplemental_essays: [{ id: 10, prompt: 'Why us?' }], nested_portal_essays: [oneApp] },
    { id: '2', inun_id: 2, nested_portal_essays: [oneApp] },
  ]);
  const notes = new EssayNotes(db);
  expect(await notes.getStats()).toEqual({ count_of_notes: 0, last_note_saved: null });

  // No school asks for essay 99, so nothing is stored.
  expect(await notes.save({ essay_id: 99, essay_type: 'portal', note: 'lost?' })).toBeNull();
  // "Save" was pressed twice
  const firstNote = { essay_id: 20, essay_type: 'portal', note: 'my dog' } as const;
  // The second save must find the row of the first and update it; the count of 2 at the end proves
  // it.
  await Promise.all([notes.save(firstNote), notes.save(firstNote)]);
  await notes.save({ essay_id: 10, essay_type: 'supplemental', note: 'the river' });
  // Stored times are exact to the second only, so without an old date the update below might show
  // no difference.
  await db.execute(`UPDATE local_essay_notes SET note_saved_at = '2026-01-02 03:04:05'`);
  const updated = await notes.save({ essay_id: 20, essay_type: 'portal', note: 'my two dogs' });
  expect(updated).toMatchObject({ essay_id: 20, note: 'my two dogs' });
  expect(updated?.note_saved_at).not.toBe('2026-01-02 03:04:05');

  // The stored time has no zone and must be read as UTC.
  expect(await notes.read({ essay_id: 10, type: 'supplemental' })).toEqual([
    {
      prompt: 'Why us?',
      schoolOrPortalName: 'River College',
      essay_type: 'supplemental',
      note: {
        essay_id: 10,
        essay_type: 'supplemental',
        note: 'the river',
        note_saved_at: new Date('2026-01-02T03:04:05Z'),
      },
    },
  ]);
  const listed = (await notes.read()).map(({ prompt, schoolOrPortalName, note }) => [
    prompt,
    schoolOrPortalName,
    note?.note,
  ]);
  // Sorted because the order of the notes isn't fixed. Only the first line break is gone from the
  // portal prompt.
  expect(listed.sort()).toEqual([
    ['Tellyour\nstory', 'OneApp', 'my two dogs'],
    ['Why us?', 'River College', 'the river'],
  ]);
  expect(await notes.getStats()).toMatchObject({
    count_of_notes: 2,
    last_note_saved: expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d?:\d\d [AP]M$/),
  });
});
