import { BlurView, type BlurViewProps } from 'expo-blur';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = Pick<BlurViewProps, 'tint' | 'intensity' | 'style'> & { useBlur: boolean; children: ReactNode };

/** Keeps a text readable over a picture. */
export function ConditionalBlurWrapper({ useBlur, tint = 'dark', intensity = 30, style, children }: Props) {
  if (!useBlur) return children;
  return (
    <BlurView tint={tint} intensity={intensity} style={style}>
      {tint === 'dark' && <View style={shade} />}
      {children}
    </BlurView>
  );
}

/** With the blur's own tint: white can be read over a white picture too. */
const shade = { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.45)' };
