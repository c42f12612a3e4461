import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { debug } from '@/core/debug/debug';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { useIsOpen } from '../useIsOpen';

const WIDTH = 120;
const GAP = 1;
const COPIES = 3;
/** The row starts without pictures that are still missing by then (ms). */
const PATIENCE = 3000;

type Props = {
  thumbnailUrls: readonly string[];
  height: number;
  /** Points per second. */
  speed?: number;
  /** From 0 to 1; below the middle the row rests. */
  visibility: SharedValue<number>;
};

/** An endless row of pictures that moves slowly to the left. */
export function MediaMarquee({ thumbnailUrls, height, speed = 20, visibility }: Props) {
  const { width: windowWidth } = useWindowDimensions();
  const { isReady, noteLoaded } = useReadiness(thumbnailUrls.length);
  const isVisible = useIsOpen(visibility);
  const fade = useAnimatedStyle(() => ({ opacity: visibility.value }));
  if (thumbnailUrls.length === 0) return null;

  const length = thumbnailUrls.length * (WIDTH + GAP);
  // a wide window needs more than three copies
  const copies = Math.max(COPIES, Math.ceil(windowWidth / length) + 1);
  const row = Array.from({ length: copies }, () => thumbnailUrls).flat();
  return (
    <Animated.View aria-hidden style={[{ width: '100%', height, overflow: 'hidden' }, fade]}>
      <Animated.View
        style={{
          flexDirection: 'row',
          gap: GAP,
          animationName: { from: { transform: [{ translateX: 0 }] }, to: { transform: [{ translateX: -length }] } },
          animationDuration: (1000 * length) / speed,
          animationTimingFunction: 'linear',
          animationIterationCount: 'infinite',
          animationPlayState: isReady && isVisible ? 'running' : 'paused',
        }}
      >
        {row.map((url, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same picture stands in several places
          <View key={place} style={[styles.thumbnail, { height }]}>
            <NovariImageCloudinary
              uri={url}
              contentFit="cover"
              transition={200}
              cachePolicy="memory-disk"
              onLoad={() => noteLoaded(place % thumbnailUrls.length)}
              onError={({ error }) => console.warn('[Marquee] A picture is missing', url.slice(-50), error)}
              style={StyleSheet.absoluteFill}
            />
          </View>
        ))}
      </Animated.View>
    </Animated.View>
  );
}

/** Ready once each picture has loaded somewhere in the row, or when the student has waited long enough. */
function useReadiness(count: number) {
  const [isReady, setIsReady] = useState(false);
  const loaded = useRef(new Set<number>());

  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another row counts afresh
  useEffect(() => {
    loaded.current = new Set();
  }, [count]);

  const noteLoaded = (place: number) => {
    if (loaded.current.has(place)) return;
    loaded.current.add(place);
    debug.service('[Marquee]', `${loaded.current.size} of ${count} pictures`);
    if (loaded.current.size === count) setIsReady(true);
  };
  return { isReady, noteLoaded };
}

const styles = StyleSheet.create(({ colors, radius }) => ({
  thumbnail: { width: WIDTH, overflow: 'hidden', borderRadius: radius.sm, backgroundColor: colors.neutrals[200] },
}));
