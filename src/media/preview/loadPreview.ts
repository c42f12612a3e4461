import { RequestError } from '@/core/http/RequestError';
import { withinTime } from '@/core/utils/withinTime';
import { cloudinaryUtils } from '@/design/images/cloudinaryUtils';
import { imageCache } from '@/design/images/imageCache';
import { videoThumbnailQueue } from '@/media/thumbnails/videoThumbnailQueue';

/** On a connection that has died, a photo neither loads nor fails (ms). */
const PATIENCE = 10_000;

export const isVideo = (media: { mime?: string | null }) => media.mime?.startsWith('video') ?? false;

/** The address of a photo that has loaded, or of a video's still. Without one it fails: what has failed is tried again. */
export async function loadPreview(media: { url: string; mime?: string | null }): Promise<string> {
  const picture = isVideo(media)
    ? await videoThumbnailQueue.requestThumbnail(media.url, media.url)
    : await loadPhoto(cloudinaryUtils.toImage(media.url));
  if (!picture) throw new RequestError(`No picture of ${media.url}`);
  return picture;
}

async function loadPhoto(address: string): Promise<string | undefined> {
  const isLoaded = await withinTime(imageCache.prefetch([address]), PATIENCE);
  return isLoaded?.[0] ? address : undefined;
}
