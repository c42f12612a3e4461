import { type ComponentRef, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { holdFocus, moveFocus } from './holdFocus';

/** The ref of a view that has just appeared: keyboard and screen reader are in it for as long as it is active. */
export function useHeldFocus(isActive = true) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => (isActive ? holdFocus(view.current) : undefined), [isActive]);
  return view;
}

/**
 * The ref of a title. Whenever another `place` has taken the last one's, keyboard and screen reader go on there: the
 * control that was pressed is gone, or belongs to what comes next.
 */
export function useFocusOnChange(place: string | number) {
  const title = useRef<ComponentRef<typeof View>>(null);
  const last = useRef(place);
  useEffect(() => {
    if (last.current !== place) moveFocus(title.current);
    last.current = place;
  }, [place]);
  return title;
}
