/*
 * Leaves the holding to the scroll view itself; the ref isn't needed here.
 */
import type { UseSteadyContent } from './useSteadyContent.types';

export const useSteadyContent: UseSteadyContent = (_, child) => ({
  maintainVisibleContentPosition: { minIndexForVisible: child },
});
