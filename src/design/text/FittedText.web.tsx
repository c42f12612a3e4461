import { type ComponentRef, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { Text } from 'react-native';
import type { FittedTextProps } from './FittedText.types';
import { getSmallestScale } from './getSmallestScale';

/** A browser doesn't shrink texts by itself. */
export function FittedText({ ref, adjustsFontSizeToFit: _, minimumFontScale, ...props }: FittedTextProps) {
  const text = useRef<ComponentRef<typeof Text>>(null);
  useImperativeHandle(ref, () => text.current as ComponentRef<typeof Text>, []);

  const isObserved = useRef(false);
  useLayoutEffect(() => {
    if (isObserved.current) shrinkToFit(text.current, minimumFontScale);
  });
  // its first call comes once the whole page is laid out, and before it is shown
  useLayoutEffect(() => {
    const container = toElement(text.current)?.parentElement;
    if (!container) return;
    let width: number | undefined;
    const observer = new ResizeObserver(() => {
      isObserved.current = true;
      // its height follows the letters: that must not start it all over
      const newWidth = toElement(text.current)?.clientHeight ? container.clientWidth : undefined;
      if (newWidth === width) return;
      width = newWidth;
      shrinkToFit(text.current, minimumFontScale);
    });
    observer.observe(container);
    return () => observer.disconnect();
  }, [minimumFontScale]);

  return <Text ref={text} {...props} />;
}

const STEP = 0.05;

function shrinkToFit(text: unknown, minimumFontScale: number | undefined): void {
  const element = toElement(text);
  // without a height, as when another page covers its own, every letter would be too high
  if (!element?.clientHeight) return;
  element.style.removeProperty('zoom');
  const minimum = getSmallestScale(Number.parseFloat(getComputedStyle(element).fontSize), minimumFontScale);
  for (let scale = 1 - STEP; scale >= minimum && isCut(element); scale -= STEP) {
    element.style.setProperty('zoom', String(scale));
  }
}

const toElement = (text: unknown) => text as HTMLElement | null;
const isCut = (element: HTMLElement) => element.scrollHeight > element.clientHeight + 2 || isTooWide(element);

/** To the fraction of a pixel: a browser already ends a line with dots when the last letter lacks a tenth of one. */
function isTooWide(element: HTMLElement): boolean {
  const letters = document.createRange();
  letters.selectNodeContents(element);
  return letters.getBoundingClientRect().width > element.getBoundingClientRect().width + 0.02;
}
