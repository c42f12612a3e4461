import { useEffect, useState } from 'react';

/** Whether so many milliseconds have passed since the caller appeared. */
export function useIsLater(time: number): boolean {
  const [isLater, setIsLater] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLater(true), time);
    return () => clearTimeout(timer);
  }, [time]);
  return isLater;
}
