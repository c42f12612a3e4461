import { useEffect, useState } from 'react';

const MAX_NUDGES = 4;
const FIRST_DELAY = 3000;
const DELAY = 2200;
const TIME_AT_TOP = 600;
const SHIFT = 45;

/** Lets a view jump up a few times, to show that there is more below. Returns the style for an animated view. */
export function useNudgeAnimationState({ withAnimation }: { withAnimation: boolean }) {
  const [nudgesDone, setNudgesDone] = useState(0);
  const [state, setState] = useState<'idle' | 'top'>('idle');

  useEffect(() => {
    setState('idle');
    if (!withAnimation || nudgesDone >= MAX_NUDGES) return;
    const delay = nudgesDone === 0 ? FIRST_DELAY : DELAY;
    const up = setTimeout(() => setState('top'), delay);
    const down = setTimeout(() => setNudgesDone(nudgesDone + 1), delay + TIME_AT_TOP);
    return () => {
      clearTimeout(up);
      clearTimeout(down);
    };
  }, [withAnimation, nudgesDone]);

  return {
    transform: [{ translateY: state === 'top' ? -SHIFT : 0 }],
    transitionProperty: 'transform',
    transitionDuration: 400,
    transitionTimingFunction: 'ease-in-out',
  } as const;
}
