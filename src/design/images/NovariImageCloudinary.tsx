import type { ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { NovariImage } from './NovariImage';
import { useCloudinaryImage } from './useCloudinaryImage';

type Props = Omit<ImageProps, 'source'> & {
  uri: string | null | undefined;
  /** With children the picture lies behind them, and `imageStyle` is the picture's own style. */
  children?: ReactNode;
  imageStyle?: StyleProp<ImageStyle>;
};

/** A remote picture, loaded from where the routing of picture addresses leads. */
export function NovariImageCloudinary({ uri, priority, children, style, imageStyle, onError, ...props }: Props) {
  const source = { uri: useCloudinaryImage(uri), priority };
  if (!children) return <NovariImage {...props} style={style} onError={onError} source={source} />;

  return (
    <View style={style}>
      <NovariImage
        {...props}
        source={source}
        style={[StyleSheet.absoluteFill, imageStyle]}
        onError={(failure) => {
          console.error('ImageBackground error:', failure);
          onError?.(failure);
        }}
      />
      {children}
    </View>
  );
}
