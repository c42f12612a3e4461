import { type ComponentProps, createContext, type ReactNode, use, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, {
  type AnimatedRef,
  type SharedValue,
  useAnimatedReaction,
  useSharedValue,
} from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import { READING_LINE } from '@/design/detail/activeSection';
import { useSteadyContent } from '@/design/detail/useSteadyContent';
import { Collapsible } from '@/design/surfaces/Collapsible';

/** Whether the student reads the lower part of the page. */
const IsLowerPartRead = createContext(false);

type PageProps = Omit<ComponentProps<typeof Animated.ScrollView>, 'children'> & {
  ref: AnimatedRef<Animated.ScrollView>;
  scrollY: SharedValue<number>;
  upperPart: ReactNode;
  lowerPart: ReactNode;
};

/** A page whose upper part may change at any time: who reads the lower one doesn't see it move. */
export function SteadyPage({ ref, scrollY, upperPart, lowerPart, ...scrollViewProps }: PageProps) {
  // kept here: the page's content isn't drawn anew for it
  const [isLowerPartRead, setIsLowerPartRead] = useState(false);
  const upperHeight = useSharedValue(Number.POSITIVE_INFINITY);
  useAnimatedReaction(
    () => scrollY.value + READING_LINE > upperHeight.value,
    (next, before) => {
      if (next !== before) scheduleOnRN(setIsLowerPartRead, next);
    },
  );
  const steady = useSteadyContent(ref, isLowerPartRead ? 1 : 0);

  return (
    <Animated.ScrollView ref={ref} {...scrollViewProps} {...steady}>
      <View
        style={styles.part}
        onLayout={({ nativeEvent }) => {
          upperHeight.value = nativeEvent.layout.height;
        }}
      >
        <IsLowerPartRead value={isLowerPartRead}>{upperPart}</IsLowerPartRead>
      </View>
      {lowerPart}
    </Animated.ScrollView>
  );
}

type LatePartProps = {
  isThere: boolean;
  /** It is still asked for, and will most likely come. */
  isAwaited?: boolean;
  /** Of the same size. */
  placeholder?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Something of the upper part that depends on the network. */
export function LatePart({ isThere, isAwaited = false, placeholder, style, children }: LatePartProps) {
  return (
    <OpeningPart isOpen={isThere || isAwaited}>
      <View aria-hidden={!isThere} style={[style, !isThere && styles.placeholder]}>
        {isThere ? children : isAwaited && placeholder}
      </View>
    </OpeningPart>
  );
}

/** Something of the upper part that comes and goes: what lies below it glides out of the way. */
export function OpeningPart({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  return (
    <Collapsible isOpen={isOpen} isSeen={!use(IsLowerPartRead)}>
      {children}
    </Collapsible>
  );
}

const styles = StyleSheet.create({ part: { width: '100%' }, placeholder: { pointerEvents: 'none' } });
