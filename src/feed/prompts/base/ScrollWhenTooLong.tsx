import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useBox } from '@/platform/useBox';
import { grow } from '../../plainStyles';

/** The height of the place, and of what stands in it. */
type Size = { room: number; length: number };

type Props = {
  style?: StyleProp<ViewStyle>;
  /** Plain, for the scrolling frame. */
  scrollStyle?: ViewStyle;
  onMeasured?: (size: Size) => void;
  children: ReactNode;
};

/** A column that scrolls only where it is too long for its place, as on small screens: else a swipe turns the page. */
export function ScrollWhenTooLong({ style, scrollStyle, onMeasured, children }: Props) {
  const size = useRef<Size>({ room: Number.POSITIVE_INFINITY, length: 0 });
  const [isTooLong, setTooLong] = useState(false);
  const measure = (change: Partial<Size>) => {
    const { room, length } = Object.assign(size.current, change);
    setTooLong(length > room + 1);
    onMeasured?.({ room, length });
  };
  const column = (
    <Measured style={style} onHeight={(length) => measure({ length })}>
      {children}
    </Measured>
  );
  return (
    <Measured style={grow} onHeight={(room) => measure({ room })}>
      {isTooLong ? (
        <ScrollView style={scrollStyle} nestedScrollEnabled showsVerticalScrollIndicator={false}>
          {column}
        </ScrollView>
      ) : (
        // a browser draws what can scroll, and all that lies over it, as layers of their own: swipes would stutter
        column
      )}
    </Measured>
  );
}

type MeasuredProps = { style?: StyleProp<ViewStyle>; onHeight: (height: number) => void; children: ReactNode };

/** The column is another view once it scrolls, and has to be measured anew. */
function Measured({ style, onHeight, children }: MeasuredProps) {
  const box = useBox(({ height }) => onHeight(height));
  return (
    <View {...box} style={style}>
      {children}
    </View>
  );
}
