import { BlurView, type BlurViewProps } from 'expo-blur';
import type { ReactNode } from 'react';

type Props = Pick<BlurViewProps, 'tint' | 'intensity'> & { useBlur: boolean; children: ReactNode };

/** Keeps a text readable over a picture. */
export function ConditionalBlurWrapper({ useBlur, tint = 'dark', intensity = 30, children }: Props) {
  if (!useBlur) return children;
  return (
    <BlurView tint={tint} intensity={intensity}>
      {children}
    </BlurView>
  );
}
