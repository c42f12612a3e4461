import { AccessibilityInfo } from 'react-native';
import type { HoldFocus, MoveFocus } from './holdFocus.types';

export const moveFocus: MoveFocus = (view) => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};

export const holdFocus: HoldFocus = (view) => {
  moveFocus(view);
  // the system itself gives the focus back when the view is gone
  return undefined;
};
