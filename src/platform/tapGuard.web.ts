import { isSecondTap, type Tap } from './isSecondTap';
import type { TapGuard } from './tapGuard.types';

let last: Tap<Element> | undefined;
/** Where the finger came down. A click tells a point on the control that the browser took for it. */
let finger: { x: number; y: number } | undefined;

globalThis.addEventListener?.(
  'pointerdown',
  ({ pointerType, clientX, clientY }) => {
    finger = pointerType === 'touch' ? { x: clientX, y: clientY } : undefined;
  },
  { capture: true },
);

globalThis.addEventListener?.(
  'click',
  (event) => {
    const control = (event.target as Element).closest('[tabindex], a, button, input, textarea');
    const tap = { time: event.timeStamp, x: event.clientX, y: event.clientY, ...finger, control };
    // a mouse's double click is counted by the browser; without that, a script's quick clicks would go nowhere
    const isCounted = event.pointerType === 'touch' || event.detail > 1;
    if (isCounted && isSecondTap(tap, last)) {
      event.preventDefault();
      event.stopImmediatePropagation();
    }
    last = tap;
  },
  { capture: true },
);

/** A browser presses by clicks, which no view can keep from those in it. */
export const tapGuard: TapGuard = {};
