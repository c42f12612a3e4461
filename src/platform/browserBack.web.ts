/*
 * A phone's Back key closes what lies over a page before it leaves the page. A browser's Back is a step through the
 * history instead: when one comes while something is open, it is taken back before the router hears of it.
 */
type Listener = {
  goBack: () => void;
  /** Whether its page is; another one may have come over it. */
  isInFront: () => boolean;
};
const listeners = new Set<Listener>();
const findListener = () => [...listeners].findLast(({ isInFront }) => isInFront());
/** Runs for a moment after the router, or this file, has asked for a step. */
let ownStep: ReturnType<typeof setTimeout> | undefined;
/** The student's step is being taken back. */
let closesOnReturn = false;
/** The place in the history before the last step. Older browsers don't tell. */
let place: number | undefined;
const { navigation } = globalThis as { navigation?: Navigation };

/** Back and Escape go to this listener, or to who came after it, until the returned function is called. */
export function holdBack(listener: Listener): () => void {
  listeners.add(listener);
  ensurePageBeneath();
  return () => {
    listeners.delete(listener);
  };
}

function watch(): void {
  const go = history.go.bind(history);
  history.go = (steps) => {
    clearTimeout(ownStep);
    // where there is nothing to go to, no event follows
    ownStep = setTimeout(endOwnStep, 100);
    go(steps);
  };
  navigation?.addEventListener('currententrychange', ({ from }) => {
    place = from.index;
  });
  // on the way down: the router hears of it later, and a text field keeps the key to itself on the way up
  window.addEventListener('popstate', onStep, true);
  document.addEventListener('keydown', onKeyDown, true);
}

function endOwnStep(): void {
  clearTimeout(ownStep);
  ownStep = undefined;
}

function onKeyDown(event: KeyboardEvent): void {
  // Escape also ends the composing of a character; then it isn't meant for us
  if (event.key !== 'Escape' || event.isComposing) return;
  const listener = findListener();
  if (!listener) return;
  event.preventDefault();
  listener.goBack();
}

function onStep(event: PopStateEvent): void {
  if (closesOnReturn) {
    event.stopImmediatePropagation();
    closesOnReturn = false;
    endOwnStep();
    findListener()?.goBack();
  } else if (ownStep || !event.isTrusted) {
    endOwnStep();
  } else if (findListener()) {
    event.stopImmediatePropagation();
    closesOnReturn = true;
    const now = navigation?.currentEntry?.index;
    history.go(place === undefined || now === undefined ? 1 : place - now);
  } else if (event.state?.isBeneath) {
    history.go(-1);
  }
}

/** From the first page, Back would leave the app at once: so that page comes into the history a second time. */
function ensurePageBeneath(): void {
  if (!navigation) return;
  const beneath = navigation.entries()[(navigation.currentEntry?.index ?? 0) - 1];
  if (beneath?.sameDocument) return;
  const { state } = history;
  history.replaceState({ ...state, isBeneath: true }, '');
  history.pushState(state, '');
}

// a window calls who came first, whatever they ask for: `index.ts` loads this file ahead of the router
if (globalThis.history) watch();
