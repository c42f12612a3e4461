import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { useHeldAsFetching } from '@/core/queryCache/useHeldAsFetching';
import { placesService } from './placesService';

type Options = {
  /** Milliseconds that the term has to rest before it is searched. */
  debounce: number;
  language: string;
  /** The kind of place, such as "address". */
  queryTypes: string;
  minLength: number;
};

/** Suggests places for a term while it is typed. */
export function useGoogleAutocomplete(key: string, { debounce, language, queryTypes, minLength }: Options) {
  const [term, setTerm] = useState('');
  const [restingTerm, setRestingTerm] = useState('');

  useEffect(() => {
    const timer = setTimeout(() => setRestingTerm(term), debounce);
    return () => clearTimeout(timer);
  }, [term, debounce]);

  const query = useQuery({
    queryKey: ['places', restingTerm, language, queryTypes],
    queryFn: ({ signal }) => placesService.getSuggestions(restingTerm, { key, language, types: queryTypes }, signal),
    enabled: restingTerm.length >= minLength,
    staleTime: 5 * 60_000,
    retry: 1,
    retryDelay: 500,
  });
  const suggestions = useHeldAsFetching(query);

  // the wait before a request counts too: or "nothing found" would flash up between two letters
  const isSearching = term.length >= minLength && (term !== restingTerm || suggestions.isFetching);

  return {
    term,
    setTerm,
    locationResults: suggestions.data ?? [],
    isSearching,
    hasFailed: suggestions.isError,
    searchAgain: () => void suggestions.refetch(),
    clearSearch: () => setRestingTerm(''),
    searchDetails: (placeId: string) => placesService.getDetails(placeId, { key, language }),
  };
}
