import { useEffect, useRef } from 'react';
import type { UseSteadyContent } from './useSteadyContent.types';

/** Does what the phone's scroll view does. A browser's own way of it picks another place to hold on to. */
export const useSteadyContent: UseSteadyContent = (scrollView, child) => {
  const latestChild = useRef(child);
  useEffect(() => {
    latestChild.current = child;
  });

  useEffect(() => {
    const page = scrollView.current as unknown as HTMLElement | null;
    const content = page?.firstElementChild;
    if (!page || !content) return;
    page.style.setProperty('overflow-anchor', 'none');

    let places: Place[] = [];
    // tells of a new size before it is drawn
    const observer = new ResizeObserver(() => {
      if (page.clientHeight === 0) return; // another page covers this one
      const held = places.findIndex(({ end }, index) => index >= latestChild.current && end > page.scrollTop);
      const before = places[held];
      places = Array.from(content.children, (part) => placeOf(part as HTMLElement));
      const now = places[held];
      if (before && now) page.scrollTop += now.start - before.start;
    });
    observer.observe(content);
    return () => observer.disconnect();
  }, [scrollView]);

  return {};
};

type Place = { start: number; end: number };
const placeOf = ({ offsetTop, offsetHeight }: HTMLElement): Place => ({
  start: offsetTop,
  end: offsetTop + offsetHeight,
});
