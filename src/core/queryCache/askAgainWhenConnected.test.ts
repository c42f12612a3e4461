import { BaseObserver, type PowerSyncDBListener, type SyncStatus } from '@powersync/common';
import { QueryClient, QueryObserver } from '@tanstack/react-query';
import { expect, test, vi } from 'vitest';
import { askAgainWhenConnected } from './askAgainWhenConnected';

test('with the network back, an open page asks again for what failed, and for nothing else', async () => {
  const connection = new BaseObserver<PowerSyncDBListener>();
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

  connection.iterateListeners((listener) => listener.statusChanged?.({ connected: true } as SyncStatus));
  await vi.waitFor(() => expect(pages[0]?.getCurrentResult().data).toEqual(['Art']));
  expect(matches).toHaveBeenCalledOnce();
});
