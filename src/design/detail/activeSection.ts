import type { ElementLocation } from './LocationAwareView';

export type SectionPositions<Section extends string = string> = { readonly [section in Section]?: ElementLocation };

/** How far below the top of the screen a student reads. */
export const READING_LINE = 250;

/** The first section that reaches down to where the student reads; -1 below the last one. Before any is measured, 0. */
export function findActiveSection<Section extends string>(
  sections: readonly Section[],
  positions: SectionPositions<Section>,
  scrollY: number,
): number {
  'worklet';
  for (let index = 0; index < sections.length; index++) {
    const place = positions[sections[index] as Section];
    if (place && scrollY + READING_LINE <= place.y + place.height) return index;
  }
  return Object.keys(positions).length > 0 ? -1 : 0;
}
