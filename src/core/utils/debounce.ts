type Debounced<Args extends unknown[]> = ((...args: Args) => void) & { cancel: () => void };

/**
 * Runs `action` once the calls have stopped for `wait` milliseconds, with what the last one brought; `maxWait`
 * milliseconds after the first one at the latest.
 */
export function debounce<Args extends unknown[]>(
  action: (...args: Args) => void,
  wait: number,
  maxWait = Number.POSITIVE_INFINITY,
): Debounced<Args> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let deadline: number | undefined;

  const call = (...args: Args) => {
    const now = Date.now();
    deadline ??= now + maxWait;
    clearTimeout(timer);
    timer = setTimeout(
      () => {
        deadline = undefined;
        action(...args);
      },
      Math.max(0, Math.min(wait, deadline - now)),
    );
  };
  const cancel = () => {
    clearTimeout(timer);
    deadline = undefined;
  };
  return Object.assign(call, { cancel });
}
