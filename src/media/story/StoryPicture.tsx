import { useEffect, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { NovariImage } from '@/design/images/NovariImage';
import { toCachedPicture } from '@/platform/cachedPicture';
import type { StoryDebugSession } from './createStoryDebugSession';
import { ShaderSlideTransition } from './ShaderSlideTransition';
import { CURLED_SLIDES, type PageCurl } from './usePageCurl';

type Props = {
  imageUrls: string[];
  step: number;
  curl: PageCurl;
  debugSession?: StoryDebugSession;
  onFirstImageReady: () => void;
};

/**
 * The slides' pictures, turned like the pages of a book. Below the canvas lies the current one by itself: it is there
 * sooner, and it is all there is for the slides that the canvas doesn't hold. The next one loads out of sight, and should
 * it be late, the last one stays.
 */
export function StoryPicture({ imageUrls, step, curl, debugSession, onFirstImageReady }: Props) {
  const [{ width, height }, setSize] = useState<Pick<LayoutRectangle, 'width' | 'height'>>({ width: 0, height: 0 });
  const cached = useCachedPictures(imageUrls);
  const { transitionDirection, ...transition } = curl;

  return (
    <View style={StyleSheet.absoluteFill} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <NovariImage
        source={imageUrls[0]}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
        onLoad={onFirstImageReady}
      />
      {[step - 1, step, step + 1].map(
        (slide) =>
          slide > 0 &&
          slide < imageUrls.length && (
            <NovariImage
              key={slide}
              source={imageUrls[slide] || imageUrls[0]}
              contentFit="cover"
              style={[StyleSheet.absoluteFill, slide > step && styles.hidden]}
            />
          ),
      )}
      {width > 0 && cached && (
        <View style={[StyleSheet.absoluteFill, step >= CURLED_SLIDES && styles.hidden]}>
          <ShaderSlideTransition
            {...transition}
            direction={transitionDirection}
            imageUrls={cached}
            width={width}
            height={height}
            debugSession={debugSession}
            onFirstImageReady={onFirstImageReady}
          />
        </View>
      )}
    </View>
  );
}

/** Without a network the canvas can still draw what the image cache holds. */
function useCachedPictures(imageUrls: string[]): string[] | undefined {
  const [cached, setCached] = useState<string[]>();
  useEffect(() => {
    let isCurrent = true;
    const pictures = imageUrls.slice(0, CURLED_SLIDES).map((url) => (url ? toCachedPicture(url) : ''));
    Promise.all(pictures).then((addresses) => isCurrent && setCached(addresses));
    return () => {
      isCurrent = false;
    };
  }, [imageUrls]);
  return cached;
}

const styles = StyleSheet.create({ hidden: { opacity: 0 } });
