import { QueryClient } from '@tanstack/react-query';
import { CONTENT_LIFETIME, keepContentOnDevice } from './keepContentOnDevice';

/**
 * Most queries and mutations talk to the local database, which answers without a network. By default the library would
 * hold them back while offline, and a page would wait for ever. A request that does need the network simply fails.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { gcTime: CONTENT_LIFETIME, networkMode: 'always' },
    mutations: { networkMode: 'always' },
  },
});

// a page waits for its content, and without a network it should say so soon instead of trying for seven seconds
queryClient.setQueryDefaults(['cms'], { retry: 1, retryDelay: 500 });
keepContentOnDevice(queryClient);
