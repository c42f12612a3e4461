/*
 * A mouse pulls lists that run sideways, and those that turn page by page, as a finger does: without a trackpad, nothing
 * else would move the first, and the pages themselves ask for a swipe.
 */
type Pull = {
  view: Element;
  /** What a pull to the side moves, and the page that one up or down turns. */
  row?: HTMLElement;
  page?: HTMLElement;
  x: number;
  y: number;
  time: number;
  /** In px a millisecond */
  speed: number;
  /** As long as the mouse has hardly moved */
  isPress: boolean;
  moving?: Moving;
};

type Moving = {
  list: HTMLElement;
  side: 'left' | 'top';
  from: number;
  /** Of a list that turns one page a pull: where the page stands that it turns. */
  start?: number;
};

/** So far (px) a mouse may move in a press. */
const SLOP = 8;
/** So far (px) a page is pulled to turn. */
const TURN = 40;
/** A list that is let go runs on as far as it would have come in this time (ms). */
const RUN = 300;

let pull: Pull | undefined;
/** Gives the list that is moving its stops back, which hold it fast while it is pulled. */
let giveStopsBack = () => {};

function findView(start: Element, isMeant: (view: Element, style: CSSStyleDeclaration) => boolean) {
  for (let view: Element | null = start; view; view = view.parentElement) {
    if (isMeant(view, getComputedStyle(view))) return view as HTMLElement;
  }
}

const canScroll = (overflow: string) => /auto|scroll/.test(overflow);

const findRow = (start: Element) =>
  findView(start, (view, { overflowX }) => view.scrollWidth > view.clientWidth + 1 && canScroll(overflowX));

/** A page that no swipe passes over. */
const findPage = (start: Element) => findView(start, (_, { scrollSnapStop }) => scrollSnapStop === 'always');

/** The list of pages, or what is too long for its page and hasn't come to its end. */
const findColumn = (start: Element, way: number) =>
  findView(start, (view, { overflowY }) => {
    const rest = way < 0 ? view.scrollHeight - view.clientHeight - view.scrollTop : view.scrollTop;
    return rest > 1 && canScroll(overflowY);
  });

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
  pull = undefined;
  const view = target as Element;
  // what is pulled itself
  const isControl = view.closest('input, textarea, [role="slider"]') !== null;
  if (pointerType !== 'mouse' || button !== 0 || isControl) return;
  const row = findRow(view);
  const page = findPage(view);
  if (row || page) pull = { view, row, page, x, y, time, speed: 0, isPress: true };
}

function findMoving({ view, row, page }: Pull, x: number, y: number): Moving | undefined {
  if (Math.abs(x) >= Math.abs(y)) return row && { list: row, side: 'left', from: row.scrollLeft };
  const list = page && findColumn(view, y);
  if (!list) return;
  const { scrollTop: from, clientHeight } = list;
  // the last pull may still be turning a page
  const start = list.contains(page) ? Math.round(from / clientHeight) * clientHeight : undefined;
  return { list, side: 'top', from, start };
}

function onMove({ buttons, clientX, clientY, timeStamp, pointerId }: PointerEvent): void {
  if (buttons === 0) letGo();
  if (!pull) return;
  const x = clientX - pull.x;
  const y = clientY - pull.y;
  if (pull.isPress) {
    if (Math.max(Math.abs(x), Math.abs(y)) < SLOP) return;
    pull.moving = findMoving(pull, x, y);
    // meant for a sheet or the whole window
    if (!pull.moving && !pull.page) {
      pull = undefined;
      return;
    }
    pull.isPress = false;
    // as a browser tells it of a finger that scrolls: two short pulls would be a double tap
    pull.view.dispatchEvent(new PointerEvent('pointercancel', { bubbles: true, pointerId, pointerType: 'mouse' }));
    if (pull.moving) takeStops(pull.moving.list);
  }
  if (!pull.moving) return;
  const { list, side, start } = pull.moving;
  const way = side === 'left' ? x : y;
  const to = read(list, side) - way;
  scroll(list, side, start === undefined ? to : clamp(to, start - list.clientHeight, start + list.clientHeight));
  // two moves may come as good as at once
  Object.assign(pull, { x: clientX, y: clientY, time: timeStamp, speed: way / Math.max(8, timeStamp - pull.time) });
}

const read = (list: HTMLElement, side: Moving['side']) => (side === 'left' ? list.scrollLeft : list.scrollTop);

/** Not `scrollTo`, for which a scroll view has a form of its own. */
const scroll = (list: HTMLElement, side: Moving['side'], to: number, behavior: ScrollBehavior = 'instant') =>
  list.scroll({ [side]: to, behavior });

const clamp = (place: number, first: number, last: number) => Math.min(Math.max(place, first), last);

function letGo(event?: PointerEvent): void {
  const { isPress = true, moving, speed = 0, time = 0 } = pull ?? {};
  pull = undefined;
  if (isPress) return;
  ignoreClick();
  if (!moving) return;
  const { list, side } = moving;
  const now = read(list, side);
  const isThrown = event && event.timeStamp - time < 100;
  const end = findTurned(moving, now) ?? now - (isThrown ? RUN * speed : 0);
  // with its stops a list comes to the nearest one at once: that is where it glides to without them
  giveStopsBack();
  scroll(list, side, end);
  const to = read(list, side);
  if (to === now) return;
  takeStops(list);
  scroll(list, side, now);
  scroll(list, side, to, 'smooth');
  // the next pull may have begun
  list.addEventListener('scrollend', () => pull || giveStopsBack(), { once: true });
}

function findTurned({ list, from, start }: Moving, now: number): number | undefined {
  if (start === undefined) return;
  const way = now - from;
  return Math.abs(way) < TURN ? start : start + Math.sign(way) * list.clientHeight;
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
