import type { Query, QueryClient } from '@tanstack/react-query';
import { kvStore } from '@/core/storage/kvStore';
import { queryCacheStorage } from '@/core/storage/queryCacheStorage';

/** How long content is worth showing after it was fetched. */
export const CONTENT_LIFETIME = 12 * 60 * 60 * 1000;

const PREFIX = '@novari_content/';
const storageKey = (query: Query) => PREFIX + query.queryHash;
const isContent = (query: Query) => query.queryKey[0] === 'cms';

/** An entry is the time of its fetch, a blank, and the data as JSON: its age shows without parsing it. */
const fetchTime = (entry: string) => Number.parseInt(entry, 10);
const isExpired = (entry: string) => !(Date.now() - fetchTime(entry) <= CONTENT_LIFETIME);

/**
 * Content from the content-management service outlives the app's run. Each query has an entry of its own: it is read
 * when a screen first asks for the query, before that screen draws, and only what was fetched anew is written.
 */
export function keepContentOnDevice(client: QueryClient): void {
  const growing = new Map<Query, ReturnType<typeof setTimeout>>();
  client.getQueryCache().subscribe((event) => {
    const { query } = event;
    if (!isContent(query)) return;
    if (event.type === 'added') restore(query);
    else if (event.type === 'updated' && event.action.type === 'success') {
      clearTimeout(growing.get(query));
      if (hasMorePages(query))
        growing.set(
          query,
          setTimeout(() => save(query), REST),
        );
      else save(query);
    } else if (event.type === 'removed') {
      clearTimeout(growing.get(query));
      growing.delete(query);
      queryCacheStorage.removeItem(storageKey(query));
    }
  });
}

/** A list is written whole. While a student scrolls on, page after page, that would hold her up each time (ms). */
const REST = 1000;
const hasMorePages = ({ state }: Query) => ((state.data as { pages?: unknown[] } | null)?.pages?.length ?? 0) > 1;

function restore(query: Query): void {
  const entry = queryCacheStorage.getItem(storageKey(query));
  if (entry === null || query.state.data !== undefined) return;
  try {
    if (isExpired(entry)) throw new Error('too old');
    const data = JSON.parse(entry.slice(entry.indexOf(' ')));
    query.setState({ data, dataUpdatedAt: fetchTime(entry), status: 'success' });
  } catch {
    queryCacheStorage.removeItem(storageKey(query));
  }
}

function save(query: Query): void {
  queryCacheStorage.setItem(storageKey(query), `${query.state.dataUpdatedAt} ${JSON.stringify(query.state.data)}`);
}

/** Entries that no screen asks for any more would stay for ever. */
export function dropExpiredContent(): void {
  for (const key of kvStore.getAllKeys()) {
    if (key.startsWith(PREFIX) && isExpired(queryCacheStorage.getItem(key) ?? '')) queryCacheStorage.removeItem(key);
  }
}
