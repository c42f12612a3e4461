export type SectionName = 'prepare' | 'forYou' | 'details';

export const VERIFIED_SCROLL_THRESHOLD = 100;
export const VERIFIED_FULL_TEXT = 'Verified';

/** How many letters of the badge are left. */
export function countBadgeLetters(scrollY: number): number {
  'worklet';
  const progress = Math.min(Math.max(scrollY / VERIFIED_SCROLL_THRESHOLD, 0), 1);
  return Math.floor(VERIFIED_FULL_TEXT.length * (1 - progress));
}
