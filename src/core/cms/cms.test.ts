import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { QueryClient } from '@tanstack/react-query';
import { afterAll, beforeEach, expect, test, vi } from 'vitest';

const crashReporting = vi.hoisted(() => ({
  addBreadcrumb: vi.fn(),
  setContext: vi.fn(),
  captureException: vi.fn(),
}));
vi.mock('@/platform/crashReporting', () => ({ crashReporting }));

type Request = { url: string; headers: IncomingMessage['headers']; body?: { query: string; variables: unknown } };
type Answer = { status?: number; body?: unknown };

/** What the service was asked since the test began, and how it answers. */
let requests: Request[] = [];
let answer: (request: Request) => Answer;

const server = createServer(async (incoming, response) => {
  const chunks = await incoming.toArray();
  const text = Buffer.concat(chunks).toString();
  const request = { url: incoming.url ?? '', headers: incoming.headers, body: text ? JSON.parse(text) : undefined };
  requests.push(request);
  const { status = 200, body } = answer(request);
  response.writeHead(status).end(body === undefined ? undefined : JSON.stringify(body));
});
await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
// the settings are read once, when their module loads
process.env.EXPO_PUBLIC_STRAPI_URL = `${address}/api`;
process.env.EXPO_PUBLIC_STRAPI_GRAPHQL_URL = `${address}/graphql`;
process.env.EXPO_PUBLIC_STRAPI_TOKEN = 'cms-secret';

const { getStrapiBannersbyScreen } = await import('./getStrapiBannersbyScreen');
const { getStrapiCollections } = await import('./getStrapiCollections');
const { getStrapiGraphqlContentBySchool } = await import('./getStrapiGraphqlContentBySchool');
const { getStrapiGraphqlLessonById } = await import('./getStrapiGraphqlLessonById');
const { getStrapiScholarshipCollections } = await import('./getStrapiScholarshipCollections');
const { getStrapiScholarshipsByDocumentIds } = await import('./getStrapiScholarshipsByDocumentIds');

const logged = vi.spyOn(console, 'error').mockReturnValue();

beforeEach(() => {
  requests = [];
  vi.clearAllMocks();
});
afterAll(() => server.close());

test('banners are asked for with drafts, relations and the form that their readers rely on', async () => {
  answer = () => ({ body: { data: [{ id: 1, attributes: {} }] } });
  expect(await getStrapiBannersbyScreen('explore')).toHaveLength(1);
  expect(requests[0]?.url).toBe(
    '/api/banners?status=draft&populate[placement]=true&populate[banner][populate][background_image]=true' +
      '&populate[banner][populate][segments][populate]=*&filters[placement][screen]=explore',
  );
  expect(requests[0]?.headers).toMatchObject({
    authorization: 'Bearer cms-secret',
    'strapi-response-format': 'v4',
  });
});

test.each<{ is: string; reply: Answer }>([
  { is: 'nothing to say', reply: { status: 204 } },
  { is: 'no banners', reply: { body: { data: [] } } },
  { is: 'an answer without a list', reply: { body: {} } },
  { is: 'a failure', reply: { status: 500, body: { error: 'down' } } },
])('a service with $is gives a screen without banners', async ({ reply }) => {
  answer = () => reply;
  expect(await getStrapiBannersbyScreen('explore')).toBeNull();
});

test('a failure leaves its trace in crash reports, and the token in none', async () => {
  answer = () => ({ status: 503, body: 'later' });
  expect(await getStrapiCollections()).toBeNull();
  expect(requests).toHaveLength(1);
  expect(crashReporting.addBreadcrumb).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ message: `503: GET ${address}/api/entity-collections?populate=*` }),
  );
  const [error] = crashReporting.captureException.mock.calls[0] ?? [];
  expect(error.response.status).toBe(503);
  expect(JSON.stringify([error, error.message, error.stack, logged.mock.calls])).not.toContain('cms-secret');
});

test('a page of scholarship collections is filtered, sorted and never empty by a missing page number', async () => {
  answer = () => ({ body: { data: [], meta: {} } });
  await getStrapiScholarshipCollections({ pagination: { page: 0 }, filters: { featured: false } });
  expect(decodeURIComponent(requests[0]?.url ?? '')).toBe(
    '/api/entity-collections?populate=*&filters[category][$eq]=Scholarships&filters[featured][$eq]=false' +
      '&pagination[page]=1&pagination[pageSize]=25&sort=name:asc',
  );
});

test('all saved scholarships arrive, though the service gives 25 at a time', async () => {
  answer = ({ url }) => {
    const ids = [...new URL(url, address).searchParams].filter(([name]) => name.includes('$in')).map(([, id]) => id);
    return { body: { data: ids.slice(0, 25).map((documentId) => ({ documentId })), meta: {} } };
  };
  const saved = Array.from({ length: 51 }, (_, index) => `s${index}`);
  const { data } = await getStrapiScholarshipsByDocumentIds(saved);
  expect(data.map(({ documentId }) => documentId)).toEqual(saved);

  answer = () => ({ status: 500 });
  await expect(getStrapiScholarshipsByDocumentIds(saved)).rejects.toThrow();
});

test('a school comes with what the service has, drafts included', async () => {
  answer = () => ({ body: { data: { schools: [{ inun_id: 7 }, { inun_id: 8 }] } } });
  expect(await getStrapiGraphqlContentBySchool(7)).toEqual({ inun_id: 7 });
  expect(requests[0]).toMatchObject({
    url: '/graphql/',
    body: { variables: { filters: { inun_id: { eq: 7 } }, status: 'DRAFT' } },
  });
});

test('a query that the service refuses counts as a failure, not as "there is none"', async () => {
  answer = () => ({ body: { errors: [{ message: 'Unknown field' }] } });
  expect(await getStrapiGraphqlLessonById('l1')).toBeNull();
  await expect(getStrapiGraphqlLessonById.orThrow('l1')).rejects.toThrow();
});

test('content that a student has seen stays when the service fails, and is asked for again', async () => {
  const cache = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const query = { queryKey: ['cms', 'collections'], queryFn: () => getStrapiCollections.orThrow(), staleTime: 3600000 };
  answer = () => ({ body: { data: [{ id: 1 }] } });
  await cache.prefetchQuery(query);

  answer = () => ({ status: 500 });
  await cache.refetchQueries({ queryKey: query.queryKey });
  expect(cache.getQueryData(query.queryKey)).toEqual([{ id: 1 }]);

  answer = () => ({ body: { data: [{ id: 2 }] } });
  await cache.prefetchQuery(query);
  expect(cache.getQueryData(query.queryKey)).toEqual([{ id: 2 }]);
});
