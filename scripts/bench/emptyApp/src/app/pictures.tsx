/*
 * Shows full-height pictures that snap one by one, with addresses read from `window.pictures`. The
 * list stays empty until its layout is known, then gives every page that height.
 */
import { useState } from 'react';
import { FlatList, Image, type LayoutChangeEvent, type ViewStyle } from 'react-native';

/** The feed's list with nothing but pictures: what its swipes are measured against. The bench names the pictures. */
export default function Pictures() {
  // At 800 pixels, page 3 starts at 2400, so no page needs measuring.
  const [height, setHeight] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  return (
    <FlatList
      data={height > 0 ? (window as unknown as { pictures: string[] }).pictures : []}
      renderItem={({ item }) => <Image source={{ uri: item }} style={[page, { height }]} />}
      getItemLayout={(_, index) => ({ index, length: height, offset: height * index })}
      windowSize={5}
      maxToRenderPerBatch={4}
      initialNumToRender={1}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onLayout={measure}
      style={list}
    />
  );
}

const list = { scrollSnapType: 'y mandatory' } as ViewStyle;
/**
 * `always` stops a fast swipe at the next page.
 */
const page = { width: '100%', scrollSnapAlign: 'start', scrollSnapStop: 'always' } as const;
