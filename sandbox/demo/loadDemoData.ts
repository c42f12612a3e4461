import { readFileSync } from 'node:fs';
import type { PGlite } from '@electric-sql/pglite';
import { buildCatalogue } from './catalogue.ts';
import { insertRows } from './insertRows.ts';
import { bringToState, readyMadeStudents } from './students.ts';

/** Fills a new database: the catalogue that all share, and a few students to sign in as. */
export async function loadDemoData(database: PGlite, now = new Date()): Promise<void> {
  await database.transaction(async (transaction) => {
    await insertRows(transaction, buildCatalogue(now).rows);
    await transaction.exec(readFileSync(new URL('./welcome.sql', import.meta.url), 'utf8'));
    for (const student of readyMadeStudents) {
      await transaction.query(`INSERT INTO auth.users (id, email, phone, provider) VALUES ($1, $2, $3, 'phone')`, [
        student.id,
        student.email,
        student.phone.replace('+', ''),
      ]);
      await bringToState(transaction, student, now);
    }
  });
}
