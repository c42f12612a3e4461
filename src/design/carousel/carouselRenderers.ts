/*
 * Turns the string key of a card style into the component that draws such cards, and gives
 * undefined for a string that is no such key.
 */
import type { CarouselRenderer } from './CarouselRenderer.types';
import { ContentCardRenderer } from './ContentCardRenderer';
import { ParallaxPhotoRenderer } from './ParallaxPhotoRenderer';

export const CAROUSEL_RENDERERS = {
  PARALLAX_PHOTO: 'PARALLAX_PHOTO',
  CONTENT_CARD: 'CONTENT_CARD',
} as const;

export type CarouselRendererKey = (typeof CAROUSEL_RENDERERS)[keyof typeof CAROUSEL_RENDERERS];

const carouselRenderers: Record<CarouselRendererKey, CarouselRenderer> = {
  PARALLAX_PHOTO: ParallaxPhotoRenderer,
  CONTENT_CARD: ContentCardRenderer,
};

export function getRendererComponent(key: string): CarouselRenderer | undefined {
  // Only own keys count: plain indexing with 'toString' would return a function inherited from
  // Object.prototype.
  return Object.hasOwn(carouselRenderers, key) ? carouselRenderers[key as CarouselRendererKey] : undefined;
}
