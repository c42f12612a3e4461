/*
 * Picks the component for one gallery page by its normalized_type and hands it the part of the
 * gallery's data and measures that it needs. The neighbours of the front page are mounted as well,
 * so videos and stories are told whether they are active. Their reports, such as being finished or
 * playing, go straight back to the gallery through the callbacks.
 */
import { memo } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useCompletedGamesStore } from '@/explore/games/useCompletedGamesStore';
import type { SchoolColors } from '@/school/profile/parseSchoolColors';
import type { GalleryPage } from '../galleryData/galleryPages';
import type { MediaGalleryData } from '../galleryData/MediaGalleryData';
import { MediaFauxImage } from '../pages/MediaFauxImage';
import { MediaGame } from '../pages/MediaGame';
import { MediaPhoto } from '../pages/MediaPhoto';
import { MediaStory } from '../story/MediaStory';
import { MediaVideo } from '../video/MediaVideo';

type Props = {
  page: GalleryPage;
  isActive: boolean;
  data: MediaGalleryData;
  colors: SchoolColors;
  titleOffset: number;
  thumbnailStripHeight: SharedValue<number>;
  footerHeight: SharedValue<number>;
  isTabBarVisible: boolean;
  onComplete: () => void;
  onAutoHideThumbnails: () => void;
  onPlayingChange: (isPlaying: boolean) => void;
};

/** What a page shows, by its kind. */
export const GalleryPageView = memo(function GalleryPageView(props: Props) {
  const { page, isActive, data, colors, titleOffset, thumbnailStripHeight } = props;
  const { primaryColor, secondaryColor } = data;
  // Asked before the switch because hooks must run in the same order for every kind. The selector
  // returns a plain boolean, so finishing some other game doesn't render this page again; for a
  // page that is no game it is false.
  const isCompleted = useCompletedGamesStore(
    (store) => page.normalized_type === 'game' && store.isCompleted(page.gameData.id),
  );
  // The title and subtitle can be missing, and the photo and video pages get an empty string then.
  const texts = { title: page.title ?? '', subtitle: page.sub_title ?? '' };

  // The kind also narrows the type, which is what makes gameData or media_file available in a
  // case. There is no default, so a new kind of page needs its own case here.
  switch (page.normalized_type) {
    case 'faux_image':
      return (
        <MediaFauxImage
          imageUrl={page.imageUrl}
          schoolColors={colors}
          inunId={data.inunId ?? ''}
          schoolName={data.entityName}
          thumbnailStripHeight={thumbnailStripHeight}
        />
      );
    case 'game':
      return (
        <MediaGame
          game={page.gameData}
          schoolColors={colors}
          thumbnailStripHeight={thumbnailStripHeight}
          gameTitleTopOffset={titleOffset}
          isCompleted={isCompleted}
        />
      );
    case 'photo':
      return (
        <MediaPhoto
          {...texts}
          media={page.media_file}
          primaryColor={primaryColor}
          secondaryColor={secondaryColor}
          photoTitleTopOffset={titleOffset}
          thumbnailStripHeight={thumbnailStripHeight}
        />
      );
    case 'video':
      return (
        <MediaVideo
          {...texts}
          media={page.media_file}
          id={String(page.id)}
          primaryColor={primaryColor}
          secondaryColor={secondaryColor}
          schoolColors={colors}
          isActive={isActive}
          onVideoComplete={props.onComplete}
          onAutoHideThumbnails={props.onAutoHideThumbnails}
          onPlayingChange={props.onPlayingChange}
          thumbnailStripHeight={thumbnailStripHeight}
          videoTitleTopOffset={titleOffset}
          isTabBarVisible={props.isTabBarVisible}
        />
      );
    // The top of the free area is a fixed number, but the bottom is a shared value, as the footer
    // grows and shrinks with its thumbnails.
    case 'story':
      return (
        <MediaStory
          mediaGalleryItem={page}
          safeDisplayArea={{ top: titleOffset, bottom: props.footerHeight }}
          schoolColors={colors}
          isActive={isActive}
          onAutoHideThumbnails={props.onAutoHideThumbnails}
          onStoryComplete={props.onComplete}
        />
      );
  }
});
