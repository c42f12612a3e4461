/*
 * Draws an animation as SVG inside a div, with a player library that is loaded on demand. One
 * effect owns the animation: it creates it once the library has arrived, and destroys it on
 * unmount or when the source or a playback option changes.
 */
import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { LottiePlayerProps } from './LottiePlayer.types';

export function LottiePlayer({
  source,
  autoPlay = true,
  loop = true,
  speed = 1,
  onFinish,
  ...props
}: LottiePlayerProps) {
  const box = useRef<HTMLDivElement>(null);
  // Calls the latest callback without being a dependency, so a new function on each render doesn't
  // restart the animation.
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isCurrent = true;
    // the player weighs more than most screens: it comes with the first animation
    void import('lottie-web/build/player/lottie_light').then(({ default: lottie }) => {
      // The import can resolve after the cleanup; going on then would start an animation that
      // nothing destroys.
      if (!isCurrent || !box.current) return;
      animation = lottie.loadAnimation({
        container: box.current,
        // the player writes into the document that it plays
        animationData: structuredClone(source),
        renderer: 'svg',
        autoplay: autoPlay,
        loop,
      });
      animation.setSpeed(speed);
      animation.addEventListener('complete', () => finish());
    });
    return () => {
      isCurrent = false;
      animation?.destroy();
    };
  }, [source, autoPlay, loop, speed]);

  return (
    <View {...props}>
      <div ref={box} aria-hidden style={{ position: 'absolute', inset: 0 }} />
    </View>
  );
}
