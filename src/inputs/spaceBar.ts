/**
 * In a browser the space bar presses buttons only. Tick boxes, radio marks and tabs answer to it too, as everywhere
 * else: import this file where you draw one.
 */
const roles = ['checkbox', 'radio', 'switch', 'tab', 'option'];

if (typeof document !== 'undefined') {
  document.addEventListener('keydown', (event) => {
    const { target, key } = event;
    if (key !== ' ' || !(target instanceof HTMLElement) || !roles.includes(target.role ?? '')) return;
    // or the page would scroll
    event.preventDefault();
    if (!event.repeat) target.click();
  });
}
