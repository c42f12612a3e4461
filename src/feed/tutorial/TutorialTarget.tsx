import { type ComponentRef, type ReactNode, useCallback, useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import {
  type ExploreTutorial,
  type TutorialRect,
  useExploreTutorialOptional,
} from '@/explore/tutorial/ExploreTutorialProvider';
import { usePromptVisit } from '../prompts/PromptContext';

type Props = {
  target: Parameters<ExploreTutorial['setMeasurement']>[0];
  /** The tutorial asks for the place. */
  isWanted?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * A part of a card of which the tutorial, while it runs, knows where it stands. A card becomes the one in front while it
 * is still moving, so only a place that two frames agree on counts.
 */
export function TutorialTarget({ target, isWanted = true, style, children }: Props) {
  const { focused } = usePromptVisit();
  const tutorial = useExploreTutorialOptional();
  const setMeasurement = tutorial?.isActive && isWanted && focused ? tutorial.setMeasurement : undefined;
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

  return (
    <View ref={ref} onLayout={() => measure()} style={style}>
      {children}
    </View>
  );
}
