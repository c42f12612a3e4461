/**
 * A phone waits for minutes on a connection that has died, and so does everything behind that request. This `fetch`
 * gives up after `time` milliseconds, unless the caller decides by a signal of its own.
 */
export function fetchWithin(time: number): typeof fetch {
  return (address, options) => fetch(address, { ...options, signal: options?.signal ?? AbortSignal.timeout(time) });
}
