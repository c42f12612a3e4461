import { type ComponentRef, useEffect, useRef } from 'react';
import { Platform, type View } from 'react-native';
import { moveFocus } from '@/platform/holdFocus';

/**
 * The ref of a card's page. In a browser only the card in front takes the keyboard, and when another one comes to the
 * front, keyboard and screen reader go on there: the next Enter would change the answer on the card that has left.
 */
export function useKeyboardInFront(isInFront: boolean) {
  const page = useRef<ComponentRef<typeof View>>(null);
  const wasInFront = useRef(isInFront);

  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const hasCome = isInFront && !wasInFront.current;
    wasInFront.current = isInFront;
    const element = page.current as unknown as HTMLElement;
    if (!isInFront) return leaveOut(element);
    const focused = document.activeElement;
    const isElsewhere = focused && !focused.contains(element) && !focused.closest('[role="article"]');
    if (hasCome && !isElsewhere) moveFocus(page.current);
  }, [isInFront]);

  return page;
}

/** Tab passes the card over. Fingers and mouse don't: it may be on its way to the front. */
function leaveOut(card: HTMLElement): () => void {
  const onKey = ({ key }: KeyboardEvent) => {
    if (key !== 'Tab') return;
    card.inert = true;
    setTimeout(() => {
      card.inert = false;
    });
  };
  document.addEventListener('keydown', onKey, true);
  return () => document.removeEventListener('keydown', onKey, true);
}
