import { useEffect, useEffectEvent } from 'react';
import { holdBack } from './browserBack.web';
import type { UseBackPress } from './useBackPress.types';

export const useBackPress: UseBackPress = (isActive, onBack) => {
  const goBack = useEffectEvent(onBack);
  useEffect(() => (isActive ? holdBack(() => goBack()) : undefined), [isActive]);
};
