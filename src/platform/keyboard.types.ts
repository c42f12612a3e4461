import type { ComponentProps, ReactNode } from 'react';
import type { ScrollView, ScrollViewProps, ViewProps } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

export type KeyboardProviderProps = { children: ReactNode };

/** Height in points; 0 when closed, and in a browser whose keyboard is a real one. */
export type UseKeyboardState = () => { isOpen: boolean; height: number };

/** Both follow the keyboard frame by frame: `height` in points, `progress` from 0 (closed) to 1 (open). */
export type UseKeyboardAnimation = () => {
  height: Readonly<SharedValue<number>>;
  progress: Readonly<SharedValue<number>>;
};

export type KeyboardAwareScrollViewProps = ScrollViewProps & {
  ref?: ComponentProps<typeof ScrollView>['ref'];
  /** Distance that stays between the focused field and the keyboard. */
  bottomOffset?: number;
  /** How much further the content can be scrolled while the keyboard is open. */
  extraKeyboardSpace?: number;
  /** False: the view doesn't move for the keyboard. */
  enabled?: boolean;
};

/** Rides on top of the keyboard. `offset` moves it down, while the keyboard is closed and while it is open. */
export type KeyboardStickyViewProps = ViewProps & { offset?: { closed?: number; opened?: number } };

export type DismissKeyboard = () => void;
