/*
 * Shows a picture and, under it, a scrolling column with one bubble for each text. The parent owns
 * the pace: it passes a growing `texts` array, and each new length fades in a bubble and then
 * scrolls to it. The reader's own scrolling is locked until `isDone`. White gradients soften the
 * edges of the column, the upper one on request and once the content has moved.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { GradientView } from '@/design/surfaces/GradientView';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const { white, boldPurple } = lightTheme.colors.brand;
const AVATAR_SIZE = 80;
const TAIL_WIDTH = 14;
/**
 * In milliseconds. Serves both the fade of a bubble and the wait before the scroll, so that the
 * scroll starts as the fade ends.
 */
const FADE_TIME = 250;

type Props = {
  /** What he has said so far. */
  texts: string[];
  /** Bold lines over the first text. */
  headings?: (string | undefined)[];
  /** The bubbles can be scrolled once he is done. */
  isDone: boolean;
  /**
   * Lets a gradient cover the top edge, though not while the list stands at its very start, where
   * it would veil the first bubble.
   */
  fadesAtTop?: boolean;
};

/** Tiko's picture, with his speech bubbles coming in under it. */
export function TikoMonologue({ texts, headings = [], isDone, fadesAtTop = false }: Props) {
  const list = useRef<ScrollViewInstance>(null);
  // A flag and not the offset: scroll events come often, but setting the same boolean again
  // changes nothing, so the gradient is switched just when the offset leaves or reaches 0.
  const [isScrolled, setIsScrolled] = useState(false);
  const { length } = texts;
  // Depends on the number of texts, not on the array, because a parent that slices makes a new
  // array with each render and would restart the timer.
  useEffect(() => {
    if (length === 0) return;
    // Works while `scrollEnabled` is false, as that blocks touches and not calls from code.
    const timer = setTimeout(() => list.current?.scrollToEnd({ animated: true }), FADE_TIME);
    // A text that comes within the 250 ms replaces the waiting scroll, and unmounting drops it.
    return () => clearTimeout(timer);
  }, [length]);

  // Headings belong to the first bubble, so they show once there is a text. Undefined and empty
  // ones are filtered out, and the rest serve as their own keys, so two equal headings would
  // clash.
  return (
    <>
      <NovariImage source={ImageIndex.BrandAvatarDog} style={avatar} />
      <View style={styles.area}>
        <ScrollView
          ref={list}
          scrollEnabled={isDone}
          bounces={false}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
          contentContainerStyle={styles.bubbles}
          aria-live="polite"
        >
          {texts.map((text, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a bubble keeps its place
            <Animated.View key={index} entering={FadeIn.duration(FADE_TIME)} style={styles.bubble}>
              {index === 0 && <Tail />}
              {index === 0 &&
                headings.filter(Boolean).map((heading) => (
                  <NovariText key={heading} type="body" size="lg" weight="bold" color={white}>
                    {heading}
                  </NovariText>
                ))}
              <NovariText type="body" size="md" weight="regular" color={white}>
                {text}
              </NovariText>
            </Animated.View>
          ))}
        </ScrollView>
        {fadesAtTop && isScrolled && (
          <GradientView colors={[...FADE].reverse()} {...DOWN} style={[styles.fade, { top: 0 }]} />
        )}
        <GradientView colors={FADE} {...DOWN} style={[styles.fade, { bottom: 0 }]} />
      </View>
    </>
  );
}

/** Points from the first bubble at the middle of the picture. */
function Tail() {
  // Stands at a left of (80 - 14) / 2 = 33, which puts its tip at 33 + 7 = 40, the middle of the
  // picture. At 8 high and a top of -6 it overlaps the bubble by 2, so no gap shows between them.
  return (
    <View style={styles.tail}>
      <Svg width={TAIL_WIDTH} height={8} viewBox="0 0 14 8">
        <Path d="M0 8 L7 0 L14 8 Z" fill={boldPurple} />
      </Svg>
    </View>
  );
}

const avatar = { width: AVATAR_SIZE, height: AVATAR_SIZE, borderRadius: AVATAR_SIZE / 2 };
/**
 * From faint to dense, as the lower edge needs it going down. The upper edge takes a reversed
 * copy; reversing this array itself would turn both.
 */
const FADE = ['rgba(255, 255, 255, 0.1)', 'rgba(255, 255, 255, 0.8)'];
const DOWN = { start: { x: 0, y: 0 }, end: { x: 0, y: 1 } };

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  area: { flex: 1, marginVertical: spacing.xxs },
  bubbles: { gap: spacing.sm, paddingVertical: spacing.sm },
  bubble: {
    padding: spacing.xs,
    paddingLeft: spacing.md,
    borderRadius: radius.lg,
    backgroundColor: colors.brand.boldPurple,
  },
  tail: { position: 'absolute', top: -6, left: (AVATAR_SIZE - TAIL_WIDTH) / 2 },
  // as wide as the screen, past its side insets
  fade: { position: 'absolute', left: -spacing.sm, right: -spacing.sm, height: 30, pointerEvents: 'none' },
}));
