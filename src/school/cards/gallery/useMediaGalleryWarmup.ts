import { useEffect } from 'react';
import { useMediaGalleryData } from '@/media/galleryData/useMediaGalleryData';
import { warmupMediaGallery } from './warmupMediaGallery';

/** The school's own page comes first (ms). */
const DELAY = 500;

/** Loads the open school's gallery ahead, shortly after the page has opened. */
export function useMediaGalleryWarmup(): void {
  const { mediaItems, inunId, isFauxGallery, marqueeThumbnailUrls } = useMediaGalleryData();
  useEffect(() => {
    if (isFauxGallery || !inunId || mediaItems.length === 0) return;
    const timer = setTimeout(
      () => void warmupMediaGallery({ cacheKey: String(inunId), mediaItems, marqueeThumbnailUrls }),
      DELAY,
    );
    return () => clearTimeout(timer);
  }, [mediaItems, inunId, isFauxGallery, marqueeThumbnailUrls]);
}
