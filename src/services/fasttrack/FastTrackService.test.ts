/*
 * Runs the service against a test database, so its SQL and the conversion of form values are
 * checked together. The first test follows one submission from its absence through creation and a
 * patch to the refused updates; the second checks which of several rows is read.
 */
import { expect, test, vi } from 'vitest';
import { openTestDatabase } from '@/core/sync/testDatabase';
import { FastTrackService } from './FastTrackService';
import type { FastTrackPatch } from './FastTrackSubmission';

test('a submission is kept as it was sent, and later steps change only what they may', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const service = new FastTrackService(await openTestDatabase(), 'student');
  expect(await service.getSubmission(42)).toBeNull();
  // The values sit on the edges of the conversion: an empty text becomes null, but a scholarship
  // of 0 has to survive as '0'.
  const created = await service.createSubmission(42, {
    first_name: 'Ada',
    last_name: 'Hill',
    phone: '+15550100',
    gpa_numerator: 3.5,
    gpa_denominator: 4,
    information_consent: true,
    total_years_language: '',
    scholarship: 0,
    status: 'accepted',
  });
  expect(created).toMatchObject({
    inun_id: 42,
    gpa_numerator: '3.5',
    gpa_denominator: '4',
    information_consent: 1,
    total_years_language: null,
    scholarship: '0',
  });
  expect(await service.getSubmission(42)).toEqual(created);

  // `first_name` isn't among the changeable columns, so the cast smuggles it in to show that it is
  // ignored: the name stays Ada.
  const patch = { parent_email: 'parent@home.test', city: null, first_name: 'Eve' } as FastTrackPatch;
  const updated = await service.updateSubmission(42, patch);
  expect(updated).toEqual({ ...created, parent_email: 'parent@home.test', updated_at: expect.any(String) });
  expect(await service.getSubmission(42)).toEqual(updated);

  await expect(service.updateSubmission(42, { email_address: 'x' } as FastTrackPatch)).rejects.toThrow(
    'No valid update fields provided',
  );
  await expect(service.updateSubmission(7, { status: 'accepted' })).rejects.toThrow(
    'UPDATE returned no rows — submission not found',
  );
  vi.restoreAllMocks();
});

test('of two submissions to a school, the student sees the one that they sent last', async () => {
  const db = await openTestDatabase();
  // The latest row is neither first nor last to be inserted. Compared as plain text, the "T" in
  // Hill's time would sort after the space in Lakeside's and Hill would win, so the order must go
  // by the moment itself.
  for (const [city, created_at] of [
    ['Hill', '2026-11-02T08:30:00Z'],
    ['Lakeside', '2026-11-02 09:30:00Z'],
    ['Elm Fork', '2026-11-01 08:30:00Z'],
  ]) {
    await db.execute(
      `INSERT INTO fast_track_submissions (id, supabase_id, inun_id, city, created_at) VALUES (uuid(), 'student', 42, ?, ?)`,
      [city, created_at],
    );
  }
  expect(await new FastTrackService(db, 'student').getSubmission(42)).toMatchObject({ city: 'Lakeside' });
});
