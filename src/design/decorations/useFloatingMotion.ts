import { useEffect, useState } from 'react';
import {
  Easing,
  type EasingFunction,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

export type FloatingValues = {
  /** How far the view floats up and sways to the side, in pixels. */
  floatY: number;
  floatX: number;
  rotationDeg: number;
  scaleFactor: number;
  /** Milliseconds of one leg of each motion. */
  floatYDuration: number;
  floatXDuration: number;
  rotationDuration: number;
  scaleDuration: number;
};

type Options = {
  animate?: boolean;
  /** In place of what is drawn for each view. */
  animationConfig?: Partial<FloatingValues>;
  /** Degrees by which the view is tilted anyway. */
  baseRotation?: number;
};

/** The style of a view that floats, sways, tilts and breathes, each at its own pace. */
export function useFloatingMotion({ animate = true, animationConfig, baseRotation = 0 }: Options) {
  const [drawn] = useState(drawValues);
  const values = { ...drawn, ...animationConfig };
  const { floatY, floatX, rotationDeg, scaleFactor } = values;
  const { floatYDuration, floatXDuration, rotationDuration, scaleDuration } = values;

  const translateY = useSharedValue(0);
  const translateX = useSharedValue(0);
  const rotation = useSharedValue(baseRotation);
  const scale = useSharedValue(1);

  useEffect(() => {
    if (!animate) {
      translateY.value = 0;
      translateX.value = 0;
      rotation.value = baseRotation;
      scale.value = 1;
      return;
    }
    swing(translateY, -floatY * drawn.phaseY, -floatY, floatYDuration, Easing.ease);
    swing(translateX, floatX * drawn.phaseX, floatX, floatXDuration, Easing.sin);
    const tilt = (share: number) => baseRotation + rotationDeg * share;
    swing(rotation, tilt(drawn.phaseRotation), tilt(1), rotationDuration, Easing.quad);
    swing(scale, 1 + (scaleFactor - 1) * drawn.phaseScale, scaleFactor, scaleDuration, Easing.ease);
  }, [
    animate,
    baseRotation,
    drawn,
    floatY,
    floatX,
    rotationDeg,
    scaleFactor,
    floatYDuration,
    floatXDuration,
    rotationDuration,
    scaleDuration,
    translateY,
    translateX,
    rotation,
    scale,
  ]);

  return useAnimatedStyle(() => ({
    transform: [
      { perspective: 1000 },
      { translateY: translateY.value },
      { translateX: translateX.value },
      { rotate: `${rotation.value}deg` },
      { scale: scale.value },
    ],
  }));
}

/** Back and forth without end between where the motion starts and its far end. */
function swing(value: SharedValue<number>, from: number, to: number, duration: number, easing: EasingFunction): void {
  value.value = from;
  value.value = withRepeat(withTiming(to, { duration, easing: Easing.inOut(easing) }), -1, true);
}

function drawValues() {
  const around = (middle: number, spread: number) => middle * (1 + spread * (2 * Math.random() - 1));
  return {
    floatY: around(15, 0.3),
    floatX: around(8, 0.3),
    rotationDeg: around(5, 0.3),
    scaleFactor: around(1.05, 0.05),
    floatYDuration: around(2000, 0.3),
    floatXDuration: around(3000, 0.3),
    rotationDuration: around(4000, 0.3),
    scaleDuration: around(2500, 0.3),
    // how much of each motion lies behind the view when it appears, from 0 to 1
    phaseY: Math.random(),
    phaseX: Math.random(),
    phaseRotation: Math.random(),
    phaseScale: Math.random(),
  };
}
