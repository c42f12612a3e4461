/*
 * Draws a card with a title above, an optional round picture in the middle and a subtitle below,
 * all on one of two gradients. The gradient's name looks up both the background component and the
 * text colour, so the two can't be mixed up. Title and subtitle share one style that follows the
 * system's text size.
 */
import type { ComponentType } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { PressToScale } from '@/design/buttons/PressToScale';
import { BrandGradient } from '@/design/surfaces/BrandGradient';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = {
  title: string;
  subtitle: string;
  /**
   * Without it the card is still drawn, but disabled.
   */
  onPress?: () => void;
  /** Drawn without props inside a round frame. */
  Image?: ComponentType;
  gradient: 'brand' | 'cloud';
};

const { white, darkPurple } = lightTheme.colors.brand;
const looks = {
  brand: { Gradient: BrandGradient, color: white },
  cloud: { Gradient: CloudGradient, color: darkPurple },
};

/** One of the big buttons of a screen that leads on to others. */
export function BaseNavigationCard({ title, subtitle, onPress, Image, gradient }: Props) {
  const look = looks[gradient];
  // The types rule this out, so it catches a name that got past the compiler. It has to come
  // before the look is taken apart, which would fail with a less telling error.
  if (!look) throw new Error(`Not supported gradient (${gradient})`);
  const { Gradient, color } = look;
  // Both halves start from the same height and grow alike, which keeps the picture in the middle
  // while the texts fit. At a text scale of 1.5 each starts from 63 instead of 42.
  const half = styles.half(useWindowDimensions().fontScale);

  return (
    <PressToScale
      aria-label={`${title}. ${subtitle}`}
      minScale={0.97}
      disabled={!onPress}
      onPress={onPress}
      style={styles.card}
    >
      <Gradient style={styles.content}>
        <View style={half}>
          <NovariText type="body" size="md" weight="bold" color={color} style={styles.text}>
            {title}
          </NovariText>
        </View>
        {Image && (
          <View style={styles.frame}>
            <Image />
          </View>
        )}
        <View style={half}>
          <NovariText type="body" size="sm" weight="regular" color={color} style={styles.text}>
            {subtitle}
          </NovariText>
        </View>
      </Gradient>
    </PressToScale>
  );
}

/**
 * The shadow's opacity and radius must follow the spread to override it. Clipping is left to the
 * inner content, as on iOS a view that clips its children loses its own shadow.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: {
    ...shadowStyle,
    flex: 1,
    borderRadius: radius.mdlg,
    backgroundColor: colors.brand.white,
    shadowOpacity: 0.1,
    shadowRadius: radius.sm,
  },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    gap: spacing.xs,
    padding: spacing.xs,
    borderRadius: radius.mdlg,
    overflow: 'hidden',
  },
  /** Room for two lines above the picture and below it: cards side by side stay level when one says more. */
  half: (fontScale: number) => ({ flexGrow: 1, flexBasis: 42 * fontScale, justifyContent: 'center' }),
  frame: {
    borderWidth: 1.5,
    borderColor: colors.brand.darkPurple,
    borderRadius: radius.full,
    overflow: 'hidden',
  },
  text: { textAlign: 'center' },
}));
