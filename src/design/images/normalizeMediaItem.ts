/*
 * Turns a CMS item into a gallery page of the kind its content calls for. An item with `slides` is
 * a story and shows its first slide; others go by the type of their file.
 */
import type { CmsMediaItem } from '@/core/cms/CmsMediaItem';
import { isImage } from './mimeTypes';
import type { NormalizedPhoto, NormalizedStory, NormalizedVideo } from './NormalizedMediaItem';
import { selectLargestImageFormat } from './selectLargestImageFormat';

/** A page of a media gallery, or null for an item without a file to show. */
export function normalizeMediaItem(item: CmsMediaItem): NormalizedStory | NormalizedPhoto | NormalizedVideo | null {
  if ('slides' in item) {
    const media_file = selectLargestImageFormat(item.slides?.[0]?.media?.formats);
    return media_file ? { ...item, media_file, sub_title: item.name, normalized_type: 'story' } : null;
  }

  const file = item.media_file;
  if (!file) return null;
  // Files of unknown type land here too, and the file is kept whole.
  if (!isImage(file.mime)) return { ...item, media_file: file, normalized_type: 'video' };

  const media_file = selectLargestImageFormat(file.formats);
  // An image without stored sizes gives no page, even if the file has an address.
  return media_file ? { ...item, media_file, normalized_type: 'photo' } : null;
}
