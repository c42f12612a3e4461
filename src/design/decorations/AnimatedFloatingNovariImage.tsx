import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariImage, type NovariImageProps } from '@/design/images/NovariImage';
import { type FloatingValues, useFloatingMotion } from './useFloatingMotion';

type Props = Omit<NovariImageProps, 'style'> & {
  style?: StyleProp<ImageStyle>;
  animate?: boolean;
  /** In place of what is drawn for each copy. */
  animationConfig?: Partial<FloatingValues>;
};

/** A picture that floats, sways, tilts and breathes, each copy at its own pace. */
export function AnimatedFloatingNovariImage({ style, animate, animationConfig, ...imageProps }: Props) {
  const motion = useFloatingMotion({ animate, animationConfig });

  return (
    <Animated.View style={[styles.frame, style as StyleProp<ViewStyle>, motion]}>
      <NovariImage {...imageProps} style={styles.picture} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  /** Cuts the picture to the corners that `style` gives it. */
  frame: { overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
