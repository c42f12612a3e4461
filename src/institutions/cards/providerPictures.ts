import { isImage } from '@/design/images/mimeTypes';
import { normalizeMediaItem } from '@/design/images/normalizeMediaItem';
import type { EmergingPathwayPayload } from '@/services/entities/EmergingPathwayPayload';

/** Addresses for the pictures on top of a provider's page: those of its gallery, then one of each program. */
export function providerPictures({
  media_gallery,
  programs,
}: Pick<EmergingPathwayPayload, 'media_gallery' | 'programs'>): string[] {
  const gallery = (media_gallery?.media ?? []).flatMap((item) => {
    const page = normalizeMediaItem(item);
    return page && 'media_file' in page && isImage(page.media_file.mime) ? page.media_file.url : [];
  });
  return [...gallery, ...(programs ?? []).flatMap(({ images }) => images?.[0]?.url || [])];
}
