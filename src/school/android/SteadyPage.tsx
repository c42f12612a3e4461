import { type ComponentProps, createContext, type ReactNode, use, useState } from 'react';
import { View } from 'react-native';
import Animated, { type AnimatedRef, type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import { READING_LINE } from '@/design/detail/activeSection';
import { useSteadyContent } from '@/design/detail/useSteadyContent';
import { Collapsible } from '@/design/surfaces/Collapsible';

/** Whether the student reads the lower part of the page. */
const IsLowerPartRead = createContext(false);

type PageProps = ComponentProps<typeof Animated.ScrollView> & {
  ref: AnimatedRef<Animated.ScrollView>;
  scrollY: SharedValue<number>;
  /** Where it begins: its place among the page's children, and its distance from the top once that is known. */
  lowerPart: { child: number; y: number | undefined };
};

/** A page whose upper part may change at any time: who reads the lower one doesn't see it move. */
export function SteadyPage({ ref, scrollY, lowerPart, children, ...scrollViewProps }: PageProps) {
  // kept here: the page's content isn't drawn anew for it
  const [isLowerPartRead, setIsLowerPartRead] = useState(false);
  const start = lowerPart.y ?? Number.POSITIVE_INFINITY;
  useAnimatedReaction(
    () => scrollY.value + READING_LINE > start,
    (next, before) => {
      if (next !== before) scheduleOnRN(setIsLowerPartRead, next);
    },
  );
  const steady = useSteadyContent(ref, isLowerPartRead ? lowerPart.child : 0);

  return (
    <Animated.ScrollView ref={ref} {...scrollViewProps} {...steady}>
      <IsLowerPartRead value={isLowerPartRead}>{children as ReactNode}</IsLowerPartRead>
    </Animated.ScrollView>
  );
}

type LatePartProps = {
  isThere: boolean;
  /** It is still asked for, and will most likely come. */
  isAwaited?: boolean;
  /** Of the same size. */
  placeholder?: ReactNode;
  children: ReactNode;
};

/**
 * Something of the upper part that depends on the network. It takes or leaves its room only while nobody looks: the
 * button that a finger is about to press stays where it is.
 */
export function LatePart({ isThere, isAwaited = false, placeholder, children }: LatePartProps) {
  const isUnseen = use(IsLowerPartRead);
  const needsRoom = isThere || isAwaited;
  const [hasRoom, setHasRoom] = useState(needsRoom);
  if (hasRoom !== needsRoom && isUnseen) setHasRoom(needsRoom);

  if (!hasRoom) return null;
  if (isThere) return children;
  return (
    <View aria-hidden style={[styles.placeholder, !isAwaited && styles.hidden]}>
      {placeholder}
    </View>
  );
}

/** Something of the upper part that comes and goes with what the student does: what lies below it glides out of the way. */
export function OpeningPart({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  return (
    <Collapsible isOpen={isOpen} isSeen={!use(IsLowerPartRead)}>
      {children}
    </Collapsible>
  );
}

const styles = StyleSheet.create({ placeholder: { width: '100%', pointerEvents: 'none' }, hidden: { opacity: 0 } });
