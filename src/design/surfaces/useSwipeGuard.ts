import type { UseSwipeGuard } from './useSwipeGuard.types';

/** A phone's gesture takes the touch away from the buttons by itself. */
export const useSwipeGuard: UseSwipeGuard = () => null;
