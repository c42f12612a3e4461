/*
 * Finds the story that the route names among the school's media, turns it into slides and plays
 * them. The end of the last slide replaces the route with the next id of the list, or closes the
 * page when none follows. Without slides it closes too, but waits while the gallery is still being
 * tried, with only a dark page to see.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useMemo } from 'react';
import { View } from 'react-native';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { useGalleryFailure } from '../galleryData/useGalleryFailure';
import { readableColors } from '../readableColors';
import { toStorySlides } from '../story/storySlides';
import { useCloseOnce } from '../useCloseOnce';
import { FeaturedSlideShow } from './FeaturedSlideShow';
import { nextFeature } from './nextFeature';

type Params = { id: string; featureId: string; allFeatureIds?: string };

/** A featured story of a school by itself, and after it the others of a list. */
export function FeaturedContent() {
  const { id, featureId, allFeatureIds } = useLocalSearchParams<Params>();
  const { schoolCMSData, schoolColors } = useSchoolData({ schoolDataGuaranteed: true });
  const colors = readableColors(schoolColors);
  const close = useCloseOnce(`/school/${encodeURIComponent(id)}`);
  const router = useRouter();

  // The array stays the same until the school's data or the id changes, because FeaturedSlideShow
  // starts its show again for another array.
  const slides = useMemo(() => {
    // files count their ids separately: only an item with slides is meant
    const story = schoolCMSData?.media_gallery?.media?.find(
      (item) => 'slides' in item && String(item.id) === featureId,
    );
    return story && 'slides' in story ? toStorySlides(story, ['large', 'medium', 'small', 'thumbnail']) : [];
  }, [schoolCMSData, featureId]);

  const { isTrying } = useGalleryFailure();
  const isMissing = slides.length === 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: there is nothing to see here, once
  useEffect(() => {
    if (isMissing && !isTrying) close();
  }, [isMissing, isTrying]);
  if (isMissing) return <View style={{ flex: 1, backgroundColor: colors.darker }} />;

  // From 7 in "3,7,9" this is "9". The key below changes with the route, so the next story gets a
  // newly mounted slide show.
  const next = nextFeature(allFeatureIds, featureId);
  return (
    <FeaturedSlideShow
      key={featureId}
      slides={slides}
      schoolColors={colors}
      onClose={close}
      onFinish={() => {
        if (!next) return close();
        // The whole list travels along, so that the next story can find its own follower.
        const params = { id, featureId: next, nextFeatureId: next, allFeatureIds };
        router.replace({ pathname: '/school/[id]/featured/[featureId]', params });
      }}
    />
  );
}
