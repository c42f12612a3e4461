import { QueryClient } from '@tanstack/react-query';
import { RequestError } from '@/core/http/RequestError';
import { CONTENT_LIFETIME, keepContentOnDevice } from './keepContentOnDevice';

const isRequest = (error: Error) => error instanceof RequestError;

/**
 * Most queries and mutations talk to the local database, which answers without a network. By default the library would
 * hold them back while offline, and a page would wait for ever. A request that does need the network simply fails.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      gcTime: CONTENT_LIFETIME,
      networkMode: 'always',
      // a page waits for its content, and without a network it should say so soon instead of trying for seven seconds
      retry: (failures, error) => failures < (isRequest(error) ? 1 : 3),
      retryDelay: (failures, error) => (isRequest(error) ? 500 : 1000 * 2 ** failures),
    },
    mutations: { networkMode: 'always' },
  },
});

keepContentOnDevice(queryClient);
