import { useState } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { Utils } from '@/core/utils/Utils';

type Answer<Item> = (item: Item) => unknown;
/** To the right when saved, to the left when dismissed. */
type Direction = 1 | -1;

const REPORT_DELAY = 300;
const FLIGHT = { duration: 1200, easing: Easing.out(Easing.cubic) };

/** Lets an answered card fly away, and come back if the answer couldn't be stored. A card of the feed stays in place. */
export function useFlyOut(staysInPlace: boolean) {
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
  const answer = async <Item>(to: Direction, report: Answer<Item>, item: Item) => {
    if (!staysInPlace) flyOut(to);
    await Utils.wait(REPORT_DELAY);
    try {
      await report(item);
    } catch (error) {
      comeBack();
      throw error;
    }
  };

  const flight = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [
      { translateX: direction.value * 500 * shift.value },
      { rotate: `${direction.value * 30 * turn.value}deg` },
    ],
  }));
  return { answer, style: staysInPlace ? undefined : flight, isAway };
}
