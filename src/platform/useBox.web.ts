import { type ComponentRef, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import type { UseBox } from './useBox.types';

/** `onLayout` asks a browser where each view around this one stands, which takes longer than to draw it. */
export const useBox: UseBox = (report) => {
  const ref = useRef<ComponentRef<typeof View>>(null);
  const tell = useEffectEvent(report);
  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement | null;
    if (!element) return;
    const observer = new ResizeObserver(([entry]) => {
      const size = entry?.borderBoxSize[0];
      if (size) tell({ y: element.offsetTop, width: size.inlineSize, height: size.blockSize });
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return { ref };
};
