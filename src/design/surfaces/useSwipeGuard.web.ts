import { useCallback } from 'react';
import type { UseSwipeGuard } from './useSwipeGuard.types';

/** A browser reports a click wherever the mouse button came up. */
export const useSwipeGuard: UseSwipeGuard = (isSwiped) =>
  useCallback(
    (row) => {
      const element = row as unknown as HTMLElement | null;
      const stop = (event: Event) => {
        if (isSwiped.value) event.stopPropagation();
        isSwiped.value = false;
      };
      element?.addEventListener('click', stop, true);
      return () => element?.removeEventListener('click', stop, true);
    },
    [isSwiped],
  );
