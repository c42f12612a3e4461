import { useNavigation } from 'expo-router';
import { useCallback } from 'react';

type StackState = { index: number; routes: { key: string; name: string; params?: object }[] };
type FormStack = { getState: () => StackState; reset: (state: StackState) => void };

/** Puts a page in the place of the whole form: the way back from it leads to the school. */
export function useReplaceForm(): (page: string, params?: object) => void {
  const navigation = useNavigation<FormStack>();
  return useCallback(
    (page, params) =>
      navigation.reset({ ...navigation.getState(), index: 0, routes: [{ key: page, name: page, params }] }),
    [navigation],
  );
}
