import { Asset } from 'expo-asset';

/** Between two attempts to fetch a font, in milliseconds. */
const PAUSE = 3000;

/** Tells the browser where these fonts are: it fetches each one when a text first needs it. */
export function declareFonts(fonts: Record<string, number | string>): void {
  const declarations = new Map<string, (query: string) => void>();
  for (const [name, font] of Object.entries(fonts)) {
    const address = typeof font === 'string' ? font : Asset.fromModule(font).uri;
    const rule = document.createElement('style');
    const declare = (query: string) => {
      // 'block': a title waits a moment rather than flash in the browser's own serif
      rule.textContent = `@font-face{font-family:"${name}";src:url("${address}${query}");font-display:block}`;
    };
    declare('');
    document.head.append(rule);
    declarations.set(name, declare);
  }
  // without a network the browser soon gives up on an address for good
  document.fonts.addEventListener('loadingerror', ({ fontfaces }) => {
    setTimeout(() => {
      for (const { family } of fontfaces) declarations.get(family.replaceAll('"', ''))?.(`?again=${Date.now()}`);
    }, PAUSE);
  });
}
