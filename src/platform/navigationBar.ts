import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { UseNavigationBar } from './navigationBar.types';

/** Android tells only the height: the line for gestures takes 15 to 32 points, a row of buttons 40 to 56. */
const lowestButtons = 36;

export const useNavigationBar: UseNavigationBar = () => {
  const { bottom } = useSafeAreaInsets();
  return { mode: bottom >= lowestButtons ? 'buttons' : 'gesture', height: bottom };
};
