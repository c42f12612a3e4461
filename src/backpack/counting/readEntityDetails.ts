/*
 * Picks a display name and a first image out of a parsed record, from different fields for schools
 * and for providers. The record is JSON whose shape is assumed and not checked, so missing fields
 * give a placeholder name or a null image. An error in the image look-up is caught here, which
 * keeps the name usable.
 */
import type { CmsMediaItem } from '@/core/cms/CmsMediaItem';
import { isImage } from '@/design/images/mimeTypes';
import { normalizeMediaItem } from '@/design/images/normalizeMediaItem';
import type { BackpackEntityDetails } from '../BackpackCounts';

type EntityType = BackpackEntityDetails['entityType'];
/** A school's or provider's record. Older ones lack fields, or keep them elsewhere. */
type Payload = {
  NAME?: string;
  INSTNM?: string;
  IMAGE_URLS?: string | null;
  images?: string[];
  name?: string;
  attributes?: { name?: string };
  media_gallery?: { media?: CmsMediaItem[] } | null;
};

export function extractName(payload: Payload, entityType: EntityType): string {
  if (entityType === 'school') return payload.NAME || payload.INSTNM || 'Unknown School';
  return payload.attributes?.name || payload.name || 'Unknown Institution';
}

export function extractFirstImageUrl(payload: Payload, entityType: EntityType): string | null {
  try {
    // An empty URL becomes null as well.
    return (entityType === 'school' ? findSchoolImage(payload) : findProviderImage(payload)) || null;
  } catch (error) {
    console.error('[BackpackDataService] Error extracting image URL:', error);
    return null;
  }
}

function findSchoolImage({ IMAGE_URLS, images }: Payload): string | undefined {
  // "a.jpg, b.jpg" gives "a.jpg". The images list is read only if IMAGE_URLS is missing or empty.
  return IMAGE_URLS ? IMAGE_URLS.split(',')[0]?.trim() : images?.[0];
}

function findProviderImage({ media_gallery }: Payload): string | undefined {
  for (const item of media_gallery?.media ?? []) {
    const media = normalizeMediaItem(item);
    // Items of other kinds are skipped, so a video ahead of a photo doesn't hide it. Without an
    // image the loop runs out and the caller turns undefined into null.
    if (media && 'media_file' in media && isImage(media.media_file.mime)) return media.media_file.url;
  }
}
