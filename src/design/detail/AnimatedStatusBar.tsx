import { useIsFocused } from 'expo-router';
import { useState } from 'react';
import { StatusBar } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** The system's signs are white over the photos and dark over the white band. Other pages keep their own. */
export function AnimatedStatusBar({ backgroundOpacity }: { backgroundOpacity: SharedValue<number> }) {
  const [isDark, setIsDark] = useState(false);
  const isFocused = useIsFocused();
  useAnimatedReaction(
    () => backgroundOpacity.value > 0.4,
    (next, before) => {
      if (next !== (before ?? false)) scheduleOnRN(setIsDark, next);
    },
  );
  return isFocused ? <StatusBar barStyle={isDark ? 'dark-content' : 'light-content'} /> : null;
}
