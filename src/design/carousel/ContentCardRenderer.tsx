import { memo, useEffect, useRef, useState } from 'react';
import { type HostInstance, Pressable, ScrollView, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { FullscreenCardOverlay } from '@/design/card/FullscreenCardOverlay';
import { useFullscreenAnimation } from '@/design/card/useFullscreenAnimation';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { CarouselItem, CarouselRendererProps } from './CarouselRenderer.types';
import { contentCardPose } from './carouselGeometry';

const TEXT_HEIGHT = 400;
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
  const card = useRef<HostInstance>(null);
  const { animationState, openFullscreen, closeFullscreen } = useFullscreenAnimation<CarouselItem>();
  const { isFullscreen, itemBounds, selectedItem } = animationState;
  const [isOverflowing, setIsOverflowing] = useState(false);
  const [hasScrolled, setHasScrolled] = useState(false);

  const pose = useAnimatedStyle(() => {
    const { translateX, translateY, scale, rotate } = contentCardPose(index, scrollX.value);
    return { transform: [{ translateX }, { translateY }, { scale }, { rotate: `${rotate}deg` }] };
  });

  const text = {
    description: item.description ?? '',
    onHeightChange: (height: number) => setIsOverflowing(height > TEXT_HEIGHT),
    onScroll: () => setHasScrolled(true),
  };

  return (
    <Animated.View style={pose}>
      <Pressable
        ref={card}
        role="button"
        onPress={() => openFullscreen(item, card)}
        style={[styles.card, { width: itemWidth }]}
      >
        <CardContent {...text} hasHint={isOverflowing && !hasScrolled && !isFullscreen} />
      </Pressable>
      {selectedItem && (
        <FullscreenCardOverlay
          isVisible={isFullscreen}
          initialBounds={itemBounds ?? { x: 0, y: 0, width: itemWidth, height: itemWidth / ASPECT_RATIO }}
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
  onHeightChange: (height: number) => void;
  onScroll: () => void;
};

function CardContent({ description, isFullscreen = false, hasHint = false, onHeightChange, onScroll }: ContentProps) {
  const text = (
    <View onLayout={({ nativeEvent }) => onHeightChange(nativeEvent.layout.height)}>
      <NovariText type="body" size="lg" style={styles.text}>
        {description}
      </NovariText>
      <View style={styles.end} />
    </View>
  );
  const contentStyle = [styles.content, isFullscreen && styles.belowHandle];

  return (
    <CloudGradient style={styles.fill}>
      <View style={[styles.frame, isFullscreen ? styles.fill : { height: TEXT_HEIGHT }]}>
        {isFullscreen || description.length > LONGEST_FIXED_TEXT ? (
          <ScrollView
            nestedScrollEnabled
            showsVerticalScrollIndicator={false}
            contentContainerStyle={contentStyle}
            scrollEventThrottle={16}
            onScroll={onScroll}
          >
            {text}
          </ScrollView>
        ) : (
          <View style={contentStyle}>{text}</View>
        )}
      </View>
      {hasHint && <ScrollHint />}
    </CloudGradient>
  );
}

function ScrollHint() {
  const translateY = useSharedValue(-10);
  const bob = useAnimatedStyle(() => ({ transform: [{ translateY: translateY.value }] }));
  useEffect(() => {
    translateY.value = withRepeat(withTiming(0, { duration: 1500 }), -1, true);
  }, [translateY]);

  return (
    <Animated.View style={[styles.hint, bob]}>
      <IconIndex.v2.CaretDown width={24} height={24} color={lightTheme.colors.neutrals[400]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: { aspectRatio: ASPECT_RATIO, borderRadius: 20, overflow: 'hidden' },
  fill: { flex: 1 },
  frame: { borderWidth: 1, borderColor: colors.brand.darkPurple, borderRadius: radius.xl, overflow: 'hidden' },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.md,
    paddingTop: spacing.lg,
  },
  belowHandle: { paddingTop: 60 },
  text: { lineHeight: 30, textAlign: 'center' },
  end: { height: spacing.xl },
  hint: { position: 'absolute', bottom: spacing.xs, alignSelf: 'center', opacity: 0.5, pointerEvents: 'none' },
}));
