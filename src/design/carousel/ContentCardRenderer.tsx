/*
 * Draws a text as a card in the carousel and, once tapped, again in a large panel over the app.
 * The card's pose follows the list's position, and a tap measures the card so that the panel can
 * grow out of it. `CardContent` draws both copies from the same text and scroll handler. It
 * reports the height of the card's text, from which the card decides whether to show the hint that
 * there is more to read.
 */
import { memo, useEffect, useRef, useState } from 'react';
import { type HostInstance, Pressable, ScrollView, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { FullscreenCardOverlay } from '@/design/card/FullscreenCardOverlay';
import { useFullscreenAnimation } from '@/design/card/useFullscreenAnimation';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { CarouselItem, CarouselRendererProps } from './CarouselRenderer.types';
import { contentCardPose } from './carouselGeometry';

/** Width to height. */
const ASPECT_RATIO = 0.73;
/** Up to this many characters a text stays put, so that a swipe over it always moves the carousel. */
const LONGEST_FIXED_TEXT = 300;

/** A text card that opens over the whole screen when it is tapped. */
export const ContentCardRenderer = memo(function ContentCardRenderer({
  item,
  index,
  scrollX,
  itemWidth,
}: CarouselRendererProps) {
  // A width of 292 gives a height of 400.
  const height = itemWidth / ASPECT_RATIO;
  const card = useRef<HostInstance>(null);
  const { animationState, openFullscreen, closeFullscreen } = useFullscreenAnimation<CarouselItem>();
  // `selectedItem` stays set while the panel shrinks back, and `isFullscreen` is already false by
  // then. That is why the first decides whether the overlay is mounted and the second whether it
  // is open.
  const { isFullscreen, itemBounds, selectedItem } = animationState;
  const [isOverflowing, setIsOverflowing] = useState(false);
  // Never set back: after the first scroll, in the card or in the panel, the hint stays away for
  // as long as this card is mounted.
  const [hasScrolled, setHasScrolled] = useState(false);

  // `scrollX` is read inside the animated style, so the card moves with the list without rendering
  // again.
  const pose = useAnimatedStyle(() => {
    const { translateX, translateY, scale, rotate } = contentCardPose(index, scrollX.value);
    return { transform: [{ translateX }, { translateY }, { scale }, { rotate: `${rotate}deg` }] };
  });

  // Shared by both copies, so a missing description is an empty text in either.
  const text = { description: item.description ?? '', onScroll: () => setHasScrolled(true) };

  return (
    <Animated.View style={[place, { width: itemWidth, height }, pose]}>
      <Pressable ref={card} role="button" onPress={() => openFullscreen(item, card)} style={styles.card}>
        <CardContent
          {...text}
          hasHint={isOverflowing && !hasScrolled && !isFullscreen}
          onTextHeight={(textHeight) => setIsOverflowing(textHeight > height)}
        />
      </Pressable>
      {selectedItem && (
        <FullscreenCardOverlay
          isVisible={isFullscreen}
          initialBounds={itemBounds ?? { x: 0, y: 0, width: itemWidth, height }}
          onClose={closeFullscreen}
        >
          <CardContent {...text} isFullscreen />
        </FullscreenCardOverlay>
      )}
    </Animated.View>
  );
});

type ContentProps = {
  description: string;
  isFullscreen?: boolean;
  /** Tells that there is more text below. */
  hasHint?: boolean;
  /**
   * Left out for the panel, so that only the card's own text is measured against the card's
   * height.
   */
  onTextHeight?: (height: number) => void;
  onScroll: () => void;
};

/**
 * The panel's copy always scrolls, and the card's only beyond 300 characters: 300 stay fixed, 301
 * scroll. In the panel the text starts 60 lower, which is the height of the strip that holds the
 * drag handle.
 */
function CardContent({ description, isFullscreen = false, hasHint = false, onTextHeight, onScroll }: ContentProps) {
  // Measured inside the scroll view, where the text takes its full height even if the card shows
  // only part of it. The paddings and the empty end count towards it.
  const text = (
    <View
      style={isFullscreen ? styles.belowHandle : styles.text}
      onLayout={({ nativeEvent }) => onTextHeight?.(nativeEvent.layout.height)}
    >
      <NovariText type="body" size="lg" style={styles.description}>
        {description}
      </NovariText>
      <View style={styles.end} />
    </View>
  );

  return (
    <CloudGradient style={styles.fill}>
      <View style={styles.frame}>
        {isFullscreen || description.length > LONGEST_FIXED_TEXT ? (
          <ScrollView
            nestedScrollEnabled
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.content}
            scrollEventThrottle={16}
            onScroll={onScroll}
          >
            {text}
          </ScrollView>
        ) : (
          <View style={styles.content}>{text}</View>
        )}
        {hasHint && <ScrollHint />}
      </View>
    </CloudGradient>
  );
}

/**
 * Both ends are the same colour, first fully transparent and then opaque, so the fade doesn't pass
 * through another tint. With `FADED_AT` it is opaque from the middle of the hint downwards.
 */
const FADE = ['#FBF2F600', '#FBF2F6'];
/** Above the arrow, which would be lost among the letters. */
const FADED_AT = [0, 0.5];

/** The text fades out towards the card's end, where an arrow bobs. */
function ScrollHint() {
  const translateY = useSharedValue(-10);
  const bob = useAnimatedStyle(() => ({ transform: [{ translateY: translateY.value }] }));
  // The arrow drops from 10 above its place in 1.5 seconds and rises again in the same time. The
  // -1 repeats this without end, and `true` makes it go back instead of jumping to the start.
  useEffect(() => {
    translateY.value = withRepeat(withTiming(0, { duration: 1500 }), -1, true);
  }, [translateY]);

  return (
    <GradientView colors={FADE} locations={FADED_AT} {...DOWN} style={styles.hint}>
      <Animated.View style={[arrow, bob]}>
        <IconIndex.v2.CaretDown width={24} height={24} color={lightTheme.colors.neutrals[400]} />
      </Animated.View>
    </GradientView>
  );
}

const arrow = { opacity: 0.5 } as const;
/** On a small screen a card is only as high as the room that it has. */
const place = { maxHeight: '100%' } as const;

/**
 * `content` may grow but has no fixed height, so a short text sits in the middle and a long one
 * can run past the frame. The hint lies over the text and takes no touches, so taps and swipes
 * there still reach the card.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: { flex: 1, borderRadius: 20, overflow: 'hidden' },
  fill: { flex: 1 },
  frame: { flex: 1, borderWidth: 1, borderColor: colors.brand.darkPurple, borderRadius: radius.xl, overflow: 'hidden' },
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: spacing.md },
  text: { paddingTop: spacing.lg },
  belowHandle: { paddingTop: 60 },
  description: { lineHeight: 30, textAlign: 'center' },
  end: { height: spacing.xl },
  hint: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    paddingTop: spacing.xl,
    paddingBottom: spacing.xs,
    pointerEvents: 'none',
  },
}));
