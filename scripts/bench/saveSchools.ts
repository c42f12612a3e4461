import type { Backend } from '../../tests/helpers/walk.ts';

/** Puts so many schools on a student's list, in place of those that are there; they are numbered from 20001 on. */
export async function saveSchools(backend: Backend, studentId: string, count: number): Promise<void> {
  await backend.sql(
    `INSERT INTO schools_json (id, inun_id, payload)
     SELECT 20000 + number, 20000 + number, payload || jsonb_build_object('INUN_ID', 20000 + number)
     FROM generate_series(1, $1::int) number, (SELECT payload FROM schools_json ORDER BY id LIMIT 1) school
     ON CONFLICT DO NOTHING`,
    count,
  );
  await backend.sql('DELETE FROM saved_schools WHERE supabase_id = $1', studentId);
  await backend.sql(
    `INSERT INTO saved_schools (id, supabase_id, inun_id, source, deleted, created_at)
     SELECT gen_random_uuid(), $2, 20000 + number, 'bench', false, now() - number * interval '1 hour'
     FROM generate_series(1, $1::int) number`,
    count,
    studentId,
  );
}

export const SAVED_SCHOOLS = 'SELECT 1 FROM saved_schools JOIN schools_json USING (inun_id) WHERE inun_id > 20000';
