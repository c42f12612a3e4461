/*
 * Runs the school service against a local test backend, which answers as each test tells it and
 * records the paths asked for.
 */
import { beforeEach, expect, test } from 'vitest';
import { startTestBackend } from '@/core/http/testBackend';

const backend = await startTestBackend();
/**
 * Imported only here because a static import would be hoisted and load the HTTP client before the
 * backend has started.
 */
const { schoolService } = await import('./schoolService');

// Only the recorded calls are cleared; an answer stays until the next one is set.
beforeEach(() => {
  backend.calls = [];
});

// A limit of 0 is falsy and so becomes 10, and a missing q leaves just the two asterisks.
test('what a student types and where a school’s id comes from can’t change which address is asked', async () => {
  backend.answer = () => ({ status: 200, body: { response: [] } });
  await schoolService.searchSchools({ q: '  art & design ' });
  await schoolService.searchSchools({ page: 2, limit: 0 });
  await schoolService.getCollectionSchoolsByIds([12, 34, 'e1f0-welders']);
  await schoolService.getSchoolById({ schoolId: '../user?x' });
  expect(backend.calls.map(({ path }) => path)).toEqual([
    '/api/school/search?q=*art+%26+design*&page=1&limit=10',
    '/api/school/search?q=**&page=2&limit=10',
    '/api/schools/collection-schools-by-ids?ids=12%2C34%2Ce1f0-welders',
    '/api/school/..%2Fuser%3Fx',
  ]);
});

// The empty body still stands for the last call, where the same falsy value throws.
test('deadlines that nobody knows are no error, a school without a record is one', async () => {
  backend.answer = () => ({ status: 404 });
  expect(await schoolService.getDeadlinesById({ schoolId: 42 })).toBeUndefined();
  backend.answer = () => ({ status: 200, body: '' });
  expect(await schoolService.getDeadlinesById({ schoolId: 42 })).toBeUndefined();
  await expect(schoolService.getSchoolById({ schoolId: 42 })).rejects.toThrow('School 42 not found.');
});
