/*
 * Turns a school and a provider, either of which may be undefined, into one gallery description.
 * The sources are tried in a fixed order and the first that applies wins; nothing is merged
 * between them. Each result starts from the shared defaults and overrides what its source knows.
 */
import { createFauxItemFromImageUrls } from '@/design/images/createFauxItemFromImageUrls';
import { parseSchoolColors } from '@/school/profile/parseSchoolColors';
import type { SchoolContextValue } from '@/school/profile/SchoolContext';
import type { EmergingPathwayPayload } from '@/services/entities/EmergingPathwayPayload';
import type { MediaGalleryData } from './MediaGalleryData';
import { buildMarqueeThumbnailUrls, padForLoopCoverage } from './marqueeThumbnails';

type School = Pick<SchoolContextValue, 'schoolData' | 'schoolColors' | 'schoolCMSData' | 'gamesData'>;

/**
 * Loading is true here, so a branch that finds a source has to set it to false; describeSchool
 * does so for both school branches. The object and its lists are shared between results and must
 * not be changed in place.
 */
const nothing: MediaGalleryData = {
  mediaItems: [],
  gamesData: [],
  primaryColor: null,
  secondaryColor: null,
  schoolColors: { lighter: '#FFFFFF', darker: '#000000' },
  entityName: '',
  logoUrl: '',
  isLoading: true,
  source: null,
  fauxItem: null,
  isFauxGallery: false,
  inunId: null,
  marqueeThumbnailUrls: [],
};

/** Where a gallery's pictures come from: what editors chose for the school, else its own photo, else the provider. */
export function chooseGalleryData(
  school: School | undefined,
  provider: EmergingPathwayPayload | undefined,
): MediaGalleryData {
  const gallery = school?.schoolCMSData?.media_gallery;
  if (school && gallery) {
    // A gallery without media still counts as the school's: the list is empty, its games are
    // shown, and neither its photo nor the provider is tried.
    const mediaItems = gallery.media ?? [];
    return {
      ...describeSchool(school),
      source: 'school',
      mediaItems,
      gamesData: school.gamesData ?? [],
      logoUrl: school.schoolCMSData?.logo?.url ?? '',
      marqueeThumbnailUrls: buildMarqueeThumbnailUrls(mediaItems),
    };
  }

  if (school?.schoolData.IMAGE_URLS) {
    // Null when the list begins with an empty entry, as in ",b.jpg". The source stays "faux", but
    // there is no page and no thumbnail.
    const fauxItem = createFauxItemFromImageUrls(school.schoolData.IMAGE_URLS);
    return {
      ...describeSchool(school),
      source: 'faux',
      fauxItem,
      isFauxGallery: fauxItem !== null,
      marqueeThumbnailUrls: padForLoopCoverage(fauxItem ? [fauxItem.imageUrl] : []),
    };
  }

  if (provider?.media_gallery) {
    const mediaItems = provider.media_gallery.media ?? [];
    const { PRIMARY_HEX_CODE, SECONDARY_HEX_CODE } = provider.brand_identity ?? {};
    return {
      ...nothing,
      source: 'provider',
      isLoading: false,
      mediaItems,
      primaryColor: PRIMARY_HEX_CODE ?? null,
      secondaryColor: SECONDARY_HEX_CODE ?? null,
      schoolColors: parseSchoolColors([PRIMARY_HEX_CODE ?? '#FFFFFF', SECONDARY_HEX_CODE ?? '#FFFFFF']),
      entityName: provider.novari_short_name ?? '',
      logoUrl: provider.logo?.url ?? '',
      marqueeThumbnailUrls: buildMarqueeThumbnailUrls(mediaItems),
    };
  }

  // Reached also by a school that has loaded but has neither a gallery nor photos, when the
  // provider has no gallery either.
  return nothing;
}

const describeSchool = ({ schoolData, schoolColors }: School): MediaGalleryData => ({
  ...nothing,
  isLoading: false,
  primaryColor: schoolData.PRIMARY_HEX_CODE ?? null,
  secondaryColor: schoolData.SECONDARY_HEX_CODE ?? null,
  schoolColors,
  entityName: schoolData.NOVARI_NAME_SHORT ?? '',
  inunId: schoolData.INUN_ID ?? null,
});
