import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { useBackPress } from '@/platform/useBackPress';
import { useReplaceForm } from '../useReplaceForm';

/** So long the school seems to think (ms). */
const SUSPENSE = 5000;

/**
 * Opens the answer after a moment of suspense, or at once for whoever wants to go back meanwhile. It doesn't come over
 * another page that the student has gone to.
 */
export function useOpenResult(): (isAccepted: boolean) => void {
  const replaceForm = useReplaceForm();
  const isFocused = useIsFocused();
  const [isAccepted, setIsAccepted] = useState<boolean>();
  const [isTold, setIsTold] = useState(false);
  const isThinking = isAccepted !== undefined && !isTold;
  useBackPress(isThinking, () => setIsTold(true));

  useEffect(() => {
    if (!isThinking) return;
    const timer = setTimeout(() => setIsTold(true), SUSPENSE);
    return () => clearTimeout(timer);
  }, [isThinking]);

  useEffect(() => {
    if (!isTold || !isFocused) return;
    if (isAccepted) replaceForm('congratulations');
    else replaceForm('need-more-time', { firstView: 'true' });
  }, [isTold, isFocused, isAccepted, replaceForm]);

  return setIsAccepted;
}
