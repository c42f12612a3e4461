import type { ComponentProps } from 'react';
import { View } from 'react-native';

export type ElementLocation = { x: number; y: number; height: number; width: number };

type Props = ComponentProps<typeof View> & {
  /** Gets the view's place within its parent, each time it is laid out. */
  registerFn: (locationName: string, location: ElementLocation) => void;
  locationName: string;
};

/** A section that tells the page where it lies, so that the page can scroll to it. */
export function LocationAwareView({ registerFn, locationName, onLayout, ...viewProps }: Props) {
  return (
    <View
      {...viewProps}
      onLayout={(event) => {
        const { x, y, height, width } = event.nativeEvent.layout;
        registerFn(locationName, { x, y, height, width });
        onLayout?.(event);
      }}
    />
  );
}
