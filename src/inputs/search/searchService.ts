import { webappClient } from '@/core/http/webappClient';
import { type SearchRequest, type SearchResponse, SearchResponseSchema } from './SearchSchemas';

/** What the back end doesn't know of one school comes as null. It must not cost the others. */
const withoutNulls = (data: unknown) => JSON.parse(JSON.stringify(data), (_key, value) => value ?? undefined);

export const searchService = {
  /** Schools, programme providers, majors and careers for a term. Without an answer the result is an empty one. */
  async search(request: SearchRequest): Promise<SearchResponse> {
    try {
      const { data } = await webappClient.post('/search', {
        ...request,
        search_types: ['schools', 'majors', 'careers', 'providers'],
      });
      return SearchResponseSchema.parse(withoutNulls(data));
    } catch (error) {
      console.error('there was an error parsing the response', error);
      return {
        cached: false,
        fromFallback: false,
        hasFailed: true,
        search_term: request.search,
        data: { careers: [], institutions: [], majors: [] },
      };
    }
  },
};
