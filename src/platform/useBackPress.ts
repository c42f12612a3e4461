/*
 * Hands the phone's hardware back press to `onBack` for as long as the hook is active and mounted.
 */
import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import type { UseBackPress } from './useBackPress.types';

export const useBackPress: UseBackPress = (isActive, onBack) => {
  const navigation = useNavigation();
  const goBack = useEffectEvent(() => {
    // Returning false leaves the press to the listener that was registered before this one.
    const isInFront = navigation.isFocused();
    if (isInFront) onBack();
    return isInFront;
  });
  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => goBack());
    return () => subscription.remove();
  }, [isActive]);
};
