/*
 * Plays a story's slides while its page is the active one. The outer component turns the record
 * into slides and gives the player a key made of their images, so other pictures mean a new player
 * with fresh state. The player ties together the slide show, the page curl and a debug session:
 * each move ends one slide in the session, starts the next and turns the page. The show waits
 * until the story is active and its first image is ready.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import Animated, { SlideInRight } from 'react-native-reanimated';
import type { NormalizedStory } from '@/design/images/NormalizedMediaItem';
import type { SchoolColors } from '@/school/profile/parseSchoolColors';
import { PageShade } from '../pages/PageShade';
import { createStoryDebugSession, type StoryDebugSession } from './createStoryDebugSession';
import { MediaStoryContent } from './MediaStoryContent';
import { toStorySlides } from './storySlides';
import { usePageCurl } from './usePageCurl';
import { useSlideShow } from './useSlideShow';

const THUMBNAIL_HIDE_DELAY = 2500;

type Props = {
  mediaGalleryItem: NormalizedStory;
  safeDisplayArea: { top: number; bottom: SharedValue<number> };
  schoolColors: SchoolColors;
  /** Whether the story is the page that the gallery shows. Coming back to it starts it again. */
  isActive?: boolean;
  /** Once, a while after the story became active. */
  onAutoHideThumbnails?: () => void;
  onStoryComplete: () => void;
};

/** A gallery page that tells a story, slide by slide. */
export function MediaStory({ mediaGalleryItem, ...props }: Props) {
  const slides = useMemo(
    () => toStorySlides(mediaGalleryItem, ['medium', 'small', 'large', 'thumbnail']),
    [mediaGalleryItem],
  );
  if (slides.length === 0) return null;
  return (
    <Animated.View entering={SlideInRight.duration(300)} style={fill}>
      {/* a record that is read again changes nothing, other pictures begin anew */}
      <StoryPlayer key={slides.map(({ image }) => image).join()} {...props} slides={slides} />
      <PageShade />
    </Animated.View>
  );
}

type PlayerProps = Omit<Props, 'mediaGalleryItem'> & { slides: ReturnType<typeof toStorySlides> };

function StoryPlayer({
  slides,
  isActive = true,
  onAutoHideThumbnails,
  onStoryComplete,
  schoolColors,
  safeDisplayArea,
}: PlayerProps) {
  // Taken once per player, so a record that is read again, with equal addresses in a new array,
  // doesn't set off the effect below and throw the story back to its first slide.
  const [imageUrls] = useState(() => slides.map(({ image }) => image));
  const [isFirstImageReady, setIsFirstImageReady] = useState(false);
  const [debugSession, setDebugSession] = useState<StoryDebugSession>();
  const { values: curl, rest, turn } = usePageCurl();

  const { step, barsRef, show } = useSlideShow({
    slideCount: slides.length,
    onMove: (from, to) => {
      debugSession?.onSlideEnded(from);
      debugSession?.onSlideStarted(to);
      turn(from, to);
    },
    onFinish: onStoryComplete,
  });

  // Has to stand before the effect that starts the show, since effects run in order. On coming
  // back the first image is already ready, so both run in one go: first the reset to slide 0, then
  // the start. Leaving stops the show and drops the session.
  useEffect(() => {
    if (!isActive) return;
    show.reset();
    rest(0);
    const session = createStoryDebugSession(`story-${Date.now()}`, imageUrls);
    session.onSlideStarted(0);
    setDebugSession(session);
    return () => {
      show.stop();
      setDebugSession(undefined);
    };
  }, [isActive, imageUrls, show, rest]);

  // The two conditions may come true in either order; whichever is last starts the show.
  useEffect(() => {
    if (isActive && isFirstImageReady) show.start();
  }, [isActive, isFirstImageReady, show]);

  // Holds the newest callback, so that a parent passing a new function with each render doesn't
  // restart the timer.
  const hideThumbnails = useRef(onAutoHideThumbnails);
  useEffect(() => {
    hideThumbnails.current = onAutoHideThumbnails;
  });
  useEffect(() => {
    if (!isActive) return;
    // Counts from becoming active, not from the first image. Leaving after 2000 ms cancels it, and
    // coming back begins the full 2500 again.
    const timer = setTimeout(() => hideThumbnails.current?.(), THUMBNAIL_HIDE_DELAY);
    return () => clearTimeout(timer);
  }, [isActive]);

  return (
    <MediaStoryContent
      slides={slides}
      imageUrls={imageUrls}
      step={step}
      show={show}
      barsRef={barsRef}
      curl={curl}
      schoolColors={schoolColors}
      safeDisplayArea={safeDisplayArea}
      debugSession={debugSession}
      onFirstImageReady={() => setIsFirstImageReady(true)}
    />
  );
}

const fill = { flex: 1 };
