import { useCallback, useLayoutEffect, useRef } from 'react';

/** For handlers below a `memo`: the same function for good, which does what the latest drawing knows. */
export function useStable<Arguments extends unknown[], Result>(latest: (...args: Arguments) => Result) {
  const current = useRef(latest);
  useLayoutEffect(() => {
    current.current = latest;
  });
  return useCallback((...args: Arguments) => current.current(...args), []);
}
