import { type ReactNode, useState } from 'react';
import { type DimensionValue, View } from 'react-native';
import Animated, {
  BounceInDown,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { Utils } from '@/core/utils/Utils';
import { grow } from '../../plainStyles';

type Answer<Item> = (item: Item) => unknown;
/** To the right when saved, to the left when dismissed. */
type Direction = 1 | -1;

const REPORT_DELAY = 300;
const FLIGHT = { duration: 1200, easing: Easing.out(Easing.cubic) };

type Props = {
  height: DimensionValue;
  /** As a card of the feed does, which moves on by itself. */
  staysInPlace: boolean;
  children: (answer: ReturnType<typeof useFlyOut>['answer']) => ReactNode;
};

/** A card that flies in, away with its answer, and back if the answer couldn't be stored. */
export function FlyingCard({ height, staysInPlace, children }: Props) {
  const { answer, style, isAway } = useFlyOut(staysInPlace);
  return (
    <View style={{ height }}>
      {/* a view of its own: on a phone, flying in would undo what flying out does to the same one */}
      <Animated.View entering={staysInPlace ? undefined : BounceInDown.duration(900)} style={grow}>
        <Animated.View style={[grow, style, { pointerEvents: isAway ? 'none' : 'auto' }]}>
          {children(answer)}
        </Animated.View>
      </Animated.View>
    </View>
  );
}

function useFlyOut(staysInPlace: boolean) {
  const [isAway, setIsAway] = useState(false);
  const direction = useSharedValue<Direction>(1);
  const shift = useSharedValue(0);
  const turn = useSharedValue(0);
  const opacity = useSharedValue(1);

  const flyOut = (to: Direction) => {
    setIsAway(true);
    direction.value = to;
    shift.value = withDelay(300, withTiming(1, FLIGHT));
    turn.value = withDelay(100, withTiming(1, FLIGHT));
    if (to === -1) opacity.value = withTiming(0, { duration: 900 });
  };
  const comeBack = () => {
    setIsAway(false);
    for (const value of [shift, turn]) value.value = withTiming(0);
    opacity.value = withTiming(1);
  };

  /** Reports the answer a moment after the press, when the card is on its way. */
  async function answer<Item>(to: Direction, report: Answer<Item>, item: Item) {
    if (!staysInPlace) flyOut(to);
    await Utils.wait(REPORT_DELAY);
    try {
      await report(item);
    } catch (error) {
      comeBack();
      throw error;
    }
  }

  const flight = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [
      { translateX: direction.value * 500 * shift.value },
      { rotate: `${direction.value * 30 * turn.value}deg` },
    ],
  }));
  return { answer, style: staysInPlace ? undefined : flight, isAway };
}
