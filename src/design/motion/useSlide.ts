import { useEffect, useState } from 'react';
import { LinearTransition } from 'react-native-reanimated';

const slide = LinearTransition.delay(100).duration(400);

/** Rows of a list that change places slide there. Only then: in a browser it measures every row at each drawing. */
export function useSlide(rows: readonly unknown[]) {
  const [settled, setSettled] = useState(rows);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(rows), 600);
    return () => clearTimeout(timer);
  }, [rows]);
  return rows === settled ? undefined : slide;
}
