import { config } from '@/core/settings/config';

export type PlaceSuggestion = { place_id: string; description: string };
type PlaceDetails = { geometry?: { location?: { lat?: number; lng?: number } } };

type Answer = { status: string; predictions?: PlaceSuggestion[]; result?: PlaceDetails };

/** Without an account, so no token goes with it. The setting's address may lead past a browser's border. */
async function ask(path: string, parameters: Record<string, string>, signal?: AbortSignal): Promise<Answer> {
  const response = await fetch(`${config.googlePlaces.url}/${path}/json?${new URLSearchParams(parameters)}`, {
    signal,
  });
  const answer: Answer = await response.json();
  // a refused request comes with the status 200 too
  if (!response.ok || !['OK', 'ZERO_RESULTS', 'NOT_FOUND'].includes(answer.status)) {
    throw new Error(`Address search: ${response.status} ${answer.status}`);
  }
  return answer;
}

type SuggestionQuery = { key: string; language: string; types: string };

export const placesService = {
  async getSuggestions(term: string, query: SuggestionQuery, signal?: AbortSignal): Promise<PlaceSuggestion[]> {
    const { predictions = [] } = await ask('autocomplete', { input: term, ...query }, signal);
    return predictions;
  },

  /** Undefined for a place that no longer exists. */
  async getDetails(placeId: string, query: Omit<SuggestionQuery, 'types'>): Promise<PlaceDetails | undefined> {
    const { result } = await ask('details', { place_id: placeId, fields: 'geometry', ...query });
    return result;
  },
};
