/*
 * Fits react-native-keyboard-controller to the app's own keyboard types, so that screens use the
 * same names on a phone and in a browser. The hooks and views rely on the library's provider, so
 * `KeyboardProvider` has to stand above them.
 */
import type { Ref } from 'react';
import {
  KeyboardController,
  KeyboardAwareScrollView as LibraryAwareScrollView,
  KeyboardProvider as LibraryProvider,
  KeyboardStickyView as LibraryStickyView,
  useKeyboardState as useLibraryState,
  useReanimatedKeyboardAnimation,
} from 'react-native-keyboard-controller';
import { useDerivedValue } from 'react-native-reanimated';
import type {
  DismissKeyboard,
  KeyboardAwareScrollViewProps,
  KeyboardProviderProps,
  KeyboardStickyViewProps,
  UseKeyboardAnimation,
  UseKeyboardState,
} from './keyboard.types';

export function KeyboardProvider({ children }: KeyboardProviderProps) {
  return <LibraryProvider>{children}</LibraryProvider>;
}

export const useKeyboardState: UseKeyboardState = () => {
  // Selecting single fields redraws the component only when one of these two changes.
  const isOpen = useLibraryState((state) => state.isVisible);
  const height = useLibraryState((state) => state.height);
  // Whatever height the library holds while the keyboard isn't visible, callers get 0.
  return { isOpen, height: isOpen ? height : 0 };
};

export const useKeyboardAnimation: UseKeyboardAnimation = () => {
  const { height, progress } = useReanimatedKeyboardAnimation();
  // the library counts upwards from the bottom edge: its height is negative
  return { height: useDerivedValue(() => Math.abs(height.value)), progress };
};

export function KeyboardAwareScrollView({ ref, ...props }: KeyboardAwareScrollViewProps) {
  // The cast only settles the types of the ref; the same ref is handed on.
  return <LibraryAwareScrollView {...props} ref={ref as Ref<never>} />;
}

export function KeyboardStickyView(props: KeyboardStickyViewProps) {
  return <LibraryStickyView {...props} />;
}

/**
 * `void` drops the library's promise, so callers can't wait for the keyboard to be gone.
 */
export const dismissKeyboard: DismissKeyboard = () => void KeyboardController.dismiss();
