/**
 * In a browser the space bar presses buttons only, and the return key follows only links with an address. Tick boxes,
 * radio marks, tabs and all links answer to their key too, as everywhere else.
 */
const roles = ['checkbox', 'radio', 'switch', 'tab', 'option'];

if (typeof document !== 'undefined') {
  const press = (event: KeyboardEvent, target: HTMLElement) => {
    // or the page would scroll
    event.preventDefault();
    if (!event.repeat) target.click();
  };
  document.addEventListener('keydown', (event) => {
    const { target, key } = event;
    if (key === ' ' && target instanceof HTMLElement && roles.includes(target.role ?? '')) press(event, target);
  });
  // on its way down: a link keeps the key from whoever listens behind it
  const followLink = (event: KeyboardEvent) => {
    const { target, key } = event;
    if (key === 'Enter' && target instanceof HTMLElement && target.matches('[role=link]:not(a)')) press(event, target);
  };
  document.addEventListener('keydown', followLink, { capture: true });
}
