import { Image } from 'expo-image';
import type { Ref } from 'react';
import type { ImageViewProps } from './ImageView.types';

export function ImageView({ source, ref, ...props }: ImageViewProps) {
  const address = typeof source === 'object' ? source.uri : undefined;
  return (
    <Image
      cachePolicy="memory-disk"
      transition={{ duration: 150, skipOnCacheHit: 'all' }}
      // a list's reused row must not show the last row's picture while its own is loading
      recyclingKey={address}
      {...props}
      ref={ref as Ref<Image>}
      source={source ?? null}
    />
  );
}
