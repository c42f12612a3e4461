import { useEffect, useState } from 'react';
import { cloudinaryUtils } from '@/design/images/cloudinaryUtils';
import { imageCache } from '@/design/images/imageCache';
import { getSchoolImages } from '@/services/schools/getSchoolImages';

/**
 * The addresses of the school's photos that can be shown. Until all were tried, it is the first one alone; another
 * school's photos come once they have loaded.
 */
export function useSchoolImages({ INUN_ID }: { INUN_ID: number }, count = 5): string[] {
  const [images, setImages] = useState(() => getCandidates(INUN_ID, 1));

  useEffect(() => {
    const run = new AbortController();
    prefetchAndValidateImages(getCandidates(INUN_ID, count))
      .then((loaded) => {
        if (!run.signal.aborted) setImages(loaded);
      })
      .catch((error) => {
        if (!run.signal.aborted) console.error('Error validating images:', error);
      });
    return () => run.abort();
  }, [INUN_ID, count]);

  return images;
}

/** Not every school has that many. Photos load only through the app's image routing. */
const getCandidates = (INUN_ID: number, count: number) =>
  getSchoolImages({ INUN_ID }, count).map((address) => cloudinaryUtils.toImage(address));

async function prefetchAndValidateImages(addresses: string[]): Promise<string[]> {
  const isLoaded = await imageCache.prefetch(addresses);
  return addresses.filter((_, index) => isLoaded[index]);
}
