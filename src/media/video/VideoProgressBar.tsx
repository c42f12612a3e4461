import { useContext, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { insetStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { plainStyle } from '@/design/theme/plainStyle';
import type { VideoPlayer } from '@/platform/VideoPlayer.types';
import { PagerGestureContext } from '../gallery/PagerGestureContext';
import { formatRemainingTime, shareOfTrack } from './videoRules';

const TRACK_HEIGHT = 4;
const TRACK_HEIGHT_ACTIVE = 8;
const PROGRESS_POLL = 100;
/** A player may learn late how long its video is (ms). */
const DURATION_POLL = 500;
/** What one press of an arrow key, or of a screen reader's gesture, moves (seconds). */
const STEP = 5;

type Props = {
  player: VideoPlayer;
  color: string;
  /** Fills while the next page waits to come; null during the video. */
  countdown: SharedValue<number> | null;
  onTouchChange: (isTouched: boolean) => void;
};

/** Where the video is: a tap or a finger on it moves the video. After the end it counts down to the next page. */
export function VideoProgressBar({ player, color, countdown, onTouchChange }: Props) {
  const duration = useDuration(player);
  if (countdown) return <Countdown fill={countdown} />;
  if (duration === 0) return null;
  return <Track player={player} duration={duration} color={color} onTouchChange={onTouchChange} />;
}

function useDuration(player: VideoPlayer): number {
  const [duration, setDuration] = useState(player.duration || 0);
  useEffect(() => {
    const timer = setInterval(() => player.duration > 0 && setDuration(player.duration), DURATION_POLL);
    return () => clearInterval(timer);
  }, [player]);
  return duration;
}

type TrackProps = Pick<Props, 'player' | 'color' | 'onTouchChange'> & { duration: number };

function Track({ player, duration, color, onTouchChange }: TrackProps) {
  const progress = useSharedValue(shareOfTrack(player.currentTime, duration));
  const height = useSharedValue(TRACK_HEIGHT);
  const width = useRef(0);
  /** While a finger is on the track: whether the video played before. */
  const touch = useRef<{ wasPlaying: boolean }>(undefined);

  useEffect(() => {
    const timer = setInterval(() => {
      if (!touch.current) progress.value = shareOfTrack(player.currentTime, duration);
    }, PROGRESS_POLL);
    return () => {
      clearInterval(timer);
      touch.current = undefined;
    };
  }, [player, duration, progress]);

  const seek = (share: number) => {
    progress.value = share;
    player.currentTime = share * duration;
  };
  const gesture = usePanGesture({
    disableReanimated: true,
    minDistance: 0,
    // a finger on the track moves the film, never the page
    block: useContext(PagerGestureContext),
    onBegin: ({ x }) => {
      touch.current = { wasPlaying: player.playing };
      onTouchChange(true);
      player.pause();
      height.value = withTiming(TRACK_HEIGHT_ACTIVE, { duration: 100 });
      seek(shareOfTrack(x, width.current));
    },
    onUpdate: ({ x }) => seek(shareOfTrack(x, width.current)),
    onFinalize: () => {
      // the page may have gone from under the finger, and its player with it
      if (!touch.current) return;
      const { wasPlaying } = touch.current;
      touch.current = undefined;
      height.value = withTiming(TRACK_HEIGHT, { duration: 100 });
      // moved to its end, a video has ended
      if (wasPlaying && player.currentTime < duration) player.play();
      onTouchChange(false);
    },
  });

  const trackStyle = useAnimatedStyle(() => ({ height: height.value }));
  const fillStyle = useAnimatedStyle(() => ({ width: `${progress.value * 100}%` }));
  const moveBy = (seconds: number) => seek(shareOfTrack(player.currentTime + seconds, duration));

  return (
    <GestureDetector gesture={gesture}>
      <View
        accessible
        role="slider"
        tabIndex={0}
        aria-label="Position in the video"
        aria-valuetext={`${formatRemainingTime({ duration, currentTime: player.currentTime })} left`}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => moveBy(nativeEvent.actionName === 'increment' ? STEP : -STEP)}
        onKeyDown={({ nativeEvent }) => {
          if (nativeEvent.key === 'ArrowRight') moveBy(STEP);
          if (nativeEvent.key === 'ArrowLeft') moveBy(-STEP);
        }}
        onLayout={({ nativeEvent }) => {
          width.current = nativeEvent.layout.width;
        }}
        style={styles.touchArea}
      >
        <Animated.View style={[track, trackStyle]}>
          <Animated.View style={[fill, { backgroundColor: color }, fillStyle]} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

function Countdown({ fill: countdown }: { fill: SharedValue<number> }) {
  const fillStyle = useAnimatedStyle(() => ({ width: `${countdown.value}%` }));
  return (
    <View aria-live="polite" style={styles.countdown}>
      <View style={styles.labelRow}>
        <View style={styles.controls} />
        <NovariText type="label" size="md" weight="medium" style={styles.label}>
          Auto playing next video...
        </NovariText>
        <View style={styles.rest} />
      </View>
      <View style={[track, { height: TRACK_HEIGHT }]}>
        <Animated.View style={[fill, { backgroundColor: '#FFFFFF' }, fillStyle]} />
      </View>
    </View>
  );
}

const track = plainStyle({
  ...insetStyle,
  width: '100%',
  borderRadius: 4,
  overflow: 'hidden',
  backgroundColor: 'rgba(255, 255, 255, 0.3)',
});
const fill = plainStyle({ height: '100%', borderRadius: 4 });

const styles = StyleSheet.create({
  // thin to look at, easy to hit
  touchArea: { height: 28, justifyContent: 'center' },
  countdown: { gap: 8, paddingBottom: 12 },
  labelRow: { flexDirection: 'row' },
  // in the middle, but never over the video's sound and time
  controls: { flex: 1, minWidth: { xs: 68, iPhone: 112 } },
  rest: { flex: 1 },
  label: {
    flexShrink: 1,
    textAlign: 'center',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    overflow: 'hidden',
    color: 'rgba(255, 255, 255, 0.8)',
    // read on a bright last picture too
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
});
