/*
 * Fills the back end with a chosen number of schools saved by a new student, signs that student
 * in, and returns once the device's own database holds them all. The rows are written before the
 * sign-in, so they arrive through the app's sync, and `countSaved` is asked again and again until
 * they have.
 */
import type { Browser, Page } from '@playwright/test';
import { findInApp } from '../../tests/helpers/findInApp.ts';
import { signIn } from '../../tests/helpers/signIn.ts';
import { Backend, SYNC } from '../../tests/helpers/walk.ts';

type Database = { getAll(sql: string): Promise<unknown[]> };

/** A cheap phone's processor, in times as slow as this machine's. */
const SLOWNESS = 4;

/** The app for a student with so many saved schools, numbered from 20001 on, once all of them are on the device. */
export async function openWithSavedSchools(browser: Browser, address: string, savedSchools: number) {
  const context = await browser.newContext({ baseURL: address, viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  const backend = new Backend(context.request, 'bench');
  const student = await backend.createStudent('exploring');
  // Each school is a copy of the first one's payload under a new number: 3 gives 20003 as id, as
  // `inun_id` and inside the payload. Numbers that already exist are left alone.
  await backend.sql(
    `INSERT INTO schools_json (id, inun_id, payload)
     SELECT 20000 + number, 20000 + number, payload || jsonb_build_object('INUN_ID', 20000 + number)
     FROM generate_series(1, $1::int) number, (SELECT payload FROM schools_json ORDER BY id LIMIT 1) school
     ON CONFLICT DO NOTHING`,
    savedSchools,
  );
  await backend.sql('DELETE FROM saved_schools WHERE supabase_id = $1', student.id);
  // Saved an hour apart, so sorting by time is unambiguous: 20001 is the newest.
  await backend.sql(
    `INSERT INTO saved_schools (id, supabase_id, inun_id, source, deleted, created_at)
     SELECT gen_random_uuid(), $2, 20000 + number, 'bench', false, now() - number * interval '1 hour'
     FROM generate_series(1, $1::int) number`,
    savedSchools,
    student.id,
  );
  await page.goto('/');
  await signIn(page, backend, student.phone);
  const began = Date.now();
  while ((await countSaved(page)) < savedSchools) {
    if (Date.now() - began > SYNC.timeout) throw new Error('The saved schools have not arrived');
    await page.waitForTimeout(200);
  }
  // Handed back rather than called, so that signing in and syncing run at full speed and the
  // caller decides when the slow part begins.
  const slowDown = async () => {
    const processor = await context.newCDPSession(page);
    await processor.send('Emulation.setCPUThrottlingRate', { rate: SLOWNESS });
  };
  return { context, page, slowDown };
}

/** With their schools, on the device; 0 while no database is open. */
async function countSaved(page: Page): Promise<number> {
  const database = await findInApp<Database>(page, 'getAll');
  const rows = await database.evaluate((found) =>
    found?.getAll('SELECT 1 FROM saved_schools JOIN schools_json USING (inun_id) WHERE inun_id > 20000'),
  );
  return rows?.length ?? 0;
}
