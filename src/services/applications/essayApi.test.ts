/*
 * Checks how the essay requests treat answers and failures, with the HTTP client's `get` replaced
 * by a spy so that nothing goes over the network. The fixtures hold exactly the fields that the
 * schemas know.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { RequestError } from '@/core/http/RequestError';
import { webappClient } from '@/core/http/webappClient';
import { fetchEssaysByPortal, fetchEssaysBySchool } from './essayApi';

afterEach(() => {
  // Puts the real `get` back, so that a mocked answer can't leak into the next test.
  vi.restoreAllMocks();
});

const essay = {
  id: 1,
  title: 'Story',
  prompt: 'Tell your story',
  deadline: null,
  forSchool: null,
  documentId: 'e1',
  word_count: null,
  character_count: null,
  is_supplemental: false,
  condition_detail: null,
  requirement_type: 'required',
  supplemental_slot: 0,
};
const portal = { app: 'OneApp', schools: ['River College'], essays: [essay], essay_count: 1 };

test('a list of essays is read whole or not at all', async () => {
  const answer = vi.spyOn(webappClient, 'get');
  // The unknown field `secret` is stripped by the schema, and the absent list of school essays is
  // accepted.
  answer.mockResolvedValueOnce({ status: 200, data: { portals: [{ ...portal, essays: [{ ...essay, secret: 1 }] }] } });
  expect(await fetchEssaysByPortal()).toEqual({ portals: [portal] });

  // A `word_count` of null is valid but a missing one isn't, and one such essay fails the answer
  // even beside a good one.
  const { word_count, ...withoutLength } = essay;
  answer.mockResolvedValueOnce({ status: 200, data: { portals: [{ ...portal, essays: [essay, withoutLength] }] } });
  const failure = await fetchEssaysByPortal().catch((error) => error);
  // The request itself succeeded, so there is no status to report.
  expect(failure).toMatchObject({ name: 'EssayApiError', endpoint: 'portalEssays', statusCode: undefined });
  expect(failure.message).toMatch(/^Portal essays API request failed: /);
});

test('a failed request names the school and the status', async () => {
  const response = { status: 500, statusText: '', data: null };
  vi.spyOn(webappClient, 'get').mockRejectedValue(new RequestError('GET essays: 500', response));
  await expect(fetchEssaysBySchool(123)).rejects.toMatchObject({
    message: 'Failed to fetch school essays for 123: 500',
    endpoint: 'schoolEssays',
    statusCode: 500,
  });
});
