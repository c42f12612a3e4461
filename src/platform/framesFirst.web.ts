/** A page still moves for so long after it was last seen moving (ms). */
const STILL = 200;

const slices: (() => void)[] = [];
const channel = new MessageChannel();
channel.port1.onmessage = () => slices.shift()?.();
const goOn = () => channel.port2.postMessage(null);

let lastMove = Number.NEGATIVE_INFINITY;
const noteMove = () => {
  lastMove = performance.now();
};
globalThis.addEventListener?.('scroll', noteMove, { capture: true, passive: true });

function draw(slice: () => void): void {
  slices.push(slice);
  // in the first frame the page lays out what the last slice has changed
  if (performance.now() - lastMove < STILL) requestAnimationFrame(() => requestAnimationFrame(goOn));
  else goOn();
}

/*
 * React draws in slices of 5 ms. While a page scrolls, a browser would run one after the other before the page gets its
 * next frame; here each of them waits for its turn. React asks for its slices by this function if it is there at its start;
 * nobody else should find it.
 */
const page: { setImmediate?: typeof draw } = globalThis as object;
page.setImmediate = draw;
require('scheduler');
delete page.setImmediate;
