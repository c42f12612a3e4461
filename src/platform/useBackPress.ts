import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import type { UseBackPress } from './useBackPress.types';

export const useBackPress: UseBackPress = (isActive, onBack) => {
  const goBack = useEffectEvent(onBack);
  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, [isActive]);
};
