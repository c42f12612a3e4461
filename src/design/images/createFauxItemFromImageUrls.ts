import type { NormalizedFauxImage } from './NormalizedMediaItem';

/** A gallery page with the first picture of a school's own list, whose addresses are separated by commas. */
export function createFauxItemFromImageUrls(imageUrls: string): NormalizedFauxImage | null {
  const imageUrl = imageUrls.split(',')[0]?.trim();
  if (!imageUrl) return null;
  return { normalized_type: 'faux_image', id: 'faux-0', title: '', sub_title: null, imageUrl, isFauxMedia: true };
}
