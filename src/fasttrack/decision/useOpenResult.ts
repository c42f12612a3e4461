import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useState } from 'react';

/** So long the school seems to think (ms). */
const SUSPENSE = 5000;

type StackState = { index: number; routes: { key: string; name: string; params?: object }[] };
type FormStack = { getState: () => StackState; reset: (state: StackState) => void };

/**
 * Opens the answer after a moment of suspense, but not over another page that the student has gone to meanwhile. It takes
 * the place of all questions: the way back from it leads to the school.
 */
export function useOpenResult(): (isAccepted: boolean) => void {
  const navigation = useNavigation<FormStack>();
  const isFocused = useIsFocused();
  const [isAccepted, setIsAccepted] = useState<boolean>();
  const [isTold, setIsTold] = useState(false);

  useEffect(() => {
    if (isAccepted === undefined) return;
    const timer = setTimeout(() => setIsTold(true), SUSPENSE);
    return () => clearTimeout(timer);
  }, [isAccepted]);

  useEffect(() => {
    if (!isTold || !isFocused) return;
    const result: StackState['routes'][number] = isAccepted
      ? { key: 'accepted', name: 'congratulations' }
      : { key: 'deferred', name: 'need-more-time', params: { firstView: 'true' } };
    navigation.reset({ ...navigation.getState(), index: 0, routes: [result] });
  }, [isTold, isFocused, isAccepted, navigation]);

  return setIsAccepted;
}
