import type { ImageProps, ImageSource } from 'expo-image';
import type { ComponentProps } from 'react';
import type { View } from 'react-native';

export type ImageViewProps = Omit<ImageProps, 'source'> & {
  /** One of the app's own pictures or a remote one; without it the view keeps its place and stays empty. */
  source?: number | ImageSource;
  ref?: ComponentProps<typeof View>['ref'];
};
