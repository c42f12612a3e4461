/** A native module that takes every call and does nothing, apart from what is given. */
export const silent = (members: Record<string, unknown> = {}): object =>
  new Proxy(members, {
    get: (_, name) => (name in members || typeof name === 'symbol' ? members[name as string] : () => undefined),
  });
