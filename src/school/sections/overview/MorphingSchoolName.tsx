/*
 * Replaces a long school name with its short form while the carousel moves from the first card to
 * the second, then tints it on the way to the third. All styles follow from one shared progress
 * value, so no render is needed while the student swipes. Without that value the progress counts
 * as 0, which shows the full name in black.
 */
import { View } from 'react-native';
import Animated, { interpolate, interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { plainStyle } from '@/design/theme/plainStyle';

type Colouring = {
  /** Place in the carousel, counted in cards. */
  carouselProgress?: SharedValue<number>;
  isPartnered: boolean;
  /**
   * Used only when isPartnered is true.
   */
  partnerColor: string;
};

type Props = Colouring & { fullName: string; shortName: string };

/** A name of many words that leaves word by word on the way to the second card and makes room for the short one. */
export function MorphingSchoolName({ fullName, shortName, ...colouring }: Props) {
  const { carouselProgress } = colouring;
  const words = fullName.split(' ');
  const color = useNameColor(colouring);
  // On top of the fading of single words the whole row fades, and at 0.9 it leaves the layout.
  // Until then a wrapped name keeps the height of all its lines; afterwards the container's
  // minHeight of 22 holds room for the short name, which is absolutely placed and adds no height.
  const fullStyle = useAnimatedStyle(() => {
    const place = carouselProgress?.value ?? 0;
    return { opacity: interpolate(place, [0.7, 0.85], [1, 0], 'clamp'), display: place >= 0.9 ? 'none' : 'flex' };
  });
  // It joins the layout at 0.5, before its opacity starts to rise at 0.6, so its appearance can't
  // be seen as a jump.
  const shortStyle = useAnimatedStyle(() => {
    const place = carouselProgress?.value ?? 0;
    return { opacity: interpolate(place, [0.6, 0.85], [0, 1], 'clamp'), display: place >= 0.5 ? 'flex' : 'none' };
  });

  return (
    <View style={{ minHeight: 22 }}>
      <Animated.View style={[row, fullStyle]}>
        {words.map((word, index) => (
          <AnimatedWord
            // biome-ignore lint/suspicious/noArrayIndexKey: a word keeps its place
            key={index}
            word={word}
            index={index}
            totalWords={words.length}
            {...colouring}
          />
        ))}
      </Animated.View>
      <NovariAnimatedText
        type="body"
        weight="bold"
        numberOfLines={1}
        aria-hidden
        style={[name, over, color, shortStyle]}
      >
        {shortName}
      </NovariAnimatedText>
    </View>
  );
}

type WordProps = Colouring & { word: string; index: number; totalWords: number };

function AnimatedWord({ word, index, totalWords, ...colouring }: WordProps) {
  const { carouselProgress } = colouring;
  const color = useNameColor(colouring);
  // Spreads the starts over 0.45 of the way: three words begin at 0.3, 0.45 and 0.6, and the last
  // is gone at 0.75. The quotient stays below 1, so even in a long name each word has faded before
  // 0.9, when the row is taken out.
  const start = 0.3 + (index / totalWords) * 0.45;
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(carouselProgress?.value ?? 0, [start, start + 0.15], [1, 0], 'clamp'),
  }));
  return (
    <NovariAnimatedText type="body" weight="bold" style={[name, color, fade]}>
      {word}
    </NovariAnimatedText>
  );
}

/** In the small header a partner school's name takes its colour. */
export function useNameColor({ carouselProgress, isPartnered, partnerColor }: Colouring) {
  // Black up to the second card and the full partner colour from the third on. Other schools blend
  // black into black, which spares a second style.
  return useAnimatedStyle(() => ({
    color: interpolateColor(carouselProgress?.value ?? 0, [1, 2], ['#000000', isPartnered ? partnerColor : '#000000']),
  }));
}

/**
 * The gap stands in for the spaces that split() removed.
 */
const row = plainStyle({ flexDirection: 'row', flexWrap: 'wrap', columnGap: 5 });
const over = plainStyle({ position: 'absolute', top: 0, right: 0, left: 0 });
const name = plainStyle({ fontSize: 18, lineHeight: 22 });
