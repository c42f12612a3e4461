import { AccessibilityInfo } from 'react-native';
import type { HoldFocus } from './holdFocus.types';

export const holdFocus: HoldFocus = (view) => {
  // the system itself gives the focus back when the view is gone
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  return undefined;
};
