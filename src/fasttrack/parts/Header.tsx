/*
 * Draws the top of a page: a row with the avatar, the school's logo and one button, above a speech
 * bubble that holds the title and subtitle. The button either skips or goes back, depending on
 * whether a skip action came in. The back action and the button are exported too, so a page can
 * use them without the rest. The bubble's pointer is placed from the avatar's size, which keeps
 * the two lined up.
 */
import { router } from 'expo-router';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { useSchoolData } from '@/school/profile/SchoolContext';

/**
 * Also sets the button's least width and the pointer's offset, so a change here moves all three
 * together.
 */
const AVATAR = 50;
/**
 * With 12 the pointer sits at top -6 and left (50 - 12) / 2 = 19, so its middle is at 25, the same
 * as the avatar's.
 */
const POINTER = 12;

type Props = {
  title: string;
  subtitle: string;
  /** In place of the way back. */
  skipAction?: () => void;
};

/** Tiko and the school side by side, and what Tiko says. */
export function Header({ title, subtitle, skipAction }: Props) {
  const { schoolCMSData } = useSchoolData({ schoolDataGuaranteed: true });
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <NovariImage source={ImageIndex.BrandAvatarDog} style={styles.avatar} />
        <NovariImage source={schoolCMSData?.logo?.url} contentFit="contain" style={styles.logo} />
        <HeaderButton title={skipAction ? 'Skip' : 'Back'} onPress={skipAction ?? goBack} />
      </View>
      <View style={styles.bubble}>
        <View style={styles.pointer} />
        <NovariText type="body" size="lg" weight="bold" role="heading" style={styles.text}>
          {title}
        </NovariText>
        <NovariText type="body" size="md" weight="regular" style={styles.text}>
          {subtitle}
        </NovariText>
      </View>
    </View>
  );
}

export function goBack(): void {
  // With no page to go back to, the press does nothing.
  if (router.canGoBack()) router.back();
}

export function HeaderButton({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
      <NovariText type="body" size="md" weight="medium" style={styles.buttonText}>
        {title}
      </NovariText>
    </Pressable>
  );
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
  bubble: {
    gap: spacing.xxs,
    padding: spacing.sm,
    borderRadius: radius.lg,
    backgroundColor: colors.brand.boldPurple,
  },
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
