import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { GradientView } from '@/design/surfaces/GradientView';
import { cover } from '../../plainStyles';

/** A panel of frosted glass. Android draws no blur behind it, and in a browser one makes the swipes stutter. */
export function BackgroundBlur({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  return <View style={[styles.panel, style]}>{children}</View>;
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
  panel: {
    overflow: 'hidden',
    borderRadius: radius.md,
    padding: spacing.xs,
    gap: spacing.xs,
    backgroundColor: 'rgba(249, 249, 249, 0.7)',
  },
}));
