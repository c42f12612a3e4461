/*
 * Draws the button for signing in with an outside provider. The type picks the icon and title from
 * a table, and a press goes straight to onPress, so the sign-in itself is the caller's work. While
 * pressed, the face shrinks and moves up a little.
 */
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { NovariText } from '@/design/text/NovariText';

/**
 * The type prop takes its allowed values from these keys, so a new entry here is at once a valid
 * button.
 */
const providers = { google: { Icon: IconIndex.Google, title: 'Continue with Google' } };

type Props = { type: keyof typeof providers; onPress: () => void; disabled?: boolean };

export function SocialLoginButton({ type, onPress, disabled = false }: Props) {
  const { Icon, title } = providers[type];
  return (
    <Pressable role="button" disabled={disabled} onPress={onPress} style={styles.target}>
      {({ pressed }) => (
        <Animated.View
          style={[motion, { transform: [{ scale: pressed ? 0.95 : 1 }, { translateY: pressed ? -2 : 0 }] }]}
        >
          <View style={styles.button}>
            <CloudGradient style={styles.background} />
            {/* in a browser a drawing by itself would lie under the gradient */}
            <View>
              <Icon width={24} height={24} />
            </View>
            <NovariText type="body" size="md" weight="bold" style={styles.title}>
              {title}
            </NovariText>
          </View>
        </Animated.View>
      )}
    </Pressable>
  );
}

/**
 * Eases the change of transform both on press and on release, so the face doesn't jump between the
 * scales 1 and 0.95.
 */
const motion = {
  transitionProperty: 'transform',
  transitionDuration: 300,
  transitionTimingFunction: 'ease-in-out',
} as const;
/**
 * The gradient fills the whole button, and overflow cuts it off at the rounded corners.
 */
const styles = StyleSheet.create(({ radius, spacing }) => ({
  target: { borderRadius: radius.lg },
  button: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    borderRadius: radius.lg,
    overflow: 'hidden',
  },
  background: { ...StyleSheet.absoluteFill },
  title: { flexShrink: 1 },
}));
