import type { ReactNode } from 'react';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { SectionId } from '@/school/profile/SECTION_REGISTRY';
import { hidden } from '../hidden';
import { cardPage } from './cardPage';
import { placeCard, type Stack } from './stackCards';

type Props = {
  section: SectionId;
  position: SharedValue<number>;
  stack: SharedValue<Omit<Stack, 'position'>>;
  /** Further cards are out of sight, and out of the keyboard's way. */
  isNear: boolean;
  /** Keyboard or screen reader have come to the card. */
  onFocus: () => void;
  children: ReactNode;
};

/** One card's place in the carousel: as large as the screen, the card in its middle. */
export function CarouselPage({ section, position, stack, isNear, onFocus, children }: Props) {
  const place = useAnimatedStyle(() => {
    const index = stack.value.sections.indexOf(section);
    // a card that has just come in, and gets its place in a moment
    if (index < 0) return { opacity: 0 };
    const { translateY, scale, opacity, zIndex } = placeCard(index, { ...stack.value, position: position.value });
    return { transform: [{ translateY }, { scale }], opacity, zIndex };
  });
  return (
    <Animated.View pointerEvents="box-none" onFocus={onFocus} style={[cardPage, place, !isNear && hidden]}>
      {children}
    </Animated.View>
  );
}
