/** One answer lost on the way would hold up the renewal of the session, or every change that waits behind this one. */
const PATIENCE = 20_000;
/** When each request began. Those that must have ended by now are dropped with the next one. */
const requests = new Map<AbortController, number>();

export const fetchInTime: typeof fetch = (address, options) => {
  const now = performance.now();
  for (const [request, begun] of requests) if (now - begun > PATIENCE) requests.delete(request);
  const request = new AbortController();
  requests.set(request, now);
  const limits = [request.signal, options?.signal ?? AbortSignal.timeout(PATIENCE)];
  return fetch(address, { ...options, signal: AbortSignal.any(limits) });
};

/** Gives up every request that has no whole answer after `time` milliseconds, for whoever can't be as patient. */
export function endOldRequests(time: number): void {
  // one that has its answer doesn't notice
  for (const [request, begun] of requests) if (performance.now() - begun > time) request.abort();
}
