/*
 * Connects the preloader to React: effects pass it the current page and the visible thumbnails
 * whenever these or the media change, and it sorts out repeats itself.
 */
import { useEffect, useState } from 'react';
import { imageCache } from '@/design/images/imageCache';
import type { GalleryPage } from '../galleryData/galleryPages';
import { createPreloader } from './createPreloader';

const THUMBNAILS_AT_FIRST = 20;

type Options = {
  filteredMedia: readonly GalleryPage[];
  currentMediaIndex: number;
  visibleThumbnailStart: number;
  visibleThumbnailEnd: number;
};

/** Loads the next pages and the thumbnails around those in sight. */
export function useMediaGalleryPreloader(options: Options): void {
  const { filteredMedia, currentMediaIndex, visibleThumbnailStart, visibleThumbnailEnd } = options;
  // Created once through the lazy initialiser; a new one on every render would forget what was
  // requested.
  const [preloader] = useState(() => createPreloader((addresses) => void imageCache.prefetch(addresses)));

  useEffect(() => {
    preloader.prefetchCarouselImages(filteredMedia, currentMediaIndex);
  }, [preloader, filteredMedia, currentMediaIndex]);

  useEffect(() => {
    preloader.prefetchThumbnails(filteredMedia, visibleThumbnailStart, visibleThumbnailEnd);
  }, [preloader, filteredMedia, visibleThumbnailStart, visibleThumbnailEnd]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only what the gallery opens with
  useEffect(() => {
    // Runs once on mount, for at most the first twenty pages. Those the effect above has just
    // requested are skipped.
    preloader.prefetchThumbnails(filteredMedia.slice(0, THUMBNAILS_AT_FIRST), 0, THUMBNAILS_AT_FIRST);
  }, []);
}
