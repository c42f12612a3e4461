import { memo } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariImage } from '@/design/images/NovariImage';
import { lightTheme } from '@/design/theme/lightTheme';
import type { CarouselRendererProps } from './CarouselRenderer.types';
import { parallaxPhotoPose } from './carouselGeometry';

/** A photo that straightens inside its frame on the way to the middle. */
export const ParallaxPhotoRenderer = memo(function ParallaxPhotoRenderer({
  item,
  index,
  scrollX,
  itemWidth,
}: CarouselRendererProps) {
  const pose = useAnimatedStyle(() => {
    const { scale, rotate } = parallaxPhotoPose(index, scrollX.value);
    return { transform: [{ scale }, { rotate: `${rotate}deg` }] };
  });

  return (
    <View style={[styles.frame, { width: itemWidth }]}>
      <Animated.View style={[styles.photo, styles.place, pose]}>
        <NovariImage source={item.url} style={styles.photo} contentFit="cover" />
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  // in a lower place it shows less of the photo, and stays whole itself
  frame: { aspectRatio: 0.83, maxHeight: '100%', borderRadius: 20, overflow: 'hidden', paddingBottom: 10 },
  photo: { width: '100%', height: '100%', borderRadius: 20 },
  // until it has come, what lies on it doesn't hang in the air
  place: { backgroundColor: lightTheme.colors.brand.lightBlue },
});
