/*
 * Plays an animation document with the native Lottie view, laid over a plain View that takes the
 * caller's style and labels.
 */
import LottieView, { type AnimationObject } from 'lottie-react-native';
import { StyleSheet, View } from 'react-native';
import type { LottiePlayerProps } from './LottiePlayer.types';

export function LottiePlayer({ source, autoPlay = true, loop = true, speed, onFinish, ...props }: LottiePlayerProps) {
  return (
    <View {...props}>
      <LottieView
        source={source as AnimationObject}
        autoPlay={autoPlay}
        loop={loop}
        speed={speed}
        onAnimationFinish={(isCancelled) => {
          // An interrupted run ends here too, so only one that reached its end is passed on.
          if (!isCancelled) onFinish?.();
        }}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}
