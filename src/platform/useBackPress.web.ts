import { useEffect, useEffectEvent } from 'react';
import type { UseBackPress } from './useBackPress.types';

const listeners: (() => void)[] = [];

function onKeyDown(event: KeyboardEvent) {
  const onBack = listeners.at(-1);
  // Escape also ends the composing of a character; then it isn't meant for us
  if (event.key !== 'Escape' || event.isComposing || !onBack) return;
  // a dialog of the browser lies over everything and closes itself
  if (document.querySelector('dialog[open]')) return;
  event.preventDefault();
  onBack();
}

export const useBackPress: UseBackPress = (isActive, onBack) => {
  const goBack = useEffectEvent(onBack);
  useEffect(() => {
    if (!isActive) return;
    const listener = () => goBack();
    // on the way down: a text field keeps the key to itself on the way up
    if (listeners.push(listener) === 1) document.addEventListener('keydown', onKeyDown, true);
    return () => {
      listeners.splice(listeners.indexOf(listener), 1);
      if (listeners.length === 0) document.removeEventListener('keydown', onKeyDown, true);
    };
  }, [isActive]);
};
