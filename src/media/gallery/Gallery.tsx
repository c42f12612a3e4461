/*
 * Shows the pages of the open tab in a swipeable carousel, with the header, the tabs and the
 * thumbnail footer laid over it. The index in useOpenPages is the one truth about the page in
 * front: the pager reports swipes into it, while thumbnails and finished videos or stories go
 * through turnTo. Another tab, link or set of pages resets that index first, and an effect then
 * moves the pager to match. Shared values carry the pager's offset and the strip's height to the
 * pages and the footer.
 */
import { useLocalSearchParams } from 'expo-router';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useDerivedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { plainStyle } from '@/design/theme/plainStyle';
import { findPage, type GalleryPage, keyOfPage, pagesOfTab, tabsOf } from '../galleryData/galleryPages';
import type { MediaGalleryData } from '../galleryData/MediaGalleryData';
import { NOVARI_COLORS, readableColors } from '../readableColors';
import { CarouselItem } from './CarouselItem';
import { GalleryFooter } from './GalleryFooter';
import { GalleryHeader } from './GalleryHeader';
import { GalleryPageView } from './GalleryPageView';
import { HEADER_HEIGHT, TAB_BAR_HEIGHT, useFooterRoom } from './galleryMeasures';
import { PagerGestureContext } from './PagerGestureContext';
import { SlidingTabBar } from './SlidingTabBar';
import { useMediaGalleryPreloader } from './useMediaGalleryPreloader';
import { usePager } from './usePager';
import { useThumbnailStrip } from './useThumbnailStrip';

type Props = { data: MediaGalleryData; pages: readonly GalleryPage[]; onClose: () => void };

/** One page at a time, with its neighbours ready on either side. */
export function Gallery({ data, pages: allPages, onClose }: Props) {
  const { isFauxGallery, primaryColor } = data;
  const colors = isFauxGallery ? NOVARI_COLORS : readableColors(data.schoolColors);

  const { tabs, tabIndex, setTabIndex, pages, firstIndex, index, setIndex, list } = useOpenPages(allPages);
  const { width: pageWidth } = useWindowDimensions();
  const { offset, gesture, turnTo, jumpTo } = usePager({
    pageCount: pages.length,
    pageWidth,
    index,
    onIndexChange: setIndex,
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another list begins anew
  useEffect(() => jumpTo(firstIndex), [list]);

  const strip = useThumbnailStrip();
  const footerRoom = useFooterRoom();
  // Follows the strip's height as it changes, so a story can keep clear of the footer without a
  // render of the gallery for each step.
  const footerHeight = useDerivedValue(() => footerRoom + strip.height.value);
  const [visibleRange, setVisibleRange] = useState({ start: 0, end: 0 });
  useMediaGalleryPreloader({
    filteredMedia: pages,
    currentMediaIndex: index,
    visibleThumbnailStart: visibleRange.start,
    visibleThumbnailEnd: visibleRange.end,
  });

  // When the list gets shorter, the index may still belong to the former one for the render pass
  // that React throws away; the first page stands in then. Page stays undefined for an empty list,
  // hence the optional access below.
  const page = pages[index] ?? pages[0];
  const kind = page?.normalized_type;
  const { isTabBarVisible, toggleTabBar, followPlaying } = useTabBarVisibility(kind === 'video');

  // Holds the newest values for the two callbacks below, which therefore never change themselves
  // and don't make the memoized pages and thumbnails render again. The effect has no dependencies
  // on purpose: it must run after every render, or the callbacks would act on an old index.
  const latest = useRef({ index, pageCount: pages.length, turnTo, onClose });
  useEffect(() => {
    latest.current = { index, pageCount: pages.length, turnTo, onClose };
  });
  // Runs when a video or story is over. Of five pages, index 3 leads on to 4, and from 4 the
  // gallery closes.
  const goOn = useCallback(() => {
    const { index: current, pageCount, turnTo: turn, onClose: close } = latest.current;
    if (current + 1 < pageCount) turn(current + 1);
    else close();
  }, []);
  const select = useCallback((position: number) => latest.current.turnTo(position), []);
  // Opening another tab only sets the tab. The changed list then resets the index and moves the
  // pager, so neither is done here.
  const openTab = (position: number) => {
    // the open one leads back to its first page
    if (position === tabIndex) jumpTo(0);
    else setTabIndex(position);
  };

  const { top } = useSafeAreaInsets();
  // Where titles on the pages may begin: under the status bar, the header and the tabs, plus a gap
  // of 10. The room for the tabs is counted even while they are hidden, so titles don't jump.
  const titleOffset = top + HEADER_HEIGHT + TAB_BAR_HEIGHT + 10;

  // The controls come after the pager and so lie above it; box-none lets touches between them
  // through to the pages. The footer is keyed by tab, so its list starts at the right thumbnail
  // instead of scrolling there from the old tab.
  return (
    <View style={[styles.screen, { backgroundColor: colors.darker }]}>
      <PagerGestureContext value={gesture}>
        <GestureDetector gesture={gesture}>
          <View style={styles.pager}>
            {[index - 1, index, index + 1].map((position) => {
              // Before the first and after the last page there is nothing to mount: index 0 looks
              // up -1 and gets undefined.
              const mounted = pages[position];
              if (!mounted) return null;
              return (
                <CarouselItem
                  key={keyOfPage(mounted)}
                  itemIndex={position}
                  carouselTranslateX={offset}
                  pageWidth={pageWidth}
                  isActive={position === index}
                >
                  <GalleryPageView
                    page={mounted}
                    isActive={position === index}
                    data={data}
                    colors={colors}
                    titleOffset={titleOffset}
                    thumbnailStripHeight={strip.height}
                    footerHeight={footerHeight}
                    isTabBarVisible={isTabBarVisible}
                    onComplete={goOn}
                    onAutoHideThumbnails={strip.autoHide}
                    onPlayingChange={position === index ? followPlaying : ignore}
                  />
                </CarouselItem>
              );
            })}
          </View>
        </GestureDetector>
      </PagerGestureContext>

      <View pointerEvents="box-none" style={{ ...controls, paddingTop: top }}>
        <View pointerEvents="box-none">
          <GalleryHeader
            logo={isFauxGallery ? ImageIndex.BrandAvatarDogTransparent : data.logoUrl}
            name={data.entityName}
            color={colors.lighter}
            onClose={onClose}
          />
          {!isFauxGallery && (
            <SlidingTabBar
              tabs={tabs}
              activeIndex={tabIndex}
              onTabPress={openTab}
              isVisible={isTabBarVisible}
              onToggleVisibility={toggleTabBar}
              reducedOpacity={kind === 'video' || kind === 'photo'}
              schoolColors={colors}
            />
          )}
        </View>
        <GalleryFooter
          key={tabIndex}
          pages={pages}
          index={index}
          onSelect={select}
          onVisibleRange={setVisibleRange}
          stripHeight={strip.height}
          isStripShown={strip.isShown}
          onToggleStrip={strip.toggle}
          primaryColor={primaryColor}
          schoolColors={colors}
        />
      </View>
    </View>
  );
}

/** The pages of the open tab, and the place of the one in front. */
function useOpenPages(allPages: readonly GalleryPage[]) {
  const tabs = useMemo(() => tabsOf(allPages), [allPages]);
  const [tabIndex, setTabIndex] = useState(0);
  const pages = useMemo(() => pagesOfTab(allPages, tabs[tabIndex]), [allPages, tabs, tabIndex]);

  // the page that a link names is shown first, also under another tab
  const { mediaId, mediaType } = useLocalSearchParams();
  // A page that isn't found gives a negative place, which becomes 0, the first page of the tab.
  const firstIndex = Math.max(findPage(pages, mediaId, mediaType), 0);
  const [index, setIndex] = useState(firstIndex);
  // Names the tab, the link and the keys of all pages in one string. Fresh data with the same
  // pages in the same order gives an equal string, so the student stays on the current page, where
  // comparing the arrays would send them back.
  const list = useMemo(
    () => [tabIndex, mediaType, mediaId, ...pages.map(keyOfPage)].join(),
    [tabIndex, mediaType, mediaId, pages],
  );
  const [shownList, setShownList] = useState(list);
  // Setting state while rendering makes React render again at once, before the children see the
  // old index with the new pages. The comparison ends the loop, as the second pass finds the lists
  // equal.
  if (list !== shownList) {
    setShownList(list);
    setIndex(firstIndex);
  }
  return { tabs, tabIndex, setTabIndex, pages, firstIndex, index, setIndex, list };
}

/** The tabs give way while a video plays, and come back when the student leaves it. */
function useTabBarVisibility(isVideo: boolean) {
  const [isTabBarVisible, setIsTabBarVisible] = useState(true);
  const wasVideo = useRef(isVideo);
  // Only the step from a video to another kind brings the tabs back; going from a photo to a story
  // leaves them as the student set them. The ref must be updated after the check, or the former
  // kind would be lost.
  useEffect(() => {
    if (wasVideo.current && !isVideo) setIsTabBarVisible(true);
    wasVideo.current = isVideo;
  }, [isVideo]);

  return {
    isTabBarVisible,
    toggleTabBar: () => setIsTabBarVisible((isVisible) => !isVisible),
    followPlaying: useCallback((isPlaying: boolean) => setIsTabBarVisible(!isPlaying), []),
  };
}

/**
 * Given to the neighbours instead of followPlaying, so that a video beside the active page can't
 * hide or show the tabs. A constant keeps the prop the same between renders.
 */
const ignore = () => {};

const controls = plainStyle({ flex: 1, justifyContent: 'space-between' });

const styles = StyleSheet.create({
  // a browser would scroll a merely hidden page into view as soon as something on it gets the focus
  screen: { flex: 1, overflow: 'hidden', _web: { overflow: 'clip' } },
  pager: { ...StyleSheet.absoluteFill },
});
