import { useNavigationBar } from '@/platform/navigationBar';

/** How the phone itself is steered, as far as it takes room from the tab bar. */
export function useNavigationMode() {
  const { mode, height } = useNavigationBar();
  return {
    isGestureNavigation: mode === 'gesture',
    is3ButtonNavigation: mode === 'buttons',
    navigationBarHeight: height,
  };
}
