import { useEffect, useState } from 'react';

/**
 * True while something is shown, and for as long as it fades after that (ms). Then it has to leave the tree: in a browser
 * a layer that can't be seen any more still takes presses.
 */
export function useFading(isShown: boolean, duration: number): boolean {
  const [isThere, setIsThere] = useState(isShown);
  if (isShown && !isThere) setIsThere(true);
  useEffect(() => {
    if (isShown || !isThere) return;
    const timer = setTimeout(() => setIsThere(false), duration);
    return () => clearTimeout(timer);
  }, [isShown, isThere, duration]);
  return isShown || isThere;
}
