import type { SectionId } from '@/school/profile/SECTION_REGISTRY';
import { STICKY_HEADER_HEIGHT } from '../cardConstants';

const CARD_HEIGHT = 250;
const GAP = 10;
const HEADER_TOP_OFFSET = 7;
const STICKY_SCALE = 0.92;

export type Stack = {
  /** The cards from top to bottom. */
  sections: readonly SectionId[];
  /** Of the closed cards, in the same order. */
  heights: readonly number[];
  /** Place of the carousel, counted in cards: fractional on the way from one to the next. */
  position: number;
  screenHeight: number;
  topInset: number;
};

/** How a card stands around the one in view. Beyond the second card, the first one is the page's header. */
export function placeCard(index: number, { heights, position, screenHeight, topInset }: Omit<Stack, 'sections'>) {
  'worklet';
  const offset = index - position;
  const distance = Math.abs(offset);
  const height = heights[index] ?? CARD_HEIGHT;
  const spacing = ((heights[Math.round(position)] ?? CARD_HEIGHT) + height) / 2 + GAP;

  if (index > 0 || offset >= -1) {
    return {
      translateY: offset * spacing,
      scale: 1 - 0.08 * distance,
      opacity: index > 0 ? Math.max(1 - 0.3 * distance, 0) : 1,
      zIndex: 0,
    };
  }
  const shrinking = Math.min(distance - 1, 1);
  const shrunkHeight = height - (height - STICKY_HEADER_HEIGHT) * shrinking;
  const centre = topInset + HEADER_TOP_OFFSET + (shrunkHeight * STICKY_SCALE - 15) / 2;
  // the jump to the top takes the first twentieth of the way to the third card
  const blend = Math.min(20 * shrinking, 1);
  return {
    translateY: -spacing * (1 - blend) + (centre - screenHeight / 2) * blend,
    scale: STICKY_SCALE,
    opacity: 1,
    zIndex: 2,
  };
}
