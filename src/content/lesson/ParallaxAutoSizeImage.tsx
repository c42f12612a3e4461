import { useState } from 'react';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { NovariImage } from '@/design/images/NovariImage';

type Props = {
  imageUrl: string;
  width: number;
  /** Width divided by height, where it is known before the picture has come. */
  aspectRatio?: number;
  scrollY: SharedValue<number>;
  /** 0: the picture scrolls away like any other. */
  parallaxFactor: number;
};

/** A picture at the top of a page, as high as its shape asks for, that stays a little behind when the page scrolls. */
export function ParallaxAutoSizeImage({ imageUrl, width, aspectRatio = 1.5, scrollY, parallaxFactor }: Props) {
  const [ratio, setRatio] = useState(aspectRatio);
  const motion = useAnimatedStyle(() => ({
    transform: [{ translateY: 0.4 * parallaxFactor * Math.max(0, scrollY.value) }],
  }));
  return (
    <Animated.View style={[{ width, height: width / ratio, zIndex: -1 }, motion]}>
      <NovariImage
        source={imageUrl}
        contentFit="cover"
        style={{ width: '100%', height: '100%' }}
        onLoad={({ source }) => {
          if (source.width > 0 && source.height > 0) setRatio(source.width / source.height);
        }}
      />
    </Animated.View>
  );
}
