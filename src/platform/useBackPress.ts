import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import type { UseBackPress } from './useBackPress.types';

export const useBackPress: UseBackPress = (isActive, onBack) => {
  const latest = useRef(onBack);
  useEffect(() => {
    latest.current = onBack;
  });

  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      latest.current();
      return true;
    });
    return () => subscription.remove();
  }, [isActive]);
};
