/*
 * Draws a wide button that opens the resources page, and that shrinks and fades a little while it
 * is held. The press-in and press-out events flip one flag, the flag picks one of two prebuilt
 * looks, and the transition moves the row between them.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const { boldPurple } = lightTheme.colors.brand;

/** The way to the student's resources. */
export function ResourcesSection() {
  const [isPressed, setPressed] = useState(false);
  return (
    <Pressable
      role="button"
      onPress={() => router.navigate('/schools/my-apps/resources')}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={styles.area}
    >
      <Animated.View style={[styles.row, isPressed ? pressed : released]}>
        <NovariText type="body" size="md" weight="bold" color={boldPurple} style={styles.title}>
          Your Resources
        </NovariText>
        <NovariImage source={ThiingsIndex.toolbox} contentFit="contain" style={styles.picture} />
        <IconIndex.v2.ArrowRight color={boldPurple} />
      </Animated.View>
    </Pressable>
  );
}

/**
 * Gives both looks the same two properties and the same 200 ms, so pressing and letting go are
 * animated alike. The looks are built once, when the module loads, and reused by each render.
 */
const look = (scale: number, opacity: number) =>
  cssTransition(['transform', 'opacity'], { transform: [{ scale }], opacity }, { duration: 200 });
/**
 * At a scale of 0.95 a row 300 wide is drawn 285 wide. A transform leaves the layout alone, so the
 * neighbours stay put, and the Pressable around the row keeps its full touch area.
 */
const pressed = look(0.95, 0.8);
const released = look(1, 1);

/**
 * The picture is as high as the row, 74, and the title's flex pushes it and the arrow to the
 * right.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  area: { paddingHorizontal: spacing.sm },
  row: {
    height: 74,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderRadius: radius.xl,
    backgroundColor: colors.neutrals[50],
  },
  title: { flex: 1 },
  picture: { width: 74, height: 74 },
}));
