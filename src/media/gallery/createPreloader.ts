/*
 * Picks the still pictures out of a window of gallery pages and passes those not yet requested to
 * the given prefetch function. Both returned methods cut their window and share one request
 * routine and one set of remembered addresses, which lives as long as the preloader.
 */
import { cloudinaryUtils } from '@/design/images/cloudinaryUtils';
import type { GalleryPage } from '../galleryData/galleryPages';
import { isVideoUrl } from '../galleryData/marqueeThumbnails';

const PAGES_AHEAD = 7;
const THUMBNAILS_AROUND = 5;

function imageOf(page: GalleryPage): string | null {
  if (page.normalized_type === 'faux_image') return page.imageUrl;
  if (page.normalized_type !== 'photo' && page.normalized_type !== 'story') return null;
  return isVideoUrl(page.media_file.url) ? null : page.media_file.url;
}

/** Asks for pictures before they are seen, each once as a page and once as a thumbnail. */
export function createPreloader(prefetch: (addresses: string[]) => void) {
  const requested = new Set<string>();

  const request = (pages: readonly GalleryPage[], prefix: string) => {
    const addresses: string[] = [];
    for (const page of pages) {
      const address = imageOf(page);
      if (!address || requested.has(prefix + address)) continue;
      // Remembered before the prefetch, so duplicates within one window are dropped too, and a
      // failed load is not asked for again.
      requested.add(prefix + address);
      addresses.push(cloudinaryUtils.toImage(address));
    }
    if (addresses.length > 0) prefetch(addresses);
  };

  return {
    prefetchCarouselImages: (pages: readonly GalleryPage[], current: number) =>
      request(pages.slice(current + 1, current + 1 + PAGES_AHEAD), ''),
    // The end is inclusive. Without the lower bound, a start of 2 would give -3, which slice
    // counts from the end of the list.
    prefetchThumbnails: (pages: readonly GalleryPage[], start: number, end: number) =>
      request(pages.slice(Math.max(start - THUMBNAILS_AROUND, 0), end + THUMBNAILS_AROUND + 1), 'thumb_'),
  };
}
