import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Whether a card that opens from 0 to 1 is past the middle. Without the value it stays closed. */
export function useIsOpen(expanded: SharedValue<number> | undefined): boolean {
  const [isOpen, setIsOpen] = useState(false);
  useAnimatedReaction(
    () => (expanded?.value ?? 0) > 0.5,
    (isNowOpen, wasOpen) => {
      if (isNowOpen !== (wasOpen ?? false)) scheduleOnRN(setIsOpen, isNowOpen);
    },
  );
  return isOpen;
}
