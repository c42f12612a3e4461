import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { cloudinaryUtils } from '@/design/images/cloudinaryUtils';
import { imageCache } from '@/design/images/imageCache';
import { getSchoolImages } from '@/services/schools/getSchoolImages';

const none: string[] = [];

/**
 * The addresses of the school's photos that can be shown. Until all were tried, it is the first one alone; another
 * school's photos come once they have loaded.
 */
export function useSchoolImages({ INUN_ID }: { INUN_ID: number }, count = 5): string[] {
  const { data, isError } = useQuery({
    queryKey: ['school-images', INUN_ID, count],
    queryFn: () => prefetchAndValidateImages(getCandidates(INUN_ID, count)),
    placeholderData: keepPreviousData,
    retry: false,
    enabled: INUN_ID > 0, // the tutorial's practice school has no photos
  });
  const first = useMemo(() => getCandidates(INUN_ID, 1), [INUN_ID]);
  return data ?? (isError ? none : first);
}

/** Not every school has that many. Photos load only through the app's image routing. */
const getCandidates = (INUN_ID: number, count: number) =>
  getSchoolImages({ INUN_ID }, count).map((address) => cloudinaryUtils.toImage(address));

/** Fails when none loads: without a network they are then tried again as soon as there is one. */
async function prefetchAndValidateImages(addresses: string[]): Promise<string[]> {
  const isLoaded = await imageCache.prefetch(addresses);
  const loaded = addresses.filter((_, index) => isLoaded[index]);
  if (loaded.length === 0) throw new Error('No photo could be loaded');
  return loaded;
}
