/*
 * Registers with `holdBack` while active.
 */
import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { holdBack } from './browserBack.web';
import type { UseBackPress } from './useBackPress.types';

export const useBackPress: UseBackPress = (isActive, onBack) => {
  const navigation = useNavigation();
  const goBack = useEffectEvent(onBack);
  const isInFront = useEffectEvent(() => navigation.isFocused());
  useEffect(() => {
    // What `holdBack` returns serves as the effect's cleanup. The effect events reach the newest
    // `onBack` without registering again.
    if (isActive) return holdBack({ goBack: () => goBack(), isInFront: () => isInFront() });
  }, [isActive]);
};
