import type { HoldFocus } from './holdFocus.types';

const controls = 'a[href], button, input, select, textarea, [tabindex]';

export const holdFocus: HoldFocus = (view) => {
  const dialog = view as unknown as HTMLElement | null;
  if (!dialog) return undefined;

  const opener = document.activeElement;
  dialog.tabIndex = -1;
  dialog.style.outline = 'none';
  if (!dialog.contains(opener)) dialog.focus({ preventScroll: true });

  // behind the last control comes the first again, not the page below
  const keepInside = (event: KeyboardEvent) => {
    if (event.key !== 'Tab') return;
    const inside = [...dialog.querySelectorAll<HTMLElement>(controls)].filter(
      (control) => control.tabIndex >= 0 && !control.matches(':disabled') && control.checkVisibility(),
    );
    const [first, last] = [inside[0], inside.at(-1)];
    const isAtStart = document.activeElement === first || document.activeElement === dialog;
    const next = event.shiftKey ? isAtStart && last : document.activeElement === last && first;
    if (!next) return;
    event.preventDefault();
    next.focus();
  };
  dialog.addEventListener('keydown', keepInside);

  return () => {
    dialog.removeEventListener('keydown', keepInside);
    const isLost = document.activeElement === document.body || dialog.contains(document.activeElement);
    if (isLost && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
  };
};
