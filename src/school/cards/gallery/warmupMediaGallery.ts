import type { CmsMediaItem } from '@/core/cms/CmsMediaItem';
import { cloudinaryUtils } from '@/design/images/cloudinaryUtils';
import { imageCache } from '@/design/images/imageCache';
import { isVideoUrl } from '@/media/galleryData/marqueeThumbnails';
import { videoThumbnailQueue } from '@/media/thumbnails/videoThumbnailQueue';

const MAX_WARMUP_IMAGES = 15;
const MAX_WARMUP_VIDEO_THUMBNAILS = 10;

type Warmup = {
  /** The school's INUN id as text. */
  cacheKey: string;
  mediaItems: readonly CmsMediaItem[];
  marqueeThumbnailUrls?: readonly string[];
  onComplete?: () => void;
};

/** Each school is warmed once while the app runs. */
export const warmupState = { inProgress: new Set<string>(), completed: new Set<string>() };

const fileOf = (item: CmsMediaItem) => ('media_file' in item ? item.media_file : null);

export function isVideoItem(item: CmsMediaItem): boolean {
  const file = fileOf(item);
  return Boolean(file?.mime?.startsWith('video/') || isVideoUrl(file?.url ?? ''));
}

/** The picture that the gallery shows first of an item; of a story its first slide. */
export function getImageUrl(item: CmsMediaItem): string | null | undefined {
  if ('slides' in item && item.slides?.length) return item.slides[0]?.media?.url;
  return isVideoItem(item) ? null : fileOf(item)?.url;
}

/** Loads what a school's gallery shows first. Nobody waits for it, so it never fails. */
export async function warmupMediaGallery({
  cacheKey,
  mediaItems,
  marqueeThumbnailUrls = [],
  onComplete,
}: Warmup): Promise<void> {
  const { inProgress, completed } = warmupState;
  if (inProgress.has(cacheKey) || completed.has(cacheKey)) return;
  inProgress.add(cacheKey);
  try {
    if (marqueeThumbnailUrls.length > 0) await imageCache.prefetch(marqueeThumbnailUrls.map(cloudinaryUtils.toImage));

    const pictures = mediaItems.filter((item) => !isVideoItem(item)).slice(0, MAX_WARMUP_IMAGES);
    const addresses = pictures.map(getImageUrl).filter((url): url is string => Boolean(url));
    if (addresses.length > 0) await imageCache.prefetch(addresses.map(cloudinaryUtils.toImage));

    for (const video of mediaItems.filter(isVideoItem).slice(0, MAX_WARMUP_VIDEO_THUMBNAILS)) {
      const url = fileOf(video)?.url;
      if (url) void videoThumbnailQueue.requestThumbnail(String(video.id), url);
    }
    completed.add(cacheKey);
    onComplete?.();
  } catch {
    // the next visit tries again
  } finally {
    inProgress.delete(cacheKey);
  }
}
