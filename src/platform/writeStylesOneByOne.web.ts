import { UnistylesRuntime } from 'react-native-unistyles';

type Entry = { className: string; propertyKey: string; value: unknown; mediaQuery?: string };
type Classes = Map<string, Map<string, unknown>>;

/** What the styling kit writes its styles into the page with. Its types don't show it. */
type StyleWriter = {
  /** By media query; most classes have none. */
  mainMap: Map<string, Classes>;
  mqMap: Map<string, Classes>;
  set: (entry: Entry) => void;
  add: (className: string, values: object) => void;
  remove: (className: string) => void;
  recreate: () => void;
};

/** Unused classes that may stay in the page before it is cleared of them. */
const LEFTOVERS = 500;

/**
 * Whenever a style comes or goes, the styling kit writes those of the whole app anew, and the browser reads them all
 * again: some hundred times while a page is drawn, and at each swipe through a list. Here a new style is only added.
 */
export function writeStylesOneByOne(): void {
  const { services } = UnistylesRuntime as unknown as { services: { registry: { css: StyleWriter } } };
  const writer = services.registry.css;
  const { add, set, recreate: writeAll } = writer;
  let written: Entry[] = [];
  let isAdding = false;
  let leftovers = 0;

  writer.set = (entry) => {
    written.push(entry);
    set(entry);
  };
  writer.recreate = () => {
    if (!isAdding) writeAll();
  };
  writer.add = (className, values) => {
    const isChange = writer.mainMap.get('')?.has(className);
    written = [];
    isAdding = true;
    try {
      add(className, values);
    } finally {
      isAdding = false;
    }
    if (isChange || !append(written)) writeAll();
  };
  writer.remove = (className) => {
    for (const classes of [...writer.mainMap.values(), ...writer.mqMap.values()]) classes.delete(className);
    leftovers += 1;
    if (leftovers < LEFTOVERS) return;
    leftovers = 0;
    writeAll();
  };
}

/** False when the page has to be written anew: rules for some screen sizes have an order of their own. */
function append(entries: Entry[]): boolean {
  const sheet = document.querySelector<HTMLStyleElement>('#unistyles-web')?.sheet;
  if (!sheet || entries.some(({ mediaQuery }) => mediaQuery)) return false;

  const rules = new Map<string, string>();
  for (const { className, propertyKey, value } of entries) {
    if (value === undefined) continue;
    const name = propertyKey.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
    rules.set(className, `${rules.get(className) ?? ''}${name}:${value};`);
  }
  let end = sheet.cssRules.length;
  while (sheet.cssRules[end - 1] instanceof CSSMediaRule) end -= 1;
  try {
    for (const [className, text] of rules) sheet.insertRule(`.${className}{${text}}`, end++);
  } catch {
    return false; // an unknown selector, which is passed over in a text
  }
  return true;
}
