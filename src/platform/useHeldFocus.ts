import { type ComponentRef, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { holdFocus } from './holdFocus';

/** The ref of a view that has just appeared: keyboard and screen reader are in it for as long as it is active. */
export function useHeldFocus(isActive = true) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => (isActive ? holdFocus(view.current) : undefined), [isActive]);
  return view;
}
