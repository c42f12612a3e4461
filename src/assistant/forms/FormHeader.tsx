import { router } from 'expo-router';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';

const AVATAR = 50;
const POINTER = 12;

type ButtonProps = { title?: string; onPress?: () => void };

export type FormHeaderProps = {
  title?: string;
  subtitle?: string;
  rightButtonText?: string;
  /** In place of the way back. */
  onRightButtonPress?: () => void;
  /** A logo between the two. */
  imgSrc?: string | null;
};

/** The header of a form: Tiko, who says what it is about, and the way back. */
export function FormHeader({ title, subtitle, rightButtonText, onRightButtonPress, imgSrc }: FormHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <NovariImage source={ImageIndex.BrandAvatarDog} style={styles.avatar} />
        {imgSrc ? <NovariImage source={imgSrc} contentFit="contain" style={styles.logo} /> : null}
        <FormHeaderButton title={rightButtonText} onPress={onRightButtonPress} />
      </View>
      <View style={styles.bubble}>
        <View style={styles.pointer} />
        {title ? (
          <NovariText type="body" size="lg" weight="bold" role="heading" style={styles.text}>
            {title}
          </NovariText>
        ) : null}
        {subtitle ? (
          <NovariText type="body" size="md" weight="regular" style={styles.text}>
            {subtitle}
          </NovariText>
        ) : null}
      </View>
    </View>
  );
}

/** Leads back, unless it is given something else to do. */
export function FormHeaderButton({ title = 'Back', onPress = goBack }: ButtonProps) {
  return (
    <Pressable
      role="button"
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <NovariText type="body" size="md" weight="medium" style={styles.buttonText}>
        {title}
      </NovariText>
    </Pressable>
  );
}

/** On the first page of the app it does nothing. */
export function goBack(): void {
  if (router.canGoBack()) router.back();
}

const styles = StyleSheet.create(({ colors, opacity, radius, spacing }) => ({
  header: { gap: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: radius.full },
  logo: { flex: 1, height: 40 },
  // as wide as the avatar: the logo stands in the middle
  button: { minWidth: AVATAR, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  pressed: { opacity: opacity[50] },
  buttonText: { color: colors.neutrals[500] },
  bubble: { gap: spacing.xxs, padding: spacing.sm, borderRadius: radius.lg, backgroundColor: colors.brand.boldPurple },
  // a square on its corner, half of it behind the bubble's edge, under the middle of the avatar
  pointer: {
    position: 'absolute',
    top: -POINTER / 2,
    left: (AVATAR - POINTER) / 2,
    width: POINTER,
    height: POINTER,
    borderRadius: 2,
    backgroundColor: colors.brand.boldPurple,
    transform: [{ rotate: '45deg' }],
  },
  text: { color: colors.brand.white },
}));
