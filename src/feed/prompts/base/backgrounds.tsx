import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { GradientView } from '@/design/surfaces/GradientView';
import { cover } from '../../plainStyles';

type BlurProps = { style?: StyleProp<ViewStyle>; intensity?: number; children?: ReactNode };

/** A panel of frosted glass. */
export function BackgroundBlur({ style, intensity = 85, children }: BlurProps) {
  return (
    <View style={[styles.panel, style]}>
      <BlurView tint="extraLight" intensity={intensity} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.5)'];

/** Darkens a picture, so that what lies on it can be read. */
export function BackgroundGradientImage({ colors = SHADE, children }: { colors?: string[]; children?: ReactNode }) {
  return (
    <GradientView colors={colors} style={cover}>
      {children}
    </GradientView>
  );
}

const styles = StyleSheet.create(({ radius, spacing }) => ({
  panel: { overflow: 'hidden', borderRadius: radius.md, padding: spacing.xs, gap: spacing.xs },
}));
