import type { SharedValue } from 'react-native-reanimated';

/** What every section's card is drawn with; each reads what it needs. */
export type SchoolSectionProps = {
  /** Height of the closed card. */
  collapsedHeight: number;
  /** Among the other cards it opens this one, over them it closes it. */
  onExpandPress: () => void;
  /** How far the card is open, from 0 to 1. Only over the other cards: among them a card stays closed. */
  expanded?: SharedValue<number>;
  /** Of the open card. */
  expandedMinHeight?: number;
  /** For the first card among the others: the place in the carousel, counted in cards. */
  carouselProgress?: SharedValue<number>;
  /** For the same card: closes what is open and goes back to it. */
  onPillPress?: () => void;
};
