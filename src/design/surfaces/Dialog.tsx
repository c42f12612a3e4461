import { View, type ViewProps } from 'react-native';
import { useHeldFocus } from '@/platform/useHeldFocus';

type Props = Pick<ViewProps, 'style' | 'aria-label' | 'children'> & {
  /** Off while it is still there, on its way out. */
  isOpen?: boolean;
};

/** What lies over a page: keyboard and screen reader are in here while it is open. */
export function Dialog({ isOpen = true, ...viewProps }: Props) {
  return <View ref={useHeldFocus(isOpen)} role="dialog" aria-modal {...viewProps} />;
}
