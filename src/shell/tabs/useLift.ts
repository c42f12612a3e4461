import { useNavigationMode } from './useNavigationMode';

/** How far the tab bar sits above the screen's lower edge: clear of the system's buttons, if there are any. */
export function useLift(): number {
  const { isGestureNavigation, navigationBarHeight } = useNavigationMode();
  return isGestureNavigation ? 0 : navigationBarHeight;
}
