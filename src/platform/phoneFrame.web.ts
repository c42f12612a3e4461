import { UIManager } from 'react-native';

/*
 * In a window wider than a phone the page's body is the phone: `public/index.html` gives it its place and its size. Here
 * everything that asks for the window's size learns the phone's instead, and what is measured in the window is measured
 * in the phone. Nothing else of the page changes, so links, tests and a developer's tools work in it as always.
 */
/** The widest window that still is a phone's own. `public/index.html` has the same number. */
const WIDEST_PHONE = 480;
const PHONE_WIDTH = 390;

type Measure = (node: unknown, callback: (x: number, y: number, width: number, height: number) => void) => void;

/** Only the width of the whole window tells; what shows of it can be smaller, because of a zoom or a keyboard. */
export const wideWindow = globalThis.matchMedia?.(`(min-width: ${WIDEST_PHONE + 1}px)`);

if (wideWindow) {
  const { body } = document;
  shrink(window, 'innerWidth', () => body.clientWidth);
  shrink(window, 'innerHeight', () => body.clientHeight);
  if (window.visualViewport) {
    shrink(window.visualViewport, 'width', () => body.clientWidth);
    shrink(window.visualViewport, 'height', () => body.clientHeight);
  }

  // styles ask in this way which of the theme's widths they are for
  const matchMedia = window.matchMedia.bind(window);
  window.matchMedia = (query) => matchMedia(toPhoneQuery(query));

  const views = UIManager as { measureInWindow: Measure };
  const measureInWindow = views.measureInWindow.bind(views);
  views.measureInWindow = (node, callback) =>
    measureInWindow(node, (x, y, width, height) => {
      const phone = wideWindow.matches ? body.getBoundingClientRect() : { x: 0, y: 0 };
      callback(x - phone.x, y - phone.y, width, height);
    });
}

function shrink<Owner extends object>(owner: Owner, size: keyof Owner & string, readPhone: () => number): void {
  let holder: object = owner;
  while (!Object.hasOwn(holder, size)) holder = Object.getPrototypeOf(holder);
  const { get, configurable } = Object.getOwnPropertyDescriptor(holder, size) ?? {};
  if (!get || !configurable) return;
  Object.defineProperty(holder, size, {
    configurable,
    get: () => (wideWindow.matches ? readPhone() : get.call(owner)),
  });
}

/** A width that the phone doesn't reach is only reached by a window that is a phone's own. */
function toPhoneQuery(query: string): string {
  const width = /^\(min-width: (\d+)px\)$/.exec(query)?.[1];
  return Number(width) > PHONE_WIDTH ? `${query} and (max-width: ${WIDEST_PHONE}px)` : query;
}
