import type { System } from '../native/System.ts';
import { type Box, isText, textOf, type View } from '../native/views/view.types.ts';

/** A label as a screen reader says it, or a text. */
export type Name = string | RegExp;

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** The views of the page in front, without what is hidden. */
function findSeen({ views }: System): View[] {
  const seen: View[] = [];
  const look = (view: View) => {
    if (isHidden(view, views.layout.propsOf(view))) return;
    seen.push(view);
    if (!isText(view)) for (const child of inFront(view)) look(child);
  };
  for (const view of views.all) look(view);
  return seen.slice(
    Math.max(
      0,
      seen.findLastIndex(({ name }) => name === 'RCTModalHostView'),
    ),
  );
}

function isHidden({ name }: View, props: View['props']): boolean {
  return (
    props.display === 'none' ||
    props.opacity === 0 ||
    props['aria-hidden'] === true ||
    props.importantForAccessibility === 'no-hide-descendants' ||
    (name.startsWith('RNSScreen') && props.activityState === 0)
  );
}

/** A stack shows its last page only. */
const inFront = ({ name, children }: View) => (name === 'RNSScreenStack' ? children.slice(-1) : children);

const nameOf = (view: View) => String(view.props.accessibilityLabel ?? (isText(view) ? textOf(view) : '')).trim();

/** What can be read on the page in front. */
export const readTexts = (system: System): string[] => findSeen(system).map(nameOf).filter(Boolean);

/** The address of the film that plays on the page in front. */
export function readFilm(system: System): string | undefined {
  const view = findSeen(system).find(({ name }) => name.endsWith('VideoView'));
  const player = system.players[Number(view?.props.player)];
  return player?.playing ? player.source.uri : undefined;
}

export const isField = ({ name }: View): boolean => name === 'AndroidTextInput';

/** Something on the page in front: what is in sight sooner than what isn't, a control sooner than a text. */
export function findByName(system: System, name: Name, isMeant = (_: View) => true): View | undefined {
  const { views } = system;
  const isInSight = (view: View) => {
    const { x, y, width, height } = views.placeOf(view);
    const [middle, center] = [x + width / 2, y + height / 2];
    return middle > 0 && middle < views.window.width && center > 0 && center < views.window.height;
  };
  const found = findSeen(system).filter((view) => {
    const text = nameOf(view);
    return isMeant(view) && (typeof name === 'string' ? text === name : name.test(text));
  });
  const controls = found.filter((view) => !isText(view));
  return controls.findLast(isInSight) ?? found.findLast(isInSight) ?? controls[0] ?? found[0];
}

/** `moment`: when the finger came down, which the app may hear of later. Returns it. */
export async function press(system: System, view: View, moment?: number): Promise<number> {
  const { views } = system;
  const { x, y, width, height } = await waitUntilStill(system, view);
  const touch = () => ({
    identifier: 1,
    target: view.tag,
    pageX: x + width / 2,
    pageY: y + height / 2,
    locationX: width / 2,
    locationY: height / 2,
    timestamp: moment ?? performance.now(),
    force: 1,
  });
  const down = touch();
  views.send(view, 'topTouchStart', { ...down, touches: [down], changedTouches: [down] });
  // a shorter touch may be the start of a movement
  await wait(150);
  const up = touch();
  views.send(views.layout.latestOf(view) ?? view, 'topTouchEnd', { ...up, touches: [], changedTouches: [up] });
  return down.timestamp;
}

export async function type(system: System, field: View, text: string): Promise<void> {
  const { views } = system;
  const latest = () => views.layout.latestOf(field) ?? field;
  views.focus(field);
  for (const letter of text) {
    const { text: before = '', mostRecentEventCount = 0 } = latest().props;
    const eventCount = Number(mostRecentEventCount) + 1;
    views.send(latest(), 'topKeyPress', { key: letter });
    views.send(latest(), 'topChange', { text: `${before}${letter}`, eventCount });
    // the app may write it in another form, as "(219) 5"
    for (let tries = 0; tries < 100 && latest().props.mostRecentEventCount !== eventCount; tries++) await wait(10);
  }
}

/** Nobody hits what is still flying in. */
async function waitUntilStill({ views }: System, view: View): Promise<Box> {
  for (let before = views.placeOf(view); ; before = views.placeOf(view)) {
    await wait(50);
    const { x, y } = views.placeOf(view);
    if (before.x === x && before.y === y) return before;
  }
}
