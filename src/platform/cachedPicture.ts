/*
 * Has the picture loaded into the disk cache before asking for its path there, since the path is
 * only found once the file lies in it.
 */
import { Image } from 'expo-image';
import type { ToCachedPicture } from './cachedPicture.types';

export const toCachedPicture: ToCachedPicture = async (address) => {
  try {
    await Image.prefetch(address, 'disk');
    const path = await Image.getCachePathAsync(address);
    return path ? `file://${path}` : address;
  } catch {
    return address;
  }
};
