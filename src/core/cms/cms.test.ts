/*
 * Runs the content fetchers against a test backend: a test sets `backend.answer`, calls a fetcher,
 * then checks the result, the recorded `backend.calls` or the mocked crash reporting. Together
 * they pin both ways of failing, the plain call that gives its fallback and the `orThrow` form
 * that rejects, and the last two show what the query cache gains from the second. The order at the
 * top matters, since the backend starts before the fetchers are loaded.
 */
import { QueryClient } from '@tanstack/react-query';
import { beforeEach, expect, test, vi } from 'vitest';
import { type Answer, startTestBackend } from '@/core/http/testBackend';

/**
 * `vi.mock` is moved above the imports, so the object that its factory returns has to be hoisted
 * as well.
 */
const crashReporting = vi.hoisted(() => ({
  addBreadcrumb: vi.fn(),
  setContext: vi.fn(),
  captureException: vi.fn(),
}));
vi.mock('@/platform/crashReporting', () => ({ crashReporting }));

const backend = await startTestBackend();
/**
 * Imported dynamically because static imports would be evaluated before `startTestBackend` has
 * run.
 */
const { getStrapiBannersbyScreen } = await import('./getStrapiBannersbyScreen');
const { getStrapiCollections } = await import('./getStrapiCollections');
const { getStrapiGraphqlContentBySchool } = await import('./getStrapiGraphqlContentBySchool');
const { getStrapiGraphqlLessonById } = await import('./getStrapiGraphqlLessonById');
const { getStrapiScholarshipCollections } = await import('./getStrapiScholarshipCollections');
const { getStrapiScholarshipsByDocumentIds } = await import('./getStrapiScholarshipsByDocumentIds');
const { useGetAdditionalData } = await import('./useGetAdditionalData');
const { queryClient } = await import('@/core/queryCache/queryClient');

/**
 * Keeps expected failures out of the test output, and records them for the token check below.
 */
const logged = vi.spyOn(console, 'error').mockReturnValue();

beforeEach(() => {
  // Emptied so that `calls[0]` is the first request of the current test.
  backend.calls = [];
  vi.clearAllMocks();
});

test('banners are asked for with drafts, relations and the form that their readers rely on', async () => {
  backend.answer = () => ({ body: { data: [{ id: 1, attributes: {} }] } });
  expect(await getStrapiBannersbyScreen('explore')).toHaveLength(1);
  expect(backend.calls[0]?.path).toBe(
    '/cms/api/banners?status=draft&populate[placement]=true&populate[banner][populate][background_image]=true' +
      '&populate[banner][populate][segments][populate]=*&filters[placement][screen]=explore',
  );
  expect(backend.calls[0]?.headers).toMatchObject({
    authorization: 'Bearer cms-secret',
    'strapi-response-format': 'v4',
  });
});

// The four replies take different paths to null: 204 fails the status check, an empty list is
// turned into null, a body without a list throws when its length is read, and 500 rejects the
// request.
test.each<{ is: string; reply: Answer }>([
  { is: 'nothing to say', reply: { status: 204 } },
  { is: 'no banners', reply: { body: { data: [] } } },
  { is: 'an answer without a list', reply: { body: {} } },
  { is: 'a failure', reply: { status: 500, body: { error: 'down' } } },
])('a service with $is gives a screen without banners', async ({ reply }) => {
  backend.answer = () => reply;
  expect(await getStrapiBannersbyScreen('explore')).toBeNull();
});

test('a failure leaves its trace in crash reports, and the token in none', async () => {
  backend.answer = () => ({ status: 503, body: 'later' });
  expect(await getStrapiCollections()).toBeNull();
  // A single call shows that a failed request is not repeated.
  expect(backend.calls).toHaveLength(1);
  expect(crashReporting.addBreadcrumb).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ message: `503: GET ${backend.url}/cms/api/entity-collections?populate=*` }),
  );
  const [error] = crashReporting.captureException.mock.calls[0] ?? [];
  expect(error.response.status).toBe(503);
  // Message and stack are listed separately because `JSON.stringify` leaves out those properties
  // of an ordinary error.
  expect(JSON.stringify([error, error.message, error.stack, logged.mock.calls])).not.toContain('cms-secret');
});

test('a page of scholarship collections is filtered, sorted and never empty by a missing page number', async () => {
  backend.answer = () => ({ body: { data: [], meta: {} } });
  // Both values are falsy on purpose: page 0 has to become 1, while `featured: false` must still
  // be sent as a filter.
  await getStrapiScholarshipCollections({ pagination: { page: 0 }, filters: { featured: false } });
  expect(decodeURIComponent(backend.calls[0]?.path ?? '')).toBe(
    '/cms/api/entity-collections?populate=*&filters[category][$eq]=Scholarships&filters[featured][$eq]=false' +
      '&pagination[page]=1&pagination[pageSize]=25&sort=name:asc',
  );
});

test('all saved scholarships arrive, though the service gives 25 at a time', async () => {
  // Imitates the service's page limit by answering with no more than the first 25 of the ids asked
  // for.
  backend.answer = ({ path }) => {
    const ids = [...new URL(path, backend.url).searchParams]
      .filter(([name]) => name.includes('$in'))
      .map(([, id]) => id);
    return { body: { data: ids.slice(0, 25).map((documentId) => ({ documentId })), meta: {} } };
  };
  // 51 ids need at least three answers, 25 + 25 + 1, so a single request would lose 26 of them.
  const saved = Array.from({ length: 51 }, (_, index) => `s${index}`);
  const { data } = await getStrapiScholarshipsByDocumentIds(saved);
  // Compares the order too: the joined list follows the saved ids.
  expect(data.map(({ documentId }) => documentId)).toEqual(saved);

  backend.answer = () => ({ status: 500 });
  // A failure rejects here, so the caller cannot mistake it for an empty list.
  await expect(getStrapiScholarshipsByDocumentIds(saved)).rejects.toThrow();
});

test('a school comes with what the service has, drafts included', async () => {
  // The second school shows that the caller gets one record even when the answer lists more.
  backend.answer = () => ({ body: { data: { schools: [{ inun_id: 7 }, { inun_id: 8 }] } } });
  expect(await getStrapiGraphqlContentBySchool(7)).toEqual({ inun_id: 7 });
  expect(backend.calls[0]).toMatchObject({
    path: '/cms/graphql/',
    body: { variables: { filters: { inun_id: { eq: 7 } }, status: 'DRAFT' } },
  });
});

test('a query that the service refuses counts as a failure, not as "there is none"', async () => {
  // The refusal is told by `errors` in the body rather than by an error status.
  backend.answer = () => ({ body: { errors: [{ message: 'Unknown field' }] } });
  expect(await getStrapiGraphqlLessonById('l1')).toBeNull();
  await expect(getStrapiGraphqlLessonById.orThrow('l1')).rejects.toThrow();
});

test('content that a student has seen stays when the service fails, and is asked for again', async () => {
  const cache = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  // With a stale time of one hour the content is still fresh at the last prefetch, so only the
  // failed refetch can cause another request.
  const query = { queryKey: ['cms', 'collections'], queryFn: () => getStrapiCollections.orThrow(), staleTime: 3600000 };
  backend.answer = () => ({ body: { data: [{ id: 1 }] } });
  await cache.prefetchQuery(query);

  backend.answer = () => ({ status: 500 });
  // `refetchQueries` does not reject when the query fails, so the test goes on to inspect the
  // cache.
  await cache.refetchQueries({ queryKey: query.queryKey });
  expect(cache.getQueryData(query.queryKey)).toEqual([{ id: 1 }]);

  backend.answer = () => ({ body: { data: [{ id: 2 }] } });
  await cache.prefetchQuery(query);
  expect(cache.getQueryData(query.queryKey)).toEqual([{ id: 2 }]);
});

test('preparing a school’s page in vain leaves its content as old as it is', async () => {
  const queryKey = useGetAdditionalData.getKey(7);
  const prepare = () =>
    queryClient.prefetchQuery({ queryKey, queryFn: () => useGetAdditionalData.queryFn(7), retry: false });
  // The cache stamps content with `Date.now`, so a fixed clock makes its age exact.
  const now = vi.spyOn(Date, 'now').mockReturnValue(1000);
  backend.answer = () => ({ body: { data: { schools: [{ inun_id: 7 }] } } });
  await prepare();

  now.mockReturnValue(9000);
  backend.answer = () => ({ status: 500 });
  await prepare();
  // Restored before the expectation, so that a failing check does not leave the clock fixed.
  now.mockRestore();
  // A stamp of 9000 would mean that the failed load had been stored as new content.
  expect(queryClient.getQueryState(queryKey)).toMatchObject({
    data: { strapiData: { inun_id: 7 } },
    dataUpdatedAt: 1000,
  });
});
