import { type ComponentRef, useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { holdFocus } from '@/platform/holdFocus';

type Props = Pick<ViewProps, 'style' | 'aria-label' | 'children'> & {
  /** Off while it is still there, on its way out. */
  isOpen?: boolean;
};

/** What lies over a page: keyboard and screen reader are in here while it is open. */
export function Dialog({ isOpen = true, ...viewProps }: Props) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => (isOpen ? holdFocus(view.current) : undefined), [isOpen]);
  return <View ref={view} role="dialog" aria-modal {...viewProps} />;
}
