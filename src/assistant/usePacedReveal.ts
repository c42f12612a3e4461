import { useEffect, useState } from 'react';

/** How many of `total` things have had their turn: one more after each pause, in milliseconds. */
export function usePacedReveal(total: number, pause: number, firstPause = pause): number {
  const [shown, setShown] = useState(0);
  useEffect(() => {
    if (shown >= total) return;
    const timer = setTimeout(() => setShown(shown + 1), shown === 0 ? firstPause : pause);
    return () => clearTimeout(timer);
  }, [shown, total, pause, firstPause]);
  return shown;
}
