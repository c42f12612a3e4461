import type { ComponentType } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** What a carousel shows. A photo has its `url`, a text card its `description`. */
export type CarouselItem = { id: string | number; url?: string | null; description?: string | null };

export type CarouselRendererProps = {
  item: CarouselItem;
  /** The card's slot in the shown list, which holds every item three times. */
  index: number;
  /** Where the list stands, counted in slots. */
  scrollX: SharedValue<number>;
  itemWidth: number;
};

export type CarouselRenderer = ComponentType<CarouselRendererProps>;
