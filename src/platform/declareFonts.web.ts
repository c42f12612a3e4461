import { Asset } from 'expo-asset';

/** Tells the browser where these fonts are: it fetches each one when a text first needs it. */
export function declareFonts(fonts: Record<string, number | string>): void {
  const rules = Object.entries(fonts).map(([name, font]) => {
    const address = typeof font === 'string' ? font : Asset.fromModule(font).uri;
    return `@font-face{font-family:"${name}";src:url("${address}");font-display:swap}`;
  });
  const style = document.createElement('style');
  style.textContent = rules.join('');
  document.head.append(style);
}
