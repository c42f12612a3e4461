/*
 * Checks both signals that lead to a refetch after an outage: a status change reported by the sync
 * connection, and an offline-to-online switch of the query library's own manager. Each case opens
 * one query that fails at first and one that succeeds, fires the signal, and expects data in the
 * first without a second call for the other.
 */
import { BaseObserver, type PowerSyncDBListener, type SyncStatus } from '@powersync/common';
import { onlineManager, QueryClient, QueryObserver } from '@tanstack/react-query';
import { expect, test, vi } from 'vitest';
import { askAgainWhenConnected } from './askAgainWhenConnected';

const connection = new BaseObserver<PowerSyncDBListener>();

test.each([
  {
    sign: 'the sync connection',
    tell: () => connection.iterateListeners((listener) => listener.statusChanged?.({ connected: true } as SyncStatus)),
  },
  {
    sign: 'the browser',
    tell: () => {
      // The manager notifies its subscribers only when the value changes, so it must go offline
      // before going online counts.
      onlineManager.setOnline(false);
      onlineManager.setOnline(true);
    },
  },
])(
  'when $sign says that the network is back, an open page asks again for what failed, and for nothing else',
  async ({ tell }) => {
    const client = new QueryClient({ defaultOptions: { queries: { retry: false, networkMode: 'always' } } });
    askAgainWhenConnected(connection, client);

    const majors = vi.fn(async () => ['Art']).mockRejectedValueOnce(new Error('no network'));
    const matches = vi.fn(async () => ['Lakeside']);
    const open = (name: string, queryFn: () => Promise<string[]>) => {
      const page = new QueryObserver(client, { queryKey: [name], queryFn });
      page.subscribe(() => {});
      return page;
    };
    const pages = [open('majors', majors), open('matches', matches)];
    await vi.waitFor(() => expect(pages.map((page) => page.getCurrentResult().status)).toEqual(['error', 'success']));

    tell();
    await vi.waitFor(() => expect(pages[0]?.getCurrentResult().data).toEqual(['Art']));
    expect(matches).toHaveBeenCalledOnce();
  },
);
