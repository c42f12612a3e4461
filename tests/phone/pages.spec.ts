/*
 * Opens the pages that findPages lists, one after another on a signed-in phone, and collects what
 * goes wrong, so that one run names all the broken pages of its part.
 */
import { findPages } from './pages';
import { expect, signIn, test } from './walk';

const PARTS = 6;
/** Pages that are meant to show nothing. */
const empty = ['/_sitemap', '/debug/storages'];

for (let part = 0; part < PARTS; part++) {
  test(`every page opens, part ${part + 1} of ${PARTS}`, async ({ phone, backend }) => {
    test.slow();
    const student = await backend.createStudent('applying');
    const [school] = await backend.sql<{ id: string }>(
      `SELECT inun_id AS id FROM saved_schools JOIN application_requirements_json USING (inun_id)
       WHERE supabase_id = $1 LIMIT 1`,
      student.id,
    );
    await phone.start();
    await signIn(phone, backend, student.phone);
    const problems: string[] = [];
    // With six parts, part 0 takes the pages 0, 6, 12 and so on, part 1 the pages 1, 7, 13.
    for (const page of findPages(String(school?.id)).filter((_, index) => index % PARTS === part)) {
      phone.open(page);
      await phone.settle();
      if (!empty.includes(page)) await phone.see(/./).catch(() => problems.push(`${page} shows nothing`));
      // Empties the phone's list, so that the next page isn't blamed and the fixture doesn't fail
      // on the same reports again.
      const reports = phone.reports.splice(0);
      if (reports.length === 0) continue;
      problems.push(`${page}: ${reports.join('\n')}`);
      // a broken page may have taken the others along
      phone.close();
      await phone.start();
      await phone.see('Bulletin');
    }
    expect(problems).toEqual([]);
  });
}
