import { type ReactNode, startTransition, useContext, useEffect, useState } from 'react';
import { PromptContext, useIsInFront } from './PromptContext';

/** The parts of cards that are still to be drawn, the first one first, each with the id of its card. */
const waiting = new Map<() => void, string | undefined>();
let isServing = false;
/** The card that comes into sight: it has no time to wait. */
let urgent: string | undefined;

const isUrgent = (card: string | undefined) => card !== undefined && card === urgent;

/** A part is drawn in one frame and laid out in the next. */
const whenFree = (call: () => void) => requestAnimationFrame(() => requestAnimationFrame(call));

function serve(): void {
  const [next] = waiting.keys();
  isServing = next !== undefined;
  if (!next) return;
  waiting.delete(next);
  startTransition(next);
  whenFree(serve);
}

/** The student is about to see this card: what it still lacks is drawn at once. */
export function drawNow(user_prompt_uuid: string | undefined): void {
  if (user_prompt_uuid === urgent) return;
  urgent = user_prompt_uuid;
  for (const [draw, card] of waiting) {
    if (card !== urgent) continue;
    waiting.delete(draw);
    draw();
  }
}

/**
 * Cards are drawn ahead, while the student turns the pages: all of one at once, the swipe would stutter. What stands in
 * here comes when nothing else does; in front it is there at once.
 */
export function InTurn({ children }: { children: ReactNode }) {
  const isInFront = useIsInFront();
  const card = useContext(PromptContext)?.prompt.user_prompt_uuid;
  const [isDrawn, setDrawn] = useState(() => isInFront || isUrgent(card));
  if (isInFront && !isDrawn) setDrawn(true);

  useEffect(() => {
    if (isDrawn) return;
    const draw = () => setDrawn(true);
    if (isUrgent(card)) return draw();
    waiting.set(draw, card);
    if (!isServing) {
      isServing = true;
      whenFree(serve);
    }
    return () => void waiting.delete(draw);
  }, [isDrawn, card]);

  return isDrawn && children;
}
