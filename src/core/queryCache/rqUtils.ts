/** A query's key: the base key of its kind of data, followed by one further element when there is one. */
export function getKey<const Base extends readonly unknown[]>(baseKey: Base, extra?: undefined): Base;
export function getKey<const Base extends readonly unknown[], Extra>(baseKey: Base, extra: Extra): [...Base, Extra];
export function getKey(baseKey: readonly unknown[], extra?: unknown) {
  // null and 0 are elements like any other
  return extra === undefined ? baseKey : [...baseKey, extra];
}
