/*
 * Checks how sets of questions and rows of answers become the current check-in, the completed ones
 * and the streak. Two builders make sets and rows with few fields, and casts cover the rest. Where
 * the current time matters it is passed in, so the results don't depend on the day.
 */
import { expect, test } from 'vitest';
import type { CheckInQuestion, CheckInQuestionSet } from '@/core/cms/CheckInQuestionSet';
import type { CheckInAnswer } from '@/services/checkins/CheckInService';
import { findCompletedSets, findCurrentSet, findFirstUnanswered } from './checkInProgress';

/**
 * A null among `questions` makes an entry whose question has been deleted.
 */
const set = (name: string, questions: (string | null)[], expiration_date = '2026-12-31T00:00:00.000Z') =>
  ({
    documentId: name,
    expiration_date,
    questions: questions.map((documentId, id) => ({
      id: String(id),
      check_in_question: documentId && ({ documentId, question: [] } as unknown as CheckInQuestion),
    })),
  }) as CheckInQuestionSet;
/**
 * A null `value` is a skipped question: its row exists, so it counts as answered.
 */
const answer = (strapi_document_id: string, value: string | null, answered_at = '2026-12-01T10:00:00.000Z') =>
  ({ strapi_document_id, answer_value: { answer: value }, answered_at }) as CheckInAnswer;

// In 'done done open done' the first gap is at index 2, so the streak is 2, yet the complete week
// behind the gap is still listed, which makes 3. A set without questions is never complete and
// breaks the streak too.
test.each([
  { weeks: 'done done open done', streak: 2, listed: 3 },
  { weeks: 'open done done', streak: 0, listed: 2 },
  { weeks: 'done done', streak: 2, listed: 2 },
  { weeks: 'done empty done', streak: 1, listed: 2 },
  { weeks: '', streak: 0, listed: 0 },
])('weeks from the newest: $weeks', ({ weeks, streak, listed }) => {
  const states = weeks.split(' ').filter(Boolean);
  const sets = states.map((state, week) => set(`week ${week}`, state === 'empty' ? [] : [`${week}a`, `${week}b`]));
  // An open week lacks its second answer; a done week has it as a skip.
  const answers = states.flatMap((state, week) => [
    answer(`${week}a`, 'fine'),
    ...(state === 'done' ? [answer(`${week}b`, null)] : []),
  ]);
  const history = findCompletedSets(sets, answers);
  expect(history).toMatchObject({ streak });
  expect(history.completedSets).toHaveLength(listed);
});

test('the last answer to a question counts, and a set is complete since then', () => {
  // The later 'mood' row comes first and has a space where the other has a T. Compared as text it
  // would lose, so the times must be compared as moments.
  const rows = [
    answer('mood', 'fine', '2026-12-02 09:30:00.123Z'),
    answer('mood', 'tired', '2026-12-02T08:30:00.000Z'),
    answer('plan', 'rest', '2026-12-01T10:00:00.000Z'),
  ];
  const [completed] = findCompletedSets([set('week', ['mood', 'plan'])], rows).completedSets;
  expect(completed?.completedAt).toBe('2026-12-02 09:30:00.123Z');
  expect(completed?.questions.map(({ check_in_question }) => check_in_question.answer?.answer)).toEqual([
    'fine',
    'rest',
  ]);
});

test('a set that has ended on the device is no longer asked, and a deleted question never', () => {
  const sets = [set('old', ['a'], '2026-12-20T00:00:00.000Z'), set('new', [null, 'a', 'b'])];
  // The old set ended three days before this moment, so the new one is current. Its null entry is
  // dropped, and with 'a' answered, 'b' at index 1 is next.
  const current = findCurrentSet(sets, [answer('a', 'fine')], new Date('2026-12-23T12:00:00Z'));
  expect(current).toMatchObject({ documentId: 'new' });
  expect(current?.questions).toHaveLength(2);
  expect(current && findFirstUnanswered(current)).toBe(1);
  expect(findCurrentSet(sets, [], new Date('2027-01-02T12:00:00Z'))).toBeNull();
});
