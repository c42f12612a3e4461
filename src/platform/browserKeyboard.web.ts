/** What the browser says of the field that was focused last, and of what has the focus now. */
type FocusState = {
  /** the field is still on the page and can be seen */
  isFieldShown: boolean;
  focused: 'text field' | 'control' | 'nothing';
  isPressed: boolean;
};

/**
 * A browser tells nothing of a keyboard, so a focused field counts as an open one. Pressing a button takes the focus
 * from the field: if that closed the keyboard, a button that shows only while typing would be gone before the press
 * has ended. So it stays open while something is pressed, and while the focus is on a control beside the field.
 */
export function isKeyboardOpen({ isFieldShown, focused, isPressed }: FocusState): boolean {
  return focused === 'text field' || (isFieldShown && (isPressed || focused === 'control'));
}

type Keyboard = { isOpen: boolean; height: number };

const closed: Keyboard = { isOpen: false, height: 0 };
const listeners = new Set<() => void>();
let keyboard = closed;
let field: Element | null = null;
let isPressed = false;
let timer: ReturnType<typeof setInterval> | undefined;

const textFields =
  'textarea, [contenteditable=true], input:not([type=button],[type=checkbox],[type=color],[type=date],[type=file],[type=radio],[type=range],[type=submit])';

const isTextField = (element: Element | null) =>
  element?.matches(textFields) === true && !element.matches('[readonly], :disabled');

/** On a phone's browser the keyboard covers the page and only the visible part shrinks. Zooming shrinks it too. */
function coveredHeight(): number {
  const viewport = window.visualViewport;
  if (!viewport || viewport.scale > 1.05) return 0;
  const covered = Math.round(window.innerHeight - viewport.height - viewport.offsetTop);
  return covered > 80 ? covered : 0;
}

function update() {
  const focused = document.activeElement;
  if (isTextField(focused)) field = focused;
  const isOpen = isKeyboardOpen({
    isFieldShown: field?.checkVisibility() === true,
    focused: isTextField(focused) ? 'text field' : focused?.matches('body, iframe') !== false ? 'nothing' : 'control',
    isPressed,
  });
  const height = isOpen ? coveredHeight() : 0;

  // a field that goes away with its screen sends no event, so an open keyboard is looked after
  if (isOpen) timer ??= setInterval(update, 100);
  else {
    clearInterval(timer);
    timer = undefined;
    field = null;
  }
  if (isOpen === keyboard.isOpen && height === keyboard.height) return;
  keyboard = isOpen ? { isOpen, height } : closed;
  for (const listener of listeners) listener();
  // what made room for the keyboard may have left the field out of sight; a phone looks after that itself
  if (height > 0) requestAnimationFrame(() => field?.scrollIntoView({ block: 'nearest' }));
}

if (typeof document !== 'undefined') {
  document.addEventListener('focusin', () => {
    if (isTextField(document.activeElement)) update();
  });
  document.addEventListener('pointerdown', () => (isPressed = true), true);
  for (const end of ['pointerup', 'pointercancel']) document.addEventListener(end, () => (isPressed = false), true);
}

export const browserKeyboard = {
  get: () => keyboard,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
  dismiss: () => {
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
    isPressed = false;
    update();
  },
};
