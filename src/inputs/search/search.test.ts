/*
 * Runs `searchQuery` against a test back end to check which results the query cache keeps. Each
 * case fails once, then succeeds, then asks again, all with one client and the same key.
 */
import { QueryClient } from '@tanstack/react-query';
import { expect, test, vi } from 'vitest';
import { startTestBackend } from '@/core/http/testBackend';

const backend = await startTestBackend();
process.env.EXPO_PUBLIC_WEBAPP_URL = `${backend.url}/webapp`;
/**
 * Loaded here because a static import would be evaluated before the address above is set.
 */
const { searchQuery } = await import('./useSearchQuery');
// The search service logs each failure that these cases provoke.
vi.spyOn(console, 'error').mockImplementation(() => {});

const school = { id: '1', entity_id: '12', entity_type: 'school', name: 'Lakeside College' };
const answer = (institution: object) => ({
  status: 200,
  body: {
    cached: false,
    fromFallback: false,
    search_term: 'lake',
    data: { institutions: [institution], majors: [], careers: [] },
  },
});

test.each([
  { is: 'the network', failure: 'no network' as const },
  { is: 'the server', failure: { status: 500 } },
  { is: 'the format of one school', failure: answer({ ...school, name: 5 }) },
])('a search that failed for $is looks empty and is made again', async ({ failure }) => {
  const client = new QueryClient();
  const search = () => client.fetchQuery(searchQuery({ search: 'lake' }, { staleTime: 30_000 }));

  backend.answer = () => failure;
  expect(await search()).toMatchObject({ search_term: 'lake', data: { institutions: [], majors: [], careers: [] } });

  // The empty result counts as stale at once, so this search goes out despite the 30 seconds. The
  // unknown `rank` is stripped by the schema and the null `city` is dropped before parsing, which
  // leaves exactly `school`.
  backend.answer = () => answer({ ...school, rank: 3, city: null });
  expect((await search()).data.institutions).toEqual([school]);

  backend.calls = [];
  await search();
  expect(backend.calls, 'a result is remembered').toEqual([]);
});
