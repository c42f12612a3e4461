import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

type Props = { itemIndex: number; carouselTranslateX: SharedValue<number>; pageWidth: number; children: ReactNode };

/** The place of one page beside its neighbours. */
export function CarouselItem({ itemIndex, carouselTranslateX, pageWidth, children }: Props) {
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: itemIndex * pageWidth + carouselTranslateX.value }],
  }));
  return <Animated.View style={[StyleSheet.absoluteFill, place]}>{children}</Animated.View>;
}
