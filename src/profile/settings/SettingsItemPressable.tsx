import type { ComponentProps } from 'react';
import { interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { PressToScale } from '@/design/buttons/PressToScale';

/** A row that gives way a little, and lifts, while it is pressed. */
export function SettingsItemPressable({ style, ...props }: Omit<ComponentProps<typeof PressToScale>, 'progress'>) {
  const progress = useSharedValue(0);
  const lift = useAnimatedStyle(() => ({ top: interpolate(progress.value, [0, 1], [0, -2]) }));
  return <PressToScale {...props} progress={progress} minScale={0.95} style={[style, lift]} />;
}
