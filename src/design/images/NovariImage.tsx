import type { ImageProps, ImageSource } from 'expo-image';
import { ImageView } from '@/platform/ImageView';
import type { ImageViewProps } from '@/platform/ImageView.types';

type RemotePicture = { uri?: string | null; priority?: ImageProps['priority'] };

/** An entry of `ImageIndex` or `ThiingsIndex`, an address, or an address with its load priority. */
export type PictureSource = number | string | ImageSource | RemotePicture | null | undefined;

export type NovariImageProps = Omit<ImageViewProps, 'source'> & { source: PictureSource };

/**
 * The picture of most screens: cached in memory and on disk, fading in when it had to be downloaded. Size, place and
 * radius come from `style`; without a picture that box stays empty.
 */
export function NovariImage({ source, ...props }: NovariImageProps) {
  if (typeof source === 'number') return <ImageView {...props} source={source} />;

  const { priority, uri, ...size }: RemotePicture = (typeof source === 'string' ? { uri: source } : source) ?? {};
  return <ImageView priority={priority} {...props} source={uri ? { ...size, uri } : undefined} />;
}
