/*
 * Checks that a failed answer stays in the queue and holds back those behind it. The save function
 * records question ids, and throws while the flag is set.
 */
import { expect, test } from 'vitest';
import { AnswerQueue } from './AnswerQueue';

test('an answer that could not be saved is saved with the last one, and none twice', async () => {
  const saved: string[] = [];
  let isDiskFull = false;
  const queue = new AnswerQueue(async ({ strapi_document_id }) => {
    if (isDiskFull) throw new Error('disk full');
    saved.push(strapi_document_id);
  });
  const add = (question: string) => queue.add({ strapi_document_id: question, answer_value: { answer: 'fine' } });

  await add('mood');
  isDiskFull = true;
  await expect(add('plan')).rejects.toThrow('disk full');
  // 'plan' is tried first and fails again, so 'note' isn't reached.
  await expect(add('note')).rejects.toThrow('disk full');
  isDiskFull = false;
  // Replaces the waiting 'note' in its old position, behind 'plan'.
  await add('note');
  expect(saved).toEqual(['mood', 'plan', 'note']);
});
