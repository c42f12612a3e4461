import type { CmsMediaItem } from '@/core/cms/CmsMediaItem';

/** A school or provider of a content collection. */
export type CollectionMember = {
  /** "school", or anything else for a provider */
  type: string;
  inunId?: number | null;
  providerId?: string | null;
  name: string;
  /** A school's pictures: addresses with commas between them. */
  imageUrls?: string | null;
  /** A provider's. */
  imageUrl?: CmsMediaItem[] | null;
  latitude?: number | string | null;
  longitude?: number | string | null;
  city?: string | null;
  state?: string | null;
  locationType?: string | null;
  institutionType?: string | null;
  /** Code of the campus setting. */
  settings?: string | null;
};
