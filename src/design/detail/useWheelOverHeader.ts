import { type RefObject, useEffect } from 'react';
import { Platform } from 'react-native';

/** Header and tabs lie over the page, not in it: in a browser, the wheel of a mouse that rests on them moves it too. */
export function useWheelOverHeader(scrollView: RefObject<unknown>): void {
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const page = scrollView.current as HTMLElement;
    const screen = page.parentElement;
    const scroll = ({ target, deltaY, ctrlKey }: WheelEvent) => {
      if (!ctrlKey && !page.contains(target as Node)) page.scrollBy(0, deltaY);
    };
    screen?.addEventListener('wheel', scroll, { passive: true });
    return () => screen?.removeEventListener('wheel', scroll);
  }, [scrollView]);
}
