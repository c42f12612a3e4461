import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { type Coordinates, type Weather, weatherService } from './weatherService';

const HALF_AN_HOUR = 30 * 60 * 1000;

/** The weather at a school now; null where no coordinates are known. */
export function useGetWeatherQuery(coordinates: Coordinates, options?: Partial<UseQueryOptions<Weather | null>>) {
  return useQuery({
    queryKey: getKey(['weather'], coordinates),
    queryFn: () => weatherService.getWeather(coordinates),
    staleTime: HALF_AN_HOUR,
    ...options,
  });
}
