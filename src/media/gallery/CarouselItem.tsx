/*
 * Places one page of the carousel by its index and the shared offset, and hides it from screen
 * readers unless it is the active one.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

type Props = {
  itemIndex: number;
  carouselTranslateX: SharedValue<number>;
  pageWidth: number;
  isActive: boolean;
  children: ReactNode;
};

/** The place of one page beside its neighbours, which a screen reader doesn't know. */
export function CarouselItem({ itemIndex, carouselTranslateX, pageWidth, isActive, children }: Props) {
  // With pages 400 wide and an offset of -800, page 2 lies at 0 and page 3 at 400, just off the
  // right edge.
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: itemIndex * pageWidth + carouselTranslateX.value }],
  }));
  return (
    <Animated.View
      aria-hidden={!isActive}
      importantForAccessibility={isActive ? 'auto' : 'no-hide-descendants'}
      style={[StyleSheet.absoluteFill, place]}
    >
      {children}
    </Animated.View>
  );
}
