import { breakpoints } from '@/design/theme/breakpoints';

/** Empty space to the right of every card, inside its slot. */
const GAP = 8;

type CarouselGeometry = {
  itemWidth: number;
  /** One card with its gap: the distance from one rest to the next. */
  slotWidth: number;
  /** How far from the screen's left edge a slot rests. */
  sideInset: number;
};

export function carouselGeometry(screenWidth: number): CarouselGeometry {
  const itemWidth = screenWidth * (screenWidth < breakpoints.md ? 0.75 : 0.65);
  return { itemWidth, slotWidth: itemWidth + GAP, sideInset: (screenWidth - itemWidth) / 2 - GAP };
}

type Rest = {
  /** Which card of the list lies in the middle. */
  position: number;
  /** Where the list goes on unseen, exactly one copy of the cards away. */
  jumpTo?: number;
};

/**
 * What a rest at `offset` means for a list that shows its `count` cards three times in a row. It goes by the nearest
 * slot: a screen rounds offsets to its pixels, so a list may rest a little before the slot that it snapped to.
 */
export function carouselRest(offset: number, count: number, slotWidth: number): Rest {
  'worklet';
  const slot = Math.round(offset / slotWidth);
  const position = slot % count;
  if (count > 1 && slot <= 0) return { position, jumpTo: offset + count * slotWidth };
  if (count > 1 && slot >= 2 * count - 1) return { position, jumpTo: offset - count * slotWidth };
  return { position };
}

/**
 * From -1 (the left neighbour and all before it) over 0 (in the middle) to 1 (the right neighbour and all after it).
 * A rest that the screen's pixels put a hair off is the middle too: a card turned by a thousandth of a degree is
 * blurred, and in a browser a swipe over it moves its text instead of the carousel.
 */
function distanceFromMiddle(index: number, scrollX: number): number {
  'worklet';
  const distance = index - scrollX;
  return Math.abs(distance) < 0.005 ? 0 : Math.min(Math.max(distance, -1), 1);
}

/** A text card: its neighbours are smaller, lower and lean outwards. `scrollX` counts slots. */
export function contentCardPose(index: number, scrollX: number) {
  'worklet';
  const distance = distanceFromMiddle(index, scrollX);
  const away = Math.abs(distance);
  return { translateX: -27 * distance, translateY: 30 * away, scale: 1 - 0.2 * away, rotate: -3 * distance };
}

/** A photo within its upright frame: enlarged and turned until it reaches the middle. */
export function parallaxPhotoPose(index: number, scrollX: number) {
  'worklet';
  const distance = distanceFromMiddle(index, scrollX);
  return { scale: 1 + 0.4 * Math.abs(distance), rotate: 10 * distance };
}
