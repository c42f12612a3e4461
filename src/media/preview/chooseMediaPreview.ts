import type { CmsMediaItem } from '@/core/cms/CmsMediaItem';
import { normalizeMediaItem } from '@/design/images/normalizeMediaItem';

/** At most three of the media that the school wants to be seen first. */
export function chooseMediaPreview(media: readonly CmsMediaItem[] | null | undefined) {
  return (media ?? [])
    .flatMap((item) => (item.featured ? (normalizeMediaItem(item) ?? []) : []))
    .slice(0, 3)
    .filter(({ media_file }) => media_file.url);
}
