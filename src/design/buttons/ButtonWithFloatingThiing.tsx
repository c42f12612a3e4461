/*
 * Draws a wide pill with a label and, if a picture is given, a gently moving illustration on top
 * of its right end. Both sit in one Pressable, so a touch on either counts as a press of the
 * button and both dim together.
 */
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { AnimatedFloatingNovariImage } from '@/design/decorations/AnimatedFloatingNovariImage';
import type { PictureSource } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';

type Props = {
  label: string;
  onPress: () => void;
  /** Floats at the button's right end, and a little beyond it. */
  thiingSource?: PictureSource;
};

/** A wide button with room for an illustration that floats above it. */
export function ButtonWithFloatingThiing({ label, onPress, thiingSource }: Props) {
  // The picture comes after the pill so that it lies over it, and it is positioned absolutely, so
  // the pill has the same size and the label the same room with or without it.
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.box, pressed && styles.pressed]}>
      <View style={styles.pill}>
        <NovariText type="body" size="md" weight="medium" style={styles.label}>
          {label}
        </NovariText>
      </View>
      {thiingSource && (
        <AnimatedFloatingNovariImage
          source={thiingSource}
          contentFit="contain"
          animationConfig={{ floatY: 1, rotationDeg: 3, scaleFactor: 0.98 }}
          style={picture}
        />
      )}
    </Pressable>
  );
}

const { spacing } = lightTheme;
/**
 * Built once from the light theme when the module loads, unlike the styles below, which receive
 * their theme through a function. The negative top lifts the picture above the edge of the box.
 */
const picture = plainStyle({
  position: 'absolute',
  top: -spacing.xs,
  right: spacing.xxs,
  width: 90,
  height: 90,
  zIndex: 1,
});

/**
 * The box is 87 high and centres a pill of 70, which leaves 8.5 free above and below. Its overflow
 * has to stay visible, or the part of the picture outside the box would be cut off. The right
 * padding of 100 holds the label back from the picture, which is 90 wide.
 */
const styles = StyleSheet.create((theme) => ({
  box: { height: 87, justifyContent: 'center', overflow: 'visible' },
  pill: {
    height: 70,
    justifyContent: 'center',
    paddingLeft: theme.spacing.sm,
    paddingRight: 100,
    borderRadius: theme.radius.lg,
    backgroundColor: theme.colors.neutrals[50],
  },
  label: { color: theme.colors.brand.boldPurple },
  pressed: { opacity: 0.7 },
}));
