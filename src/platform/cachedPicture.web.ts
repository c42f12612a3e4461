import type { ToCachedPicture } from './cachedPicture.types';

/** A browser answers from its own cache. */
export const toCachedPicture: ToCachedPicture = async (address) => address;
