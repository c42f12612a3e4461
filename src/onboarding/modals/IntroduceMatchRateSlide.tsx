/*
 * Shows a heading and a sentence above a large flame with the match rate in a white circle. The
 * rate comes from the pager as a number and is printed as it is, with a percent sign.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { SlideProps } from './ModalPager';
import { SlideText } from './SlideText';
import { useSlideScale } from './useSlideScale';

export function IntroduceMatchRateSlide({ matchRate }: SlideProps) {
  // Scales flame and circle together, so that their overlap stays in proportion. A transform
  // leaves the layout alone, and the picture's area still fills the rest of the page.
  const scale = useSlideScale();
  return (
    <View style={styles.slide}>
      <View style={styles.texts}>
        <SlideText type="display" size="sm" weight="bold" role="heading">
          Introducing Match Rate
        </SlideText>
        <SlideText type="body" size="md" weight="regular">
          The more you tell us, the better chance Tiko has of finding the best match
        </SlideText>
      </View>
      <View style={[styles.picture, { transform: [{ scale }] }]}>
        <NovariImage source={ThiingsIndex.flame} contentFit="contain" style={styles.flame} />
        <View style={styles.rate}>
          <NovariText
            type="body"
            size="md"
            weight="bold"
            color={lightTheme.colors.brand.boldPurple}
            maxFontSizeMultiplier={1.2}
          >{`${matchRate}%`}</NovariText>
        </View>
      </View>
    </View>
  );
}

/**
 * The negative margin lifts the 60 high circle back over the flame, to end spacing.sm above its
 * lower edge. It comes after the flame and so lies on top.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  slide: { flex: 1, gap: spacing.lg, paddingHorizontal: spacing.md },
  texts: { gap: spacing.sm },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  flame: { width: 230, height: 230 },
  rate: {
    width: 60,
    height: 60,
    marginTop: -60 - spacing.sm,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: colors.brand.white,
    boxShadow: '0px 4px 16px rgba(0,0,0,0.15)',
  },
}));
