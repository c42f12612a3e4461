/*
 * Plays the video of one gallery page and, once it has stopped at its end, runs a five-second
 * countdown before telling the gallery. Changes in the player lead to `followPlayer`, which
 * decides from the player, the page and the finger whether the countdown runs. Losing the front
 * pauses both player and countdown, while ceasing to be the current page resets the countdown.
 * Callbacks are read through `latest`, so that new ones from the parent don't restart the effects.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariImage } from '@/design/images/NovariImage';
import { lightTheme } from '@/design/theme/lightTheme';
import { useVideoPlayer, VideoView } from '@/platform/VideoPlayer';
import type { SchoolColors } from '@/school/profile/parseSchoolColors';
import { useClearOfThumbnails, useFooterRoom } from '../gallery/galleryMeasures';
import { PageShade } from '../pages/PageShade';
import { VideoTitle } from '../pages/VideoTitle';
import { useVideoThumbnailCacheStore } from '../thumbnails/useVideoThumbnailCacheStore';
import { useIsInFront } from '../useIsInFront';
import { useTimedFill } from '../useTimedFill';
import { useFilmSound } from './useFilmSound';
import { VideoOverlay } from './VideoOverlay';
import { VideoPlayPauseContainer } from './VideoPlayPauseContainer';
import { VideoProgressBar } from './VideoProgressBar';
import { isAtEnd } from './videoRules';

const { solidBlack, white } = lightTheme.colors.brand;
const COUNTDOWN = 5000;
/** Until the thumbnails go, and until a film that doesn't play counts as one that can't. */
const SETTLING_TIME = 1000;
/** The progress bar's distance from the gallery's lower part. */
const BASE_BOTTOM_OFFSET = 35;
/** Half of the bar's touch area lies below the bar itself. */
const TOUCH_MARGIN = 12;
/** The title layer begins above the page: without tabs the title stands right below the header. */
const TITLE_RISE = 48;

type Props = {
  title: string;
  subtitle: string;
  media: { url: string };
  id: string;
  primaryColor: string | null;
  secondaryColor: string | null;
  schoolColors: SchoolColors;
  /** Only the current page plays. */
  isActive?: boolean;
  /** Some seconds after the end, if the student stays. */
  onVideoComplete?: () => void;
  onAutoHideThumbnails?: () => void;
  onPlayingChange?: (isPlaying: boolean) => void;
  thumbnailStripHeight: SharedValue<number>;
  videoTitleTopOffset: number;
  isTabBarVisible: boolean;
};

/** A gallery page that plays a video. */
export function MediaVideo({ media, id, isActive = true, thumbnailStripHeight, schoolColors, ...props }: Props) {
  const player = useVideoPlayer(media.url);
  // Selects this page's still alone, so stills added for other pages don't redraw this one.
  const still = useVideoThumbnailCacheStore((cache) => cache.thumbnails.get(id));
  const isInFront = useIsInFront();

  const latest = useRef(props);
  // Runs after each render and stands before the other effects here, so that they and later timers
  // find the newest callbacks.
  useEffect(() => {
    latest.current = props;
  });

  const sound = useFilmSound(player);

  const [isCompleting, setIsCompleting] = useState(false);
  // The state goes back because `onVideoComplete` may be missing: the page then stays, and its
  // track has to return.
  const { fill: countdown, operations } = useTimedFill(COUNTDOWN, () => {
    setIsCompleting(false);
    latest.current.onVideoComplete?.();
  });
  const {
    restart: startCompletion,
    pause: pauseCompletion,
    resume: resumeCompletion,
    toStart: resetCompletion,
  } = operations;

  // The track reports a touch before it pauses the player, so that this pause, if it falls near
  // the end, doesn't start the countdown.
  const isTouched = useRef(false);
  const followPlayer = useCallback(() => {
    // With 60 seconds of film, a stop at 59.5 or later counts as the end; a pause at 30 resets the
    // countdown instead.
    const hasEnded = !player.playing && isAtEnd(player) && isActive && isInFront && !isTouched.current;
    setIsCompleting(hasEnded);
    if (hasEnded) startCompletion();
    else resetCompletion();
  }, [player, isActive, isInFront, startCompletion, resetCompletion]);

  useEffect(
    () =>
      player.onPlayingChange((isPlaying) => {
        latest.current.onPlayingChange?.(isPlaying);
        followPlayer();
      }),
    [player, followPlayer],
  );

  useEffect(() => {
    if (isActive) player.play();
    else player.pause();
    // The page was left or is gone: an unfinished countdown must not move the gallery on.
    return () => {
      resetCompletion();
      setIsCompleting(false);
    };
  }, [player, isActive, resetCompletion]);

  // while another page lies over this one, everything stands still; a clean-up would be too late for the player
  const wasPlaying = useRef(false);
  useEffect(() => {
    if (isInFront) {
      // A paused countdown goes on with what is left: stopped at 40 of 100, it needs 60% of 5000
      // ms, so 3000 ms. Without a paused one, as on the first run, `resumeCompletion` does
      // nothing.
      if (wasPlaying.current) player.play();
      else resumeCompletion();
      wasPlaying.current = false;
    } else {
      // Has to be read before the pause, or the film would stay stopped on return.
      wasPlaying.current = player.playing;
      player.pause();
      pauseCompletion();
    }
  }, [player, pauseCompletion, resumeCompletion, isInFront]);

  useEffect(() => {
    if (!isActive) return;
    // A page left within the second cancels this, so it neither hides the thumbnails nor reports.
    const timer = setTimeout(() => {
      latest.current.onAutoHideThumbnails?.();
      // a film that can't be loaded tells of no change, and the one before it may have played
      if (!player.playing) latest.current.onPlayingChange?.(false);
    }, SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [player, isActive]);

  const controls = useClearOfThumbnails(thumbnailStripHeight, BASE_BOTTOM_OFFSET);
  const footerRoom = useFooterRoom();
  // The touch area is 28 high around a bar of 4, so 12 lie below the bar. With a strip of 60 and
  // no footer room the bottom is 35 - 12 + 60 = 83, and it follows the strip without a redraw.
  const barPlace = useAnimatedStyle(() => ({
    bottom: BASE_BOTTOM_OFFSET - TOUCH_MARGIN + footerRoom + thumbnailStripHeight.value,
  }));

  return (
    <View style={[styles.page, { backgroundColor: props.primaryColor || solidBlack }]}>
      {still ? <NovariImage source={still} contentFit="cover" blurRadius={40} style={styles.fill} /> : null}
      <VideoView player={player} style={styles.video} accessibilityLabel={props.title} />
      <Animated.View style={controls}>
        <VideoPlayPauseContainer player={player}>
          <VideoOverlay player={player} {...sound} />
        </VideoPlayPauseContainer>
      </Animated.View>
      <PageShade />
      <View pointerEvents="none" style={titleLayer}>
        <VideoTitle
          title={props.title}
          subtitle={props.subtitle}
          textColor={props.secondaryColor || white}
          topOffset={props.videoTitleTopOffset}
          isTabBarVisible={props.isTabBarVisible}
        />
      </View>
      <Animated.View style={[bar, barPlace]}>
        <VideoProgressBar
          player={player}
          color={schoolColors.darker}
          countdown={isCompleting ? countdown : null}
          onTouchChange={(touched) => {
            // Set first, because `followPlayer` reads it. A ref causes no redraw, so the call has
            // to be made here; a film let go at its end starts its countdown this way.
            isTouched.current = touched;
            followPlayer();
          }}
        />
      </Animated.View>
    </View>
  );
}

const titleLayer = { position: 'absolute', left: 0, right: 0, top: -TITLE_RISE } as const;
const bar = { position: 'absolute', left: 24, right: 24 } as const;

const styles = StyleSheet.create(({ radius }) => ({
  page: { flex: 1, overflow: 'hidden' },
  fill: { ...StyleSheet.absoluteFill },
  video: { ...StyleSheet.absoluteFill, borderRadius: radius.md },
}));
