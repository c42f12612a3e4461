/*
 * Lets one page through facts in a horizontal scroll view while a row of dots follows. The
 * measured width of the outer box sets the width of the pages and is what the dots reckon with, so
 * both change in one render. The scroll offset bypasses React state: the handler writes it to a
 * shared value that the dots read. Title and text together are the key, so no two facts may have
 * both alike.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useBox } from '@/platform/useBox';
import { PageIndicator } from './PageIndicator';

/**
 * Taken once when the module loads, so these two stay the light theme's, while the stylesheet gets
 * its colours from the theme passed to it.
 */
const { black, neutrals } = lightTheme.colors;

/** Of the last card: the next one is mostly as wide. */
let lastWidth: number | undefined;

/** A card of short facts to page through, told by the dog. */
export function FunFacts({ data }: { data: readonly { title: string; text: string }[] }) {
  // Counts only for the first guess, and only while no card has been measured: `useState` ignores
  // its argument on later renders.
  const screenWidth = useWindowDimensions().width;
  // a guess at first: without a width the text would be as high as it has letters, and push down what follows
  const [width, setWidth] = useState(lastWidth ?? screenWidth - 2 * lightTheme.spacing.sm);
  const box = useBox((place) => {
    // Outlives the component, so a card mounted later starts with this width; setting it renders
    // nothing.
    lastWidth = place.width;
    // `pagingEnabled` stops at multiples of the scroll view's own width, so pages of another width
    // would come to rest askew.
    setWidth(place.width);
  });
  const scrollX = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollX.value = contentOffset.x;
  });

  return (
    <View {...box} style={styles.container}>
      <View style={styles.card}>
        <Animated.ScrollView
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          alwaysBounceVertical={false}
          scrollEventThrottle={16}
          onScroll={onScroll}
        >
          {data.map(({ title, text }) => (
            <View key={title + text} style={[styles.page, { width }]}>
              <View style={styles.heading}>
                <NovariText type="body" size="md" weight="bold" color={black} style={styles.title}>
                  {title}
                </NovariText>
                <NovariImage source={ImageIndex.BrandAvatarDog} style={styles.dog} />
              </View>
              <NovariText type="body" size="md" weight="regular" color={neutrals[800]}>
                {text}
              </NovariText>
            </View>
          ))}
        </Animated.ScrollView>
      </View>
      <View style={styles.dots} aria-hidden>
        {data.map(({ title, text }, index) => (
          <PageIndicator key={title + text} index={index} width={width} scrollX={scrollX} />
        ))}
      </View>
    </View>
  );
}

/**
 * `flexShrink` makes a long title wrap instead of pushing the dog out of the row.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  container: { width: '100%', gap: 1.5 * spacing.xs },
  card: { ...shadowStyle, borderRadius: radius.mdlg, backgroundColor: colors.brand.white },
  page: { padding: spacing.sm, gap: 0.9 * spacing.sm },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.xs },
  title: { flexShrink: 1 },
  dog: { width: 32, aspectRatio: 1, borderRadius: radius.smmd },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 1.5 * spacing.xs },
}));
