import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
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

/** Between two looks at where a part stands (ms). */
const INTERVAL = 100;

/**
 * A part of a card of which the tutorial, while it runs, knows where it stands. A card becomes the one in front while it
 * is still moving, or before it has begun to, so only a place that two looks agree on counts, and the looking goes on.
 */
export function TutorialTarget({ target, isWanted = true, style, children }: Props) {
  const { focused } = usePromptVisit();
  const tutorial = useExploreTutorialOptional();
  const setMeasurement = tutorial?.isActive && isWanted && focused ? tutorial.setMeasurement : undefined;
  const ref = useRef<ComponentRef<typeof View>>(null);

  useEffect(() => {
    if (!setMeasurement) return;
    let last: TutorialRect | undefined;
    const look = () =>
      ref.current?.measureInWindow((x, y, width, height) => {
        if (x === undefined || y === undefined) return;
        if (last?.x === x && last.y === y) setMeasurement(target, { x, y, width, height });
        last = { x, y, width, height };
      });
    const timer = setInterval(look, INTERVAL);
    return () => clearInterval(timer);
  }, [setMeasurement, target]);

  return (
    <View ref={ref} pointerEvents="box-none" style={style}>
      {children}
    </View>
  );
}
