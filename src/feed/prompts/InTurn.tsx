import { type ReactNode, startTransition, useEffect, useState } from 'react';
import { useIsInFront } from './PromptContext';

/** The parts of cards that are still to be drawn, the first one first. */
const waiting = new Set<() => void>();
let isServing = false;

/** One part is drawn in one frame and laid out in the next. */
const afterTwoFrames = (call: () => void) => requestAnimationFrame(() => requestAnimationFrame(call));

function serve(): void {
  const [next] = waiting;
  isServing = next !== undefined;
  if (!next) return;
  waiting.delete(next);
  next();
  afterTwoFrames(serve);
}

/**
 * Cards are drawn ahead, while the student turns the pages: all of one at once, the swipe would stutter. What stands in
 * here comes when nothing else does; in front it is there at once.
 */
export function InTurn({ children }: { children: ReactNode }) {
  const isInFront = useIsInFront();
  const [isDrawn, setDrawn] = useState(isInFront);
  if (isInFront && !isDrawn) setDrawn(true);

  useEffect(() => {
    if (isDrawn) return;
    const draw = () => startTransition(() => setDrawn(true));
    waiting.add(draw);
    if (!isServing) {
      isServing = true;
      afterTwoFrames(serve);
    }
    return () => void waiting.delete(draw);
  }, [isDrawn]);

  return isDrawn && children;
}
