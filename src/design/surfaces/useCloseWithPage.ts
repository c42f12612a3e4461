import { useFocusEffect } from 'expo-router';
import { useCallback, useEffectEvent } from 'react';

/** For what lies over its page: a link from outside may open another page, and that one must not be covered. */
export function useCloseWithPage(close: () => void): void {
  const onLeave = useEffectEvent(close);
  useFocusEffect(useCallback(() => () => onLeave(), []));
}
