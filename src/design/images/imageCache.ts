import { Image } from 'expo-image';

/**
 * Downloads pictures before they are shown. Resolves once every download has ended, with one answer for each
 * address; it never rejects. One request each: as a list, the first failure would end the wait for the others.
 */
function prefetch(addresses: string[]): Promise<boolean[]> {
  return Promise.all(addresses.map(async (address) => address !== '' && Image.prefetch(address).catch(() => false)));
}

export const imageCache = { prefetch };
