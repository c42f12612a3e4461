import { type ComponentProps, useEffect, useEffectEvent, useRef } from 'react';
import { type HostInstance, View } from 'react-native';

export type ElementLocation = { x: number; y: number; height: number; width: number };

type Props = ComponentProps<typeof View> & {
  /** Gets the view's place within its parent, each time it is laid out. */
  registerFn: (locationName: string, location: ElementLocation) => void;
  locationName: string;
  /** Of the page or the window, for a view that moves with it: a browser tells only of a new size. */
  pageHeight?: number;
};

/** A section that tells the page where it lies, so that the page can scroll to it. */
export function LocationAwareView({ registerFn, locationName, pageHeight, onLayout, ...viewProps }: Props) {
  const view = useRef<HostInstance>(null);
  const register = useEffectEvent(registerFn);
  useEffect(() => {
    if (!pageHeight) return;
    view.current?.measure((x, y, width, height) => register(locationName, { x, y, height, width }));
  }, [pageHeight, locationName]);

  return (
    <View
      {...viewProps}
      ref={view}
      onLayout={(event) => {
        const { x, y, height, width } = event.nativeEvent.layout;
        registerFn(locationName, { x, y, height, width });
        onLayout?.(event);
      }}
    />
  );
}
