import { Asset } from 'expo-asset';

/** Between two attempts to fetch a font, in milliseconds. */
const PAUSE = 3000;

/** Tells the browser where these fonts are: it fetches each one when a text first needs it. */
export function declareFonts(fonts: Record<string, number | string>): void {
  const rules = new Map<string, HTMLStyleElement>();
  for (const [name, font] of Object.entries(fonts)) {
    const address = typeof font === 'string' ? font : Asset.fromModule(font).uri;
    const rule = document.createElement('style');
    // 'block': a title waits a moment rather than flash in the browser's own serif
    rule.textContent = `@font-face{font-family:"${name}";src:url("${address}");font-display:block}`;
    document.head.append(rule);
    rules.set(name, rule);
  }
  // without a network the browser gives up on a font for good, unless it hears of it anew
  document.fonts.addEventListener('loadingerror', ({ fontfaces }) => {
    setTimeout(() => {
      for (const { family } of fontfaces) {
        const rule = rules.get(family.replaceAll('"', ''));
        if (rule) document.head.append(rule);
      }
    }, PAUSE);
  });
}
