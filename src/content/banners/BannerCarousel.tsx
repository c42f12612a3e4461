import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { PictureDots } from '@/design/carousel/PictureDots';
import { SnappingScrollView } from '@/design/carousel/SnappingScrollView';
import type { BannerCardItem } from '@/design/images/BannerScreenData';
import { lightTheme } from '@/design/theme/lightTheme';
import { BannerCard } from './BannerCard';
import { useBannerHeight } from './useBannerHeight';

type Card = BannerCardItem & {
  /** How long this card stays, in place of the carousel's own time. */
  viewingDurationInMs?: number;
};

type Props = {
  cards: readonly Card[];
  /** The width of one card. */
  width: number;
  /** Moves on by itself. */
  autoScrollCarousel: boolean;
  viewingDurationInMs?: number;
};

const GAP = lightTheme.spacing.xs;

/** Banners side by side, one at a time, with dots over their lower edge. */
export function BannerCarousel({ cards, width, autoScrollCarousel, viewingDurationInMs = 5000 }: Props) {
  const height = useBannerHeight();
  const list = useAnimatedRef<Animated.ScrollView>();
  const scrollX = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollX.value = contentOffset.x;
  });

  // swiping by hand leaves the index alone: the next card is always the one after the last that came by itself
  const [last, setLast] = useState(0);
  const count = cards.length;
  const index = last < count ? last : 0;
  const duration = cards[index]?.viewingDurationInMs ?? viewingDurationInMs;

  useEffect(() => {
    if (!autoScrollCarousel || count === 0) return;
    const timer = setTimeout(() => {
      const next = (index + 1) % count;
      setLast(next);
      list.current?.scrollTo({ x: next * (width + GAP), y: 0, animated: true });
    }, duration);
    return () => clearTimeout(timer);
  }, [autoScrollCarousel, index, count, duration, width, list]);

  return (
    <View style={{ height }}>
      <SnappingScrollView ref={list} interval={width + GAP} onScroll={onScroll}>
        {cards.map((card) => (
          <BannerCard key={card.id} card={card} width={width} carousel />
        ))}
      </SnappingScrollView>
      <PictureDots length={count} scrollX={scrollX} width={width + GAP} />
    </View>
  );
}
