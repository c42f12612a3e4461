/*
 * Sets a title and subtitle on a translucent panel chosen to suit the text's colour, and slides
 * the panel down when tabs are showing. Either text may be missing; without both nothing is drawn.
 * Touches pass through to what lies below.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { getContrast, getShadeOpacity } from '@/design/theme/contrast';
import { lightTheme } from '@/design/theme/lightTheme';
import { TAB_BAR_HEIGHT } from '../gallery/galleryMeasures';

const { black, brand } = lightTheme.colors;

type Props = {
  title: string;
  subtitle: string;
  textColor: string;
  topOffset: number;
  /** The title makes room for the tabs. */
  isTabBarVisible: boolean;
};

/** What a photo or video is called, over its upper part. */
export function VideoTitle({ title, subtitle, textColor, topOffset, isTabBarVisible }: Props) {
  if (!title && !subtitle) return null;
  // Dark means that the text stands out more against white than against black. White text has no
  // contrast with white, so it gets the black panel, whose opacity depends on the text's colour.
  const isDark = getContrast(textColor, brand.white) > getContrast(textColor, black);
  const backgroundColor = isDark
    ? 'rgba(255, 255, 255, 0.9)'
    : `rgba(0, 0, 0, ${getShadeOpacity(textColor, CONTRAST)})`;
  // With an offset of 50 the margin is 50 without tabs, and 58 plus the bar's height with them.
  const marginTop = topOffset + (isTabBarVisible ? TAB_BAR_HEIGHT + 8 : 0);
  return (
    <Animated.View pointerEvents="none" style={[sides, cssTransition('marginTop', { marginTop }, MOVE)]}>
      <View style={[styles.panel, { backgroundColor }]}>
        {title ? (
          <NovariText type="body" size="xl" weight="bold" color={textColor} role="heading" maxFontSizeMultiplier={1.2}>
            {title}
          </NovariText>
        ) : null}
        {subtitle ? (
          <NovariText type="body" size="sm" weight="regular" color={textColor} style={styles.subtitle}>
            {subtitle}
          </NovariText>
        ) : null}
      </View>
    </Animated.View>
  );
}

/** With something left for the subtitle, which is a little paler. */
const CONTRAST = 5;
const MOVE = { duration: 250 };
/**
 * `flex-start` keeps the panel as wide as its text needs, not as wide as the page.
 */
const sides = { marginHorizontal: 24, alignItems: 'flex-start' } as const;

const styles = StyleSheet.create(({ spacing }) => ({
  panel: {
    borderRadius: 16,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
  },
  subtitle: { opacity: 0.9 },
}));
