import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { NovariImage, type NovariImageProps } from '@/design/images/NovariImage';

type Size = { width: number; height: number };

/** The other side follows from the picture's own. */
type Given = { width: number; height?: undefined } | { width?: undefined; height: number };

type Props = Omit<NovariImageProps, 'source' | 'width' | 'height'> & Given & { imageUrl?: string };

/** A picture of one given side, in its own proportions. Until these are known there is nothing. */
export function AutoSizeImage({ imageUrl, width, height, style, ...imageProps }: Props) {
  const [natural, setNatural] = useState<Size>();
  useEffect(() => {
    if (!imageUrl) return;
    let isCurrent = true;
    const keep = (size?: Size) => isCurrent && setNatural(size);
    Image.getSize(
      imageUrl,
      (naturalWidth, naturalHeight) => keep({ width: naturalWidth, height: naturalHeight }),
      () => keep(undefined),
    );
    return () => {
      isCurrent = false;
    };
  }, [imageUrl]);

  if (!imageUrl || !natural?.width || !natural.height) return null;
  const ratio = natural.width / natural.height;
  const size = width === undefined ? { width: height * ratio, height } : { width, height: width / ratio };
  return <NovariImage {...imageProps} source={imageUrl} style={[style, size]} />;
}
