import type { HoldFocus, MoveFocus } from './holdFocus.types';

/** The open dialogs: the last one lies on top. */
const open: HTMLElement[] = [];

const controls = 'a[href], button, input, select, textarea, [tabindex]';

function makeFocusable(element: HTMLElement): void {
  element.tabIndex = -1;
  element.style.outline = 'none';
}

let headings = 0;

/** A dialog without a name of its own is called by its heading. */
function nameByHeading(dialog: HTMLElement): void {
  const heading = dialog.querySelector('h1, h2, h3');
  if (!heading || dialog.ariaLabel) return;
  heading.id ||= `dialog-heading-${++headings}`;
  dialog.setAttribute('aria-labelledby', heading.id);
}

export const moveFocus: MoveFocus = (view) => {
  const element = view as unknown as HTMLElement | null;
  if (!element) return;
  makeFocusable(element);
  element.focus({ preventScroll: true });
};

export const holdFocus: HoldFocus = (view) => {
  const dialog = view as unknown as HTMLElement | null;
  if (!dialog) return undefined;

  const opener = document.activeElement;
  makeFocusable(dialog);
  nameByHeading(dialog);
  // what fades in is hidden for its first frames, and a hidden element takes no focus
  let nextFrame = 0;
  const enter = () => {
    if (dialog.contains(document.activeElement)) return;
    if (dialog.checkVisibility({ visibilityProperty: true })) dialog.focus({ preventScroll: true });
    else nextFrame = requestAnimationFrame(enter);
  };
  enter();

  // Behind the last control comes the first again, not the page below. The whole document is listened to: when a control
  // disappears under the focus, the next key belongs to no element of the dialog.
  open.push(dialog);
  const keepInside = (event: KeyboardEvent) => {
    if (event.key !== 'Tab' || open.at(-1) !== dialog) return;
    const inside = [...dialog.querySelectorAll<HTMLElement>(controls)].filter(
      (control) => control.tabIndex >= 0 && !control.matches(':disabled') && control.checkVisibility(),
    );
    const [first, last] = [inside[0], inside.at(-1)];
    const current = document.activeElement;
    const isOutside = !dialog.contains(current);
    const next = event.shiftKey
      ? (isOutside || current === first || current === dialog) && last
      : (isOutside || current === last) && first;
    if (!next) return;
    event.preventDefault();
    next.focus();
  };
  document.addEventListener('keydown', keepInside);

  return () => {
    cancelAnimationFrame(nextFrame);
    document.removeEventListener('keydown', keepInside);
    open.splice(open.indexOf(dialog), 1);
    const isLost = document.activeElement === document.body || dialog.contains(document.activeElement);
    if (isLost && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
  };
};
