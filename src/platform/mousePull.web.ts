/*
 * A mouse pulls lists that run sideways, as a finger does: without a trackpad, nothing else would move them.
 */
type Pull = {
  list: HTMLElement;
  x: number;
  y: number;
  time: number;
  /** In px a millisecond */
  speed: number;
  isMoving: boolean;
};

/** So far (px) a mouse may move in a press. */
const SLOP = 8;
/** A list that is let go runs on as far as it would have come in this time (ms). */
const RUN = 300;

let pull: Pull | undefined;
/** Gives the list that is moving its stops back, which hold it fast while it is pulled. */
let giveStopsBack = () => {};

function findList(start: Element): HTMLElement | undefined {
  for (let view: Element | null = start; view; view = view.parentElement) {
    const isTooWide = view.scrollWidth > view.clientWidth + 1;
    if (isTooWide && /auto|scroll/.test(getComputedStyle(view).overflowX)) return view as HTMLElement;
  }
}

function takeStops({ style }: HTMLElement): void {
  const { scrollSnapType } = style;
  style.scrollSnapType = 'none';
  giveStopsBack = () => {
    style.scrollSnapType = scrollSnapType;
    giveStopsBack = () => {};
  };
}

function onDown({ target, pointerType, button, clientX: x, clientY: y, timeStamp: time }: PointerEvent): void {
  giveStopsBack();
  const view = target as Element;
  // what is pulled itself
  const isControl = view.closest('input, textarea, [role="slider"]') !== null;
  const list = pointerType === 'mouse' && button === 0 && !isControl ? findList(view) : undefined;
  pull = list && { list, x, y, time, speed: 0, isMoving: false };
}

function onMove({ buttons, clientX, clientY, timeStamp }: PointerEvent): void {
  if (buttons === 0) letGo();
  if (!pull) return;
  const x = clientX - pull.x;
  if (!pull.isMoving) {
    const y = Math.abs(clientY - pull.y);
    if (Math.max(Math.abs(x), y) < SLOP) return;
    // meant for a sheet or the page
    if (y > Math.abs(x)) {
      pull = undefined;
      return;
    }
    pull.isMoving = true;
    takeStops(pull.list);
  }
  pull.list.scrollLeft -= x;
  // two moves may come as good as at once
  Object.assign(pull, { x: clientX, time: timeStamp, speed: x / Math.max(8, timeStamp - pull.time) });
}

function letGo(event?: PointerEvent): void {
  const { list, isMoving = false, speed = 0, time = 0 } = pull ?? {};
  pull = undefined;
  if (!list || !isMoving) return;
  const from = list.scrollLeft;
  const isThrown = event && event.timeStamp - time < 100;
  // with its stops a list comes to the nearest one at once: that is where it glides to without them
  giveStopsBack();
  // not `scrollTo`, for which a scroll view has a form of its own
  list.scroll({ left: from - (isThrown ? RUN * speed : 0), behavior: 'instant' });
  const left = list.scrollLeft;
  ignoreClick();
  if (left === from) return;
  takeStops(list);
  list.scroll({ left: from, behavior: 'instant' });
  list.scroll({ left, behavior: 'smooth' });
  // the next pull may have begun
  list.addEventListener('scrollend', () => pull || giveStopsBack(), { once: true });
}

/** The end of a pull isn't a press. */
function ignoreClick(): void {
  const ignore = (event: Event) => {
    event.preventDefault();
    event.stopImmediatePropagation();
  };
  window.addEventListener('click', ignore, true);
  setTimeout(() => window.removeEventListener('click', ignore, true));
}

if (globalThis.document) {
  window.addEventListener('pointerdown', onDown, true);
  window.addEventListener('pointermove', onMove, true);
  window.addEventListener('pointerup', letGo, true);
  // texts and pictures would be taken along
  for (const type of ['selectstart', 'dragstart']) {
    window.addEventListener(type, (event) => pull && event.preventDefault(), true);
  }
}
