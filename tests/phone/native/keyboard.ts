/*
 * Plays the keyboard as a state of open or closed that follows the focus. A change sends the
 * events in a phone's order: will show or hide, the moves to the controller's view, then did show
 * or hide.
 */
import type { System } from './System';
import { silent } from './silent';

const HEIGHT = 300;

/** The keyboard comes when a field takes the focus, and goes when the app or the student closes it. */
export function keyboardModule(system: System): object {
  const { views } = system;
  let isOpen = false;
  const set = (shouldOpen: boolean) => {
    // Moving the focus from one field to another keeps the keyboard open, so no events are sent
    // again.
    if (isOpen === shouldOpen) return;
    isOpen = shouldOpen;
    const height = isOpen ? HEIGHT : 0;
    const move = { height, progress: isOpen ? 1 : 0, duration: 250, timestamp: Date.now(), target: 0 };
    const name = isOpen ? 'Show' : 'Hide';
    system.emit(`KeyboardController::keyboardWill${name}`, { ...move, type: 'default', appearance: 'light' });
    const listener = views.find(({ name }) => name === 'KeyboardControllerView');
    for (const step of ['Start', '', 'End']) if (listener) views.send(listener, `topKeyboardMove${step}`, move);
    system.emit(`KeyboardController::keyboardDid${name}`, { ...move, type: 'default', appearance: 'light' });
    // In a window 800 high the open keyboard starts at 500, and the closed one at 800, the lower
    // edge.
    const end = { height, width: views.window.width, screenX: 0, screenY: views.window.height - height };
    system.emit(`keyboardDid${name}`, { duration: 0, easing: 'keyboard', endCoordinates: end });
  };
  views.onFocus = (field) => set(field !== undefined);
  return silent({
    getConstants: () => ({ keyboardBorderRadius: 0 }),
    // Closing goes by way of the focus, so that field and keyboard don't disagree.
    dismiss: () => views.focus(undefined),
    viewPositionInWindow: async (tag: number) => {
      const view = views.find((one) => one.tag === tag);
      return view ? views.placeOf(view) : { x: 0, y: 0, width: 0, height: 0 };
    },
  });
}
