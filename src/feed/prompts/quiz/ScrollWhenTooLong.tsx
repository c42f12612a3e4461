import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { grow } from '../../plainStyles';

/**
 * A column that fills its place. One that is too long for it, as with large letters on a small phone, scrolls; else a
 * swipe on it turns the page.
 */
export function ScrollWhenTooLong({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const size = useRef({ room: Number.POSITIVE_INFINITY, length: 0 });
  const [isTooLong, setTooLong] = useState(false);
  const measure = (change: Partial<typeof size.current>) => {
    const { room, length } = Object.assign(size.current, change);
    setTooLong(length > room + 1);
  };
  const column = (
    <View style={[natural, style]} onLayout={({ nativeEvent }) => measure({ length: nativeEvent.layout.height })}>
      {children}
    </View>
  );
  return (
    <View style={grow} onLayout={({ nativeEvent }) => measure({ room: nativeEvent.layout.height })}>
      {isTooLong ? (
        <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false}>
          {column}
        </ScrollView>
      ) : (
        column
      )}
    </View>
  );
}

/** As high as its parts, or its place where that is higher. */
const natural = { flexGrow: 1 } as const;
