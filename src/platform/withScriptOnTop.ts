/** A page whose first script is this one. Before its doctype the script would switch the page to an older layout. */
export function withScriptOnTop(html: string, script: string): string {
  const start = /<head(\s[^>]*)?>/i.exec(html) ?? /<!doctype[^>]*>/i.exec(html);
  const position = start ? start.index + start[0].length : 0;
  return `${html.slice(0, position)}<script>${script}</script>${html.slice(position)}`;
}
