import type { ElementLocation } from '@/design/detail/LocationAwareView';

/** What the school's page and its header do as the page scrolls. All run on the display thread. */

export type SectionName = 'prepare' | 'forYou' | 'details';
export type SectionPositions = Partial<Record<SectionName, ElementLocation>>;

/** How far below the top of the screen a student reads. */
const READING_LINE = 250;

/** The first section that reaches down to where the student reads; -1 below the last one. */
export function findActiveSection(
  sections: readonly SectionName[],
  positions: SectionPositions,
  scrollY: number,
): number {
  'worklet';
  for (let index = 0; index < sections.length; index++) {
    const place = positions[sections[index] as SectionName];
    if (place && scrollY + READING_LINE <= place.y + place.height) return index;
  }
  return -1;
}

export const VERIFIED_SCROLL_THRESHOLD = 100;
export const VERIFIED_FULL_TEXT = 'Verified';

/** How many letters of the badge are left. */
export function countBadgeLetters(scrollY: number): number {
  'worklet';
  const progress = Math.min(Math.max(scrollY / VERIFIED_SCROLL_THRESHOLD, 0), 1);
  return Math.floor(VERIFIED_FULL_TEXT.length * (1 - progress));
}
