import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import { Platform, type View } from 'react-native';
import { WheelPushes } from '@/design/carousel/WheelPushes';

const keys: Record<string, number> = { ArrowDown: 1, PageDown: 1, ArrowUp: -1, PageUp: -1 };

/**
 * In a browser: a push of the wheel turns one page, where a list that snaps would spring back from it, and the keys for
 * it work before anything was clicked. A card that is too long for its page scrolls first. Returns what to put around the
 * pages.
 */
export function useWheelAndKeys(isEnabled: boolean, turn: (step: number) => void) {
  const area = useRef<ComponentRef<typeof View>>(null);
  const onTurn = useEffectEvent(turn);

  useEffect(() => {
    if (Platform.OS !== 'web' || !isEnabled) return;
    const feed = area.current as unknown as HTMLElement;
    const pushes = new WheelPushes();

    const onWheel = (event: WheelEvent) => {
      const { target, deltaX, deltaY, ctrlKey, timeStamp } = event;
      // to the side it moves pictures, and with the control key it zooms
      if (ctrlKey || Math.abs(deltaX) > Math.abs(deltaY)) return;
      if (findLongCard(target, deltaY)) return pushes.use(timeStamp);
      event.preventDefault();
      const step = pushes.turn(event);
      if (step !== 0) onTurn(step);
    };
    const onKey = (event: KeyboardEvent) => {
      const step = keys[event.key];
      if (!step || event.defaultPrevented || event.altKey || event.ctrlKey || event.metaKey) return;
      // whatever lies over the feed has the keys for itself
      const { left, top, width, height } = feed.getBoundingClientRect();
      const middle = document.elementFromPoint(left + width / 2, top + height / 2);
      if (!feed.contains(middle)) return;
      event.preventDefault();
      const longCard = findLongCard(middle, step);
      if (longCard) longCard.scrollBy({ top: (step * longCard.clientHeight) / 2, behavior: 'smooth' });
      else if (!event.repeat) onTurn(step);
    };
    feed.addEventListener('wheel', onWheel, { passive: false });
    document.addEventListener('keydown', onKey);
    return () => {
      feed.removeEventListener('wheel', onWheel);
      document.removeEventListener('keydown', onKey);
    };
  }, [isEnabled]);

  return area;
}

/** What scrolls inside the card, if it hasn't come to its end in this direction. */
function findLongCard(start: EventTarget | null, direction: number): Element | undefined {
  for (let part = start as Element | null; part && part.role !== 'article'; part = part.parentElement) {
    const rest = direction > 0 ? part.scrollHeight - part.clientHeight - part.scrollTop : part.scrollTop;
    if (rest > 1 && /auto|scroll/.test(getComputedStyle(part).overflowY)) return part;
  }
}
