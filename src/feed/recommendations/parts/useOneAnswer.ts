import { useCallback, useRef } from 'react';

/**
 * Takes one answer at a time: of two quick presses the first counts. When it fails, both buttons work again; whoever
 * handles the answer tells the student.
 */
export function useOneAnswer() {
  const isAnswering = useRef(false);
  return useCallback(async (answer: () => Promise<unknown>): Promise<void> => {
    if (isAnswering.current) return;
    isAnswering.current = true;
    await answer().catch(() => {});
    isAnswering.current = false;
  }, []);
}
