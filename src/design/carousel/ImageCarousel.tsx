/*
 * Shows pictures in a snapping list and, if asked to, moves on by a timer. The timer sets the
 * index, an effect turns the index into a scroll, and the scroll events feed the shared offset
 * from which the dots are drawn. A swipe by hand enters only at that last step, so it moves the
 * dots but neither the index nor the timer.
 */
import { useEffect, useRef, useState } from 'react';
import { type ImageStyle, type StyleProp, View } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { imageCache } from '@/design/images/imageCache';
import { NovariImage, type NovariImageProps } from '@/design/images/NovariImage';
import { PictureDots } from './PictureDots';
import { SnappingScrollView } from './SnappingScrollView';

type ImageOptions = Partial<Omit<NovariImageProps, 'source' | 'style'>>;

/**
 * What a picture sets here wins over the same option of the carousel, because it is spread later.
 */
type ImageCarouselSource = ImageOptions & {
  url: string;
  /** How long this picture stays, in place of the carousel's own time. */
  viewingDurationInMs?: number;
  style?: StyleProp<ImageStyle>;
};

type Props = ImageOptions & {
  sources: readonly ImageCarouselSource[];
  /** Moves on by itself. */
  autoScrollCarousel: boolean;
  /**
   * In pixels, and the measure for slots, scroll targets and dots alike, though the container
   * itself fills its parent.
   */
  width: number;
  height: number;
  viewingDurationInMs?: number;
};

/** Pictures side by side, one at a time, with dots over their lower edge. */
export function ImageCarousel({
  sources,
  autoScrollCarousel,
  width,
  height,
  viewingDurationInMs = 5000,
  ...options
}: Props) {
  const list = useAnimatedRef<Animated.ScrollView>();
  const scrollX = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollX.value = contentOffset.x;
  });

  // Swiping by hand leaves the index alone: the next picture is always the one after the last that came by itself.
  const [last, setLast] = useState(0);
  const count = sources.length;
  // If the list has become shorter than the remembered index, it starts again at the first
  // picture.
  const index = last < count ? last : 0;
  // The last picture leads back to 0. With no pictures this is NaN, which finds no url, so the
  // effect below sets no timer.
  const nextIndex = (index + 1) % count;
  const nextUrl = sources[nextIndex]?.url;
  const duration = sources[index]?.viewingDurationInMs ?? viewingDurationInMs;

  useEffect(() => {
    if (!autoScrollCarousel || nextUrl === undefined) return;
    // Not awaited: the timer runs its full time even if the download is slow or fails.
    void prefetch(nextUrl);
    const timer = setTimeout(() => setLast(nextIndex), duration);
    return () => clearTimeout(timer);
  }, [autoScrollCarousel, nextIndex, nextUrl, duration]);

  // The offset last asked for, not where a swipe has led. It starts at 0 like the list, so the
  // first run scrolls nowhere; index 2 at a width of 358 asks for 716.
  const place = useRef(0);
  useEffect(() => {
    const x = index * width;
    if (place.current === x) return;
    place.current = x;
    list.current?.scrollTo({ x, y: 0, animated: true });
  }, [index, width, list]);

  // Only after all hooks, whose number must stay the same when the list becomes empty or fills.
  if (count === 0) return null;
  return (
    <View style={[styles.container, { height }]}>
      <SnappingScrollView ref={list} interval={width} onScroll={onScroll} style={styles.list}>
        {sources.map(({ url, viewingDurationInMs: _, style, ...ownOptions }, position) => (
          <NovariImage
            // biome-ignore lint/suspicious/noArrayIndexKey: a school may show one picture twice
            key={`${url}-${position}`}
            contentFit="cover"
            {...options}
            {...ownOptions}
            source={url}
            style={[styles.picture, style]}
          />
        ))}
      </SnappingScrollView>
      <PictureDots length={count} scrollX={scrollX} width={width} />
    </View>
  );
}

async function prefetch(url: string): Promise<void> {
  const [isLoaded] = await imageCache.prefetch([url]);
  if (isLoaded) return;
  const reason = 'the picture could not be downloaded';
  console.info('non-fatal error during ImageCarousel Image prefetch with the following: ', { reason });
}

const styles = StyleSheet.create({
  container: { width: '100%', maxHeight: '100%' },
  list: { flex: 1 },
  picture: { width: '100%', height: '100%' },
});
