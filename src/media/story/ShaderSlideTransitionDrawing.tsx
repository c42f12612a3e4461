import { Canvas, Fill, ImageShader, Shader, type SkImage, Skia } from '@shopify/react-native-skia';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { type SharedValue, useDerivedValue } from 'react-native-reanimated';
import type { StoryDebugSession } from './createStoryDebugSession';
import { pageCurl } from './pageCurl';

type Props = {
  /** The first five are shown. */
  imageUrls: string[];
  /** 0 to 1 */
  progress: SharedValue<number>;
  fromIndex: SharedValue<number>;
  toIndex: SharedValue<number>;
  /** 1 turns a page from `fromIndex` to `toIndex`; -1 lays the page of `toIndex` back over `fromIndex`. */
  direction: SharedValue<number>;
  width: number;
  height: number;
  debugSession?: StoryDebugSession;
  onFirstImageReady?: () => void;
};

export default function ShaderSlideTransitionDrawing(props: Props) {
  const { imageUrls, progress, fromIndex, toIndex, direction, width, height, debugSession, onFirstImageReady } = props;
  const first = usePicture(imageUrls, 0, debugSession);
  const others = [
    usePicture(imageUrls, 1, debugSession),
    usePicture(imageUrls, 2, debugSession),
    usePicture(imageUrls, 3, debugSession),
    usePicture(imageUrls, 4, debugSession),
  ];

  const isReported = useRef(false);
  useEffect(() => {
    if (!first || isReported.current) return;
    isReported.current = true;
    onFirstImageReady?.();
  }, [first, onFirstImageReady]);

  const uniforms = useDerivedValue(() => ({
    progress: progress.value,
    direction: direction.value,
    fromIndex: fromIndex.value,
    toIndex: toIndex.value,
    resolution: [width, height],
  }));

  return (
    <View style={{ width, height, overflow: 'hidden' }}>
      {first && (
        <Canvas style={{ width, height }}>
          <Fill>
            <Shader source={pageCurl} uniforms={uniforms}>
              {[first, ...others].map((picture, slot) => (
                <ImageShader
                  // biome-ignore lint/suspicious/noArrayIndexKey: the slot is what the picture belongs to
                  key={slot}
                  image={picture ?? first}
                  fit="cover"
                  rect={{ x: 0, y: 0, width, height }}
                />
              ))}
            </Shader>
          </Fill>
        </Canvas>
      )}
    </View>
  );
}

/** The last picture that could be loaded: a new address doesn't leave a hole until its own has come. */
function usePicture(imageUrls: string[], slot: number, debugSession?: StoryDebugSession): SkImage | null {
  const [picture, setPicture] = useState<SkImage | null>(null);
  const url = imageUrls[slot];
  useEffect(() => {
    if (!url) return;
    let isCurrent = true;
    const load = async () => {
      const loaded = Skia.Image.MakeImageFromEncoded(await Skia.Data.fromURI(url));
      if (loaded && isCurrent) setPicture(loaded);
    };
    // the kit's own `useImage` lets a missing network through as an uncaught error
    load().catch(() => {});
    return () => {
      isCurrent = false;
    };
  }, [url]);
  useEffect(() => {
    if (picture) debugSession?.onImageLoaded(slot);
  }, [picture, slot, debugSession]);
  return picture;
}
