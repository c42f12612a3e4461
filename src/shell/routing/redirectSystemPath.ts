/**
 * Which page a link from outside leads to; null stays where the student is. The browser comes back from Google with a
 * link that names no page: the sign-in that waits for it must not be led away.
 */
export function redirectSystemPath({ path, initial }: { path: string; initial: boolean }): string | null {
  const page = path.replace(/^([a-z][\w+.-]*:)?\/*/i, '').replace(/[?#].*/s, '');
  if (page) return path;
  return initial ? '/' : null;
}
