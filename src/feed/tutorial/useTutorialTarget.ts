import { type ComponentRef, useCallback, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import {
  type ExploreTutorial,
  type TutorialRect,
  useExploreTutorialOptional,
} from '@/explore/tutorial/ExploreTutorialProvider';

type Target = Parameters<ExploreTutorial['setMeasurement']>[0];

/**
 * Tells the tutorial where the view with the returned `ref` and `onLayout` stands, while it runs and `isShown` holds.
 * A card becomes the one in front while it is still moving, so only a place that two frames agree on counts.
 */
export function useTutorialTarget(target: Target, isShown: boolean) {
  const tutorial = useExploreTutorialOptional();
  const setMeasurement = tutorial?.isActive && isShown ? tutorial.setMeasurement : undefined;
  const ref = useRef<ComponentRef<typeof View>>(null);
  const frame = useRef(0);

  const measure = useCallback(
    (before?: TutorialRect) => {
      cancelAnimationFrame(frame.current);
      if (!setMeasurement) return;
      frame.current = requestAnimationFrame(() => {
        ref.current?.measureInWindow((x, y, width, height) => {
          if (x === undefined || y === undefined) return;
          if (before?.x === x && before.y === y) setMeasurement(target, { x, y, width, height });
          else measure({ x, y, width, height });
        });
      });
    },
    [setMeasurement, target],
  );

  useEffect(() => {
    measure();
    return () => cancelAnimationFrame(frame.current);
  }, [measure]);

  const onLayout = useCallback(() => measure(), [measure]);
  return { ref, onLayout };
}
