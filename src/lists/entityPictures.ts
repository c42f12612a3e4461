import type { CmsFile } from '@/core/cms/CmsFile';
import type { CmsFeaturedContent, CmsMediaItem, CmsRawMedia } from '@/core/cms/CmsMediaItem';
import { isImage } from '@/design/images/mimeTypes';
import { normalizeMediaItem } from '@/design/images/normalizeMediaItem';
import type { Entity } from '@/services/entities/Entity';

const getSchoolPicture = (addresses: string | null | undefined) => addresses?.split(',')[0] || undefined;

const isShown = (item: CmsMediaItem) => normalizeMediaItem(item) !== null;
const toThumbnail = (file: CmsFile | null | undefined) =>
  isImage(file?.mime) ? (file?.formats?.thumbnail?.url ?? file?.url) : undefined;

const isStory = (item: CmsMediaItem): item is CmsFeaturedContent => 'slides' in item;
const ofPhoto = (item: CmsRawMedia) => toThumbnail(item.media_file);
const ofStory = ({ slides }: CmsFeaturedContent) => toThumbnail(slides?.[0]?.media);

/** The small picture of a saved school, or of the first thing in a provider's gallery that has one. */
export function getEntityThumbnailUrl(entity: Entity): string | undefined {
  if (entity.entityType === 'school') return getSchoolPicture(entity.entityPayload?.IMAGE_URLS);
  const gallery = (entity.entityPayload?.media_gallery?.media ?? []).filter(isShown);
  return gallery.map((item) => (isStory(item) ? ofStory(item) : ofPhoto(item))).find(Boolean);
}

/** The same for a larger box: a photo of the provider comes before the title page of a story. */
export function getEntityPhotoUrl(entity: Entity): string | undefined {
  if (entity.entityType === 'school') return getSchoolPicture(entity.entityPayload?.IMAGE_URLS);
  const gallery = entity.entityPayload?.media_gallery?.media ?? [];
  const photos = gallery.filter((item) => !isStory(item) && isShown(item)) as CmsRawMedia[];
  return photos.map(ofPhoto).find(Boolean) ?? gallery.filter(isStory).map(ofStory).find(Boolean);
}
