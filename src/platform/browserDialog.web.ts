/** Colours and type of the app's theme, which lies above this folder. */
const dialogColors = {
  text: '#101828',
  quiet: '#475467',
  purple: '#503EF1',
  lightPurple: '#F3F2FF',
  red: '#B42318',
};

/**
 * The order of the rules matters. A destructive button needs `data-main` too: that rule gives the
 * white text, and the later one, of equal weight, turns the purple background red. In the same way
 * the calendar's lighter day numbers win over the bold type of buttons in general. The width
 * leaves 16px on each side of a narrow window: 320px gives 288px, while 400px gives the full
 * 328px. The keyframes name only their start, so they end in the element's own style.
 */
const css = `
.novari-dialog { box-sizing: border-box; width: min(328px, calc(100vw - 32px)); max-height: calc(100dvh - 32px); margin: auto;
  padding: 24px; border: 0; border-radius: 20px; background: #fff; color: ${dialogColors.text};
  font: 400 16px/24px "DMSans_400Regular", system-ui, sans-serif; box-shadow: 0 20px 48px rgba(16, 24, 40, 0.24);
  animation: novari-dialog-in 160ms ease-out; overflow: auto; }
.novari-dialog::backdrop { background: rgba(16, 24, 40, 0.45); animation: novari-dialog-fade 160ms ease-out; }
.novari-dialog * { box-sizing: border-box; }
.novari-dialog h2 { margin: 0; font: 700 20px/28px "DMSans_700Bold", system-ui, sans-serif; }
.novari-dialog p { margin: 8px 0 0; color: ${dialogColors.quiet}; white-space: pre-line; overflow-wrap: anywhere; }
.novari-dialog footer { display: flex; justify-content: flex-end; flex-wrap: wrap; gap: 8px; margin-top: 24px; }
.novari-dialog button { font: 700 16px/24px "DMSans_700Bold", system-ui, sans-serif; cursor: pointer; touch-action: manipulation; }
.novari-dialog footer button { min-height: 44px; padding: 10px 20px; border: 0; border-radius: 100px;
  background: ${dialogColors.lightPurple}; color: ${dialogColors.purple}; }
.novari-dialog footer button[data-main] { background: ${dialogColors.purple}; color: #fff; }
.novari-dialog footer button[data-destructive] { background: ${dialogColors.red}; }
.novari-dialog button:focus-visible { outline: 2px solid ${dialogColors.purple}; outline-offset: 2px; }
.novari-calendar-head { display: flex; align-items: center; gap: 4px; margin: 16px -8px 8px; }
.novari-calendar-head select { flex: 1 1 auto; min-width: 0; height: 44px; padding: 0 4px; border: 0; border-radius: 8px; background: none;
  color: inherit; font: 700 16px/24px "DMSans_700Bold", system-ui, sans-serif; cursor: pointer; }
.novari-calendar-head select:focus-visible { outline: 2px solid ${dialogColors.purple}; }
.novari-calendar-head button { flex: none; width: 40px; height: 44px; border: 0; border-radius: 8px; background: none; color: ${dialogColors.purple}; font-size: 28px; }
.novari-calendar { display: grid; grid-template-columns: repeat(7, 1fr); margin: 0 -8px; text-align: center; }
.novari-calendar abbr { padding: 6px 0; color: ${dialogColors.quiet}; font-size: 13px; line-height: 20px; text-decoration: none; }
.novari-calendar span { aspect-ratio: 1; }
.novari-calendar button { aspect-ratio: 1; padding: 0; border: 0; border-radius: 50%; background: none; color: inherit; font-weight: 400; }
.novari-calendar button[aria-pressed=true] { background: ${dialogColors.purple}; color: #fff; }
.novari-dialog button:disabled { opacity: 0.3; cursor: default; }
@keyframes novari-dialog-in { from { opacity: 0; transform: translateY(8px) scale(0.98); } }
@keyframes novari-dialog-fade { from { opacity: 0; } }
@media (prefers-reduced-motion: reduce) { .novari-dialog, .novari-dialog::backdrop { animation: none; } }
`;

/** Dialogs lie outside of the app's own view, so their look is a style sheet of the page. */
export function addDialogStyles(): void {
  // The id marks the sheet as present, so this can be called before each dialog and adds it only
  // once.
  if (document.getElementById('novari-dialog')) return;
  const style = document.createElement('style');
  // Must stay the same id that the check above looks for, or each call would add another copy.
  style.id = 'novari-dialog';
  style.textContent = css;
  document.head.append(style);
}

/** A press on the dimmed page hits the dialog element too, but outside of its box. */
export function isBesideDialog(dialog: HTMLDialogElement, { clientX, clientY, target }: MouseEvent): boolean {
  // A press on a heading, button or other child has that child as its target, so it is ruled out
  // without measuring.
  if (target !== dialog) return false;
  // The box is measured from the window's edge, as `clientX` and `clientY` are, so a scrolled page
  // needs no correction.
  const { left, right, top, bottom } = dialog.getBoundingClientRect();
  // The target alone isn't enough, because a press on the dialog's own padding has the dialog as
  // target too. With a box from 100 to 428 across, a press at 60 is beside it, while one at 110 is
  // inside if its height fits as well. The edges count as inside.
  return clientX < left || clientX > right || clientY < top || clientY > bottom;
}
