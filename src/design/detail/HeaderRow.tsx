import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { plainStyle } from '@/design/theme/plainStyle';
import { type ElementLocation, LocationAwareView } from './LocationAwareView';

type Props = {
  registerHeaderLayout: (name: string, layout: ElementLocation) => void;
  /** The back button, and what a student can do with the page. */
  children: ReactNode;
};

/** Stands at the top of a detail page, over its pictures. The page's name flies into it. */
export function HeaderRow({ registerHeaderLayout, children }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <LocationAwareView locationName="header" registerFn={registerHeaderLayout} style={{ ...row, top }}>
      {children}
    </LocationAwareView>
  );
}

const row = plainStyle({
  position: 'absolute',
  left: 0,
  right: 0,
  zIndex: 2,
  minHeight: 42,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingHorizontal: 8,
  pointerEvents: 'box-none',
});
