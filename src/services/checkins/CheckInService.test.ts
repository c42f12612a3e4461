/*
 * Saves answers through the service into a test database and checks what one student gets back.
 */
import { expect, test } from 'vitest';
import { openTestDatabase } from '@/core/sync/testDatabase';
import { CheckInService } from './CheckInService';

test('answers come back as they were given, skipped and repeated ones too, and a damaged one as empty', async () => {
  const db = await openTestDatabase();
  const service = new CheckInService(db, 'student');
  const answers = [['Art', 'Music'], 4, null, null];
  for (const answer of answers) await service.saveAnswer({ strapi_document_id: 'mood', answer_value: { answer } });
  // Another student's answer, which must not show up below.
  await new CheckInService(db, 'other').saveAnswer({ strapi_document_id: 'mood', answer_value: { answer: 'theirs' } });
  // Written past the service, which stores only valid JSON.
  await db.execute(
    `INSERT INTO user_checkin_answers (id, supabase_id, answer_value) VALUES (uuid(), 'student', '{damaged')`,
  );

  const values = (await service.getAnswers()).map(({ answer_value }) => answer_value);
  // Four saved answers and the damaged one. The length is checked by itself because
  // `arrayContaining` would overlook a surplus row or a lost second null; the order is left open,
  // as the query sets none.
  expect(values).toHaveLength(5);
  expect(values).toEqual(expect.arrayContaining([...answers, ''].map((answer) => ({ answer }))));
});
