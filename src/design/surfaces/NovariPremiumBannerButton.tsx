/*
 * Puts one pressable row on the brand gradient: a picture in a circle, two lines of text and an
 * arrow. Title and subtitle share the same fitting rule, and a press anywhere on the row calls
 * `onPress`.
 */
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { BrandGradient } from './BrandGradient';

/**
 * Read once from the light theme, as the gradient's colours are, so text and background stay
 * matched whatever theme is active.
 */
const { white } = lightTheme.colors.brand;

/** A long quiz title on one line would shrink until nobody can read it. */
const fitted = { numberOfLines: 2, adjustsFontSizeToFit: true };

/**
 * `activeOpacity` runs from 0 to 1; `Pressable` has no such setting, so the row's style applies it
 * while pressed.
 */
type Props = { title: string; subtitle: string; onPress: () => void; activeOpacity?: number };

/** The purple banner that leads to a form or a quiz. */
export function NovariPremiumBannerButton({ title, subtitle, onPress, activeOpacity = 0.2 }: Props) {
  // The gradient lies outside the `Pressable`, so a press fades the row's content and leaves the
  // purple as it is.
  return (
    <BrandGradient style={styles.box}>
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [styles.row, pressed && { opacity: activeOpacity }]}
      >
        <View style={styles.avatar}>
          <NovariImage source={ImageIndex.BrandAvatarDogTransparent} style={styles.dog} contentFit="contain" />
        </View>
        <View style={styles.texts}>
          <NovariText type="body" size="md" weight="bold" color={white} {...fitted}>
            {title}
          </NovariText>
          <NovariText type="body" size="sm" weight="regular" color={white} {...fitted}>
            {subtitle}
          </NovariText>
        </View>
        <IconIndex.v2.ArrowRight width={25} height={25} color={white} />
      </Pressable>
    </BrandGradient>
  );
}

/**
 * `texts` takes the width between circle and arrow. That limit is what makes a long title wrap and
 * then shrink, instead of pushing the arrow out.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  box: { borderRadius: radius.mdlg },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: spacing.sm, borderRadius: radius.mdlg },
  avatar: {
    width: 38.5,
    height: 38.5,
    borderRadius: radius.full,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brand.lightBlue,
  },
  dog: { width: 30, height: 30 },
  texts: { flex: 1 },
}));
