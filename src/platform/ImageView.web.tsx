import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { ImageViewProps } from './ImageView.types';

/** Pictures that this page has loaded already: they appear at once, only a new one fades in. */
const loaded = new Set<string>();

/**
 * In a browser the theme's styles are classes that only react-native's own views understand, so a plain view takes
 * the style and the picture fills it.
 */
export function ImageView(props: ImageViewProps) {
  const { source, style, ref, onLayout, testID, nativeID, pointerEvents, onLoad, accessibilityLabel, alt, ...rest } =
    props;
  const address = typeof source === 'object' ? source.uri : undefined;
  const isRemote = address !== undefined && /^https?:/.test(address) && !loaded.has(address);

  return (
    <View
      ref={ref}
      style={[{ overflow: 'hidden' }, style]}
      onLayout={onLayout}
      testID={testID}
      nativeID={nativeID}
      pointerEvents={pointerEvents}
    >
      {source ? (
        <Image
          transition={isRemote ? 150 : null}
          loading="eager"
          // otherwise the browser drags the picture away instead of the card that it lies on
          draggable={false}
          {...rest}
          source={source}
          accessibilityLabel={accessibilityLabel ?? alt ?? ''}
          onLoad={(event) => {
            if (address) loaded.add(address);
            onLoad?.(event);
          }}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
    </View>
  );
}
