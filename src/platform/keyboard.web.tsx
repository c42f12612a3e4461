/*
 * Gives a browser the same keyboard hooks and views as a phone. `browserKeyboard` is the one
 * source of the state: `useKeyboardState` subscribes to it, and both the animation and the sticky
 * view take their numbers from that hook.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { ScrollView, View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { browserKeyboard } from './browserKeyboard.web';
import type {
  DismissKeyboard,
  KeyboardAwareScrollViewProps,
  KeyboardProviderProps,
  KeyboardStickyViewProps,
  UseKeyboardAnimation,
  UseKeyboardState,
} from './keyboard.types';

export function KeyboardProvider({ children }: KeyboardProviderProps) {
  return children;
}

/**
 * React compares snapshots by identity, so `get` has to return the same object until something
 * changes. The third argument serves rendering on a server.
 */
export const useKeyboardState: UseKeyboardState = () =>
  useSyncExternalStore(browserKeyboard.subscribe, browserKeyboard.get, browserKeyboard.get);

export const useKeyboardAnimation: UseKeyboardAnimation = () => {
  const keyboard = useKeyboardState();
  // Starting from the present state keeps a component that mounts over an open keyboard from
  // animating up from 0.
  const height = useSharedValue(keyboard.height);
  const progress = useSharedValue(Number(keyboard.isOpen));

  // The browser gives single states, not frames, so the 250 ms in between are filled in here.
  useEffect(() => {
    height.value = withTiming(keyboard.height, { duration: 250 });
    progress.value = withTiming(Number(keyboard.isOpen), { duration: 250 });
  }, [keyboard, height, progress]);

  return { height, progress };
};

/** The browser itself scrolls a focused field into view. */
export function KeyboardAwareScrollView({
  bottomOffset: _bottomOffset,
  extraKeyboardSpace: _extraKeyboardSpace,
  enabled: _enabled,
  ...props
}: KeyboardAwareScrollViewProps) {
  return <ScrollView {...props} />;
}

/** The theme's styles apply to react-native's own views only, so a transition of the browser moves this one. */
export function KeyboardStickyView({ offset, style, ...props }: KeyboardStickyViewProps) {
  const { isOpen, height } = useKeyboardState();
  // Negative moves up: with a height of 300 and `opened` 20 the view goes to -280; closed and
  // without an offset it stays at 0.
  const translateY = isOpen ? (offset?.opened ?? 0) - height : (offset?.closed ?? 0);
  const move = { transform: [{ translateY }], transitionProperty: 'transform', transitionDuration: '250ms' };
  return <View {...props} style={[style, move]} />;
}

export const dismissKeyboard: DismissKeyboard = () => browserKeyboard.dismiss();
