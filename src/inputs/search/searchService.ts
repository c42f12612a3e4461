import { webappClient } from '@/core/http/webappClient';
import { type SearchRequest, type SearchResponse, SearchResponseSchema } from './SearchSchemas';

export const searchService = {
  /** Schools, programme providers, majors and careers for a term. Without an answer the result is an empty one. */
  async search(request: SearchRequest): Promise<SearchResponse> {
    try {
      const { data } = await webappClient.post('/search', {
        ...request,
        search_types: ['schools', 'majors', 'careers', 'providers'],
      });
      return SearchResponseSchema.parse(data);
    } catch (error) {
      console.error('there was an error parsing the response', error);
      return {
        cached: false,
        fromFallback: false,
        search_term: request.search,
        data: { careers: [], institutions: [], majors: [] },
      };
    }
  },
};
