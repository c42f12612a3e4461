import type { CmsMediaItem } from '@/core/cms/CmsMediaItem';
import type { NormalizedFauxImage } from '@/design/images/NormalizedMediaItem';
import type { SchoolColors } from '@/school/profile/parseSchoolColors';
import type { AnyGame } from '@/services/games/AnyGame';

export type MediaGalleryData = {
  mediaItems: readonly CmsMediaItem[];
  /** A school's games; a provider has none here. */
  gamesData: readonly AnyGame[];
  primaryColor: string | null;
  secondaryColor: string | null;
  schoolColors: SchoolColors;
  entityName: string;
  logoUrl: string;
  /** True only while nobody has anything to show. */
  isLoading: boolean;
  /** "faux" is a school of which there is only its own photo. */
  source: 'school' | 'faux' | 'provider' | null;
  fauxItem: NormalizedFauxImage | null;
  isFauxGallery: boolean;
  inunId: number | null;
  marqueeThumbnailUrls: string[];
};
