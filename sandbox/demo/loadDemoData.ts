import { readFileSync } from 'node:fs';
import type { PGlite, Transaction } from '@electric-sql/pglite';
import { buildCatalogue } from './catalogue.ts';
import { insertRows } from './insertRows.ts';
import { addInterests, addSharedProfile } from './interests.ts';
import { addFastTracks } from './oddSchools.ts';
import { bringToState, readyMadeStudents } from './students.ts';

/** Fills a new database: the catalogue that all share, and a few students to sign in as. */
export async function loadDemoData(database: PGlite, now = new Date()): Promise<void> {
  await database.transaction(async (transaction) => {
    await writeCatalogue(transaction, now);
    for (const student of readyMadeStudents) {
      await transaction.query(`INSERT INTO auth.users (id, email, phone, provider) VALUES ($1, $2, $3, 'phone')`, [
        student.id,
        student.email,
        student.phone.replace('+', ''),
      ]);
      await bringToState(transaction, student, now);
      if (student.state !== 'applying') continue;
      await addFastTracks(transaction, student);
      await addInterests(transaction, student.id, now);
      await addSharedProfile(transaction, student.id, now);
    }
  });
}

/** Brings an older database's catalogue up to date: its deadlines lie ahead again. What students did stays. */
export async function renewCatalogue(database: PGlite): Promise<void> {
  await database.transaction((transaction) => writeCatalogue(transaction, new Date()));
}

async function writeCatalogue(transaction: Transaction, now: Date): Promise<void> {
  const { rows } = buildCatalogue(now);
  for (const table of Object.keys(rows)) await transaction.exec(`DELETE FROM ${table}`);
  await insertRows(transaction, rows);
  await transaction.exec(readFileSync(new URL('./welcome.sql', import.meta.url), 'utf8'));
}
