import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { FadeOut, LinearTransition } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = { label: string; onRemove: () => void; children: ReactNode };

/** A field that the student has added and can take away again. */
export function OnboardingAddableField({ label, onRemove, children }: Props) {
  return (
    <Animated.View exiting={FadeOut.duration(250)} layout={LinearTransition} style={fadeIn}>
      <View style={styles.header}>
        <NovariText type="body" size="md" weight="medium" style={styles.label}>
          {label}
        </NovariText>
        <Pressable
          role="button"
          aria-label={`Remove ${label}`}
          hitSlop={12}
          onPress={onRemove}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <IconIndex.v2.Trash width={20} height={20} color={lightTheme.colors.neutrals[400]} />
        </Pressable>
      </View>
      {children}
    </Animated.View>
  );
}

/** An `entering` animation would hide the field for a moment in a browser, and a hidden field takes no focus. */
const fadeIn = { animationName: { from: { opacity: 0 }, to: { opacity: 1 } }, animationDuration: 300 };

const styles = StyleSheet.create(({ opacity, spacing }) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, minHeight: 36 },
  label: { flex: 1 },
  pressed: { opacity: opacity[50] },
}));
