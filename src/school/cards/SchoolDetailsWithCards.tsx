import { useRef, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { NotesModal } from '@/school/tools/modals/NotesModal';
import { RateModal } from '@/school/tools/modals/RateModal';
import { CarouselProgressBar } from './carousel/CarouselProgressBar';
import { SchoolDetailsCarousel, type SchoolDetailsCarouselHandle } from './carousel/SchoolDetailsCarousel';
import { SchoolProfileBackground } from './gallery/SchoolProfileBackground';
import { useMediaGalleryWarmup } from './gallery/useMediaGalleryWarmup';
import { useSchoolProfileViewStore } from './match/useSchoolProfileViewStore';
import { WhyYouMatchInterstitial } from './match/WhyYouMatchInterstitial';
import { SchoolDetailsSorting } from './sorting/SchoolDetailsSorting';
import { SchoolDetailsToolBar } from './toolbar/SchoolDetailsToolBar';
import { useSchoolDetailsSections } from './useSchoolDetailsSections';

/**
 * A school as a stack of cards over its picture. One that came from the matches first says why.
 *
 * Android shows `SchoolDetailWithStickyHeader` instead (`index.android.tsx`). This is the screen of every other
 * platform: none is built yet, so it can be seen in a browser only, at "/school/6573?view=cards".
 */
export function SchoolDetailsWithCards() {
  useMediaGalleryWarmup();
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const id = String(schoolData.INUN_ID);
  const viewState = useSchoolProfileViewStore((state) => state.getViewState(id));
  const markSchoolExplored = useSchoolProfileViewStore((state) => state.markSchoolExplored);
  const isStoreLoaded = useSyncExternalStore(
    useSchoolProfileViewStore.persist.onFinishHydration,
    useSchoolProfileViewStore.persist.hasHydrated,
  );

  const isReasonDue = viewState === 'why_you_match' && schoolData.source === 'MATCHES';
  // after a sign-in the record may arrive late: it must not take the cards away again
  const [isOnCards, setIsOnCards] = useState(false);
  if (!isReasonDue && !isOnCards) setIsOnCards(true);

  if (!isReasonDue || isOnCards) return <Cards />;
  // until then every school looks new
  return isStoreLoaded && <WhyYouMatchInterstitial onExplore={() => markSchoolExplored(id)} />;
}

function Cards() {
  const { sections } = useSchoolDetailsSections();
  const carousel = useRef<SchoolDetailsCarouselHandle>(null);
  const scrollProgress = useSharedValue(0);
  const cardExpanded = useSharedValue(0);

  return (
    <View style={styles.page}>
      <SchoolProfileBackground scrollProgress={scrollProgress} cardExpanded={cardExpanded} />
      <SchoolDetailsCarousel ref={carousel} scrollProgress={scrollProgress} cardExpanded={cardExpanded} />
      <SchoolDetailsToolBar />
      <CarouselProgressBar scrollProgress={scrollProgress} totalCards={sections.length} />
      <NotesModal />
      <RateModal />
      <SchoolDetailsSorting onJumpToSection={(index) => carousel.current?.scrollToSection(index)} />
    </View>
  );
}

// a browser scrolls what is only hidden to wherever the keyboard goes
const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden', _web: { overflow: 'clip' } } });
