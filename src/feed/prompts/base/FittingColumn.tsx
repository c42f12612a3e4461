import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { grow } from '../../plainStyles';
import { BackgroundBlur } from './backgrounds';

/** From the card's lower edge: the button under the reactions, and the whole column. */
const BUTTON = 64;
const REACTIONS = 224;

/** How far down panels have the whole width of the card. */
const ClearHeight = createContext(Number.POSITIVE_INFINITY);

/**
 * What stands on a picture. Only what is too long for the card, as on small screens, scrolls, and then above the lowest
 * button: else a swipe turns the page.
 */
export function FittingColumn({ children }: { children: ReactNode }) {
  const size = useRef({ room: Number.POSITIVE_INFINITY, length: 0 });
  const [isTooLong, setTooLong] = useState(false);
  const [clearHeight, setClearHeight] = useState(Number.POSITIVE_INFINITY);
  // most cards have room for everything, and aren't drawn again
  const measure = (change: Partial<typeof size.current>) => {
    const { room, length } = Object.assign(size.current, change);
    setTooLong(length > room + 1);
    setClearHeight(length > room - REACTIONS ? room - REACTIONS : Number.POSITIVE_INFINITY);
  };
  const column = (
    <View style={styles.content} onLayout={({ nativeEvent }) => measure({ length: nativeEvent.layout.height })}>
      <ClearHeight value={clearHeight}>{children}</ClearHeight>
    </View>
  );
  return (
    <View style={grow} onLayout={({ nativeEvent }) => measure({ room: nativeEvent.layout.height })}>
      {isTooLong ? (
        <ScrollView style={aboveButton} nestedScrollEnabled showsVerticalScrollIndicator={false}>
          {column}
        </ScrollView>
      ) : (
        // a browser draws what can scroll, and all that lies over it, as layers of their own: swipes would stutter
        column
      )}
    </View>
  );
}

/** Frosted glass on a picture. Where it would reach under the reactions it steps aside. */
export function PicturePanel({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const clearHeight = useContext(ClearHeight);
  const [bottom, setBottom] = useState(0);
  return (
    <View
      style={bottom > clearHeight && styles.aside}
      onLayout={({ nativeEvent: { layout } }) => setBottom(layout.y + layout.height)}
    >
      <BackgroundBlur style={style}>{children}</BackgroundBlur>
    </View>
  );
}

const aboveButton = { ...grow, marginBottom: BUTTON } as const;

const styles = StyleSheet.create(({ spacing }) => ({
  content: { padding: spacing.sm, gap: spacing.xs },
  aside: { paddingRight: 50 },
}));
