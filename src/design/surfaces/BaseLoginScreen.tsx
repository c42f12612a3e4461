/*
 * Frames a screen with a background, a header and a content area that takes the remaining height.
 * The background is drawn first and lies outside the layout, so header and content come on top of
 * it. The header keeps its height even when both logo and back arrow are missing, so the content
 * begins at the same place on each screen.
 */
import { useCanGoBack, useRouter } from 'expo-router';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { NovariImage } from '@/design/images/NovariImage';
import { deg } from './deg';
import { GradientView } from './GradientView';

type Props = {
  children?: ReactNode;
  /** Style of the view that holds the children. */
  innserStyle?: StyleProp<ViewStyle>;
  /**
   * `white` draws no layer at all: the screen's own background colour shows. An object gives a
   * gradient, its angle in degrees.
   */
  backgroundMode?: 'gradient' | 'white' | { colors: readonly string[]; locations: readonly number[]; deg: number };
  disableBack?: boolean;
  hideLogo?: boolean;
};

/** The frame of sign-in and similar screens: a way back, the logo, and the content over a background. */
export function BaseLoginScreen({
  children,
  innserStyle,
  backgroundMode = 'gradient',
  disableBack = false,
  hideLogo = false,
}: Props) {
  const router = useRouter();
  // On the first screen of a stack there is nothing to return to, so the arrow is left out even if
  // `disableBack` is false.
  const canGoBack = useCanGoBack();

  return (
    <View style={styles.screen}>
      {backgroundMode === 'gradient' && (
        <NovariImage source={ImageIndex.BackgroundClouds} style={styles.background} contentFit="cover" />
      )}
      {typeof backgroundMode === 'object' && (
        <GradientView
          colors={backgroundMode.colors}
          locations={backgroundMode.locations}
          {...deg(backgroundMode.deg)}
          style={styles.background}
        />
      )}
      <View style={styles.header}>
        {!disableBack && canGoBack && (
          <PressToScale aria-label="Go back" hitSlop={12} onPress={() => router.back()} style={styles.back}>
            <IconIndex.ArrowLeft width={24} height={24} color={ColorIndex.solidBlack} />
          </PressToScale>
        )}
        {!hideLogo && (
          <NovariImage source={ImageIndex.LogoPurple} style={styles.logo} contentFit="contain" alt="Novari" />
        )}
      </View>
      <View style={[styles.content, innserStyle]}>{children}</View>
    </View>
  );
}

/**
 * With a top inset of 47 the header starts at 67 and the content at 94. The 37 high logo is
 * centred in the 27 high header and reaches 5 beyond it above and below. `back` is absolute, so
 * the arrow doesn't push the logo off centre.
 */
const styles = StyleSheet.create((theme, rt) => ({
  screen: { flex: 1, paddingTop: rt.insets.top + 20, backgroundColor: theme.colors.brand.white },
  background: { ...StyleSheet.absoluteFill },
  header: { height: 27, marginHorizontal: 20, alignItems: 'center', justifyContent: 'center' },
  back: { position: 'absolute', left: 0 },
  logo: { width: 132, height: 37 },
  content: { flex: 1 },
}));
