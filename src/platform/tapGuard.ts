import type { HostInstance } from 'react-native';
import { isSecondTap, type Tap } from './isSecondTap';
import type { TapGuard } from './tapGuard.types';

/** What React keeps of a view. Its types don't show it, and nothing else tells whether the view takes presses. */
type View = HostInstance & { __internalInstanceHandle?: { memoizedProps?: { onClick?: unknown } } };

let last: Tap<HostInstance> | undefined;

export const tapGuard: TapGuard = {
  // a touch that this view claims reaches none in it
  onStartShouldSetResponderCapture: ({ target, nativeEvent: { timestamp, pageX, pageY } }) => {
    const tap = { time: timestamp, x: pageX, y: pageY, control: findControl(target as View | null) };
    const isSecond = isSecondTap(tap, last);
    last = tap;
    return isSecond;
  },
};

function findControl(touched: View | null): View | null {
  let view = touched;
  while (view && !view.__internalInstanceHandle?.memoizedProps?.onClick) view = view.parentElement as View | null;
  return view;
}
