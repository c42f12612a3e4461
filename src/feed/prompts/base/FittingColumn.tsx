import { createContext, type ReactNode, useContext, useState } from 'react';
import { Platform, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { grow } from '../../plainStyles';
import { BackgroundBlur } from './backgrounds';

/** From the card's lower edge: the button under the reactions, and the whole column. */
const BUTTON = 64;
const REACTIONS = 224;

/** How far down its panels have the whole width of the card. */
const ClearHeight = createContext(Number.POSITIVE_INFINITY);

/**
 * What stands on a picture. Only what is too long for the card, as on small screens, scrolls, and then above the lowest
 * button: else a swipe turns the page.
 */
export function FittingColumn({ children }: { children: ReactNode }) {
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const [length, setLength] = useState(0);
  const isTooLong = length > room + 1;
  return (
    <View style={grow} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
      <ScrollView
        style={{ ...grow, marginBottom: isTooLong ? BUTTON : 0 }}
        contentContainerStyle={styles.content}
        // a browser hands the swipe on by itself, unless scrolling is off
        scrollEnabled={Platform.OS === 'web' || isTooLong}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        onContentSizeChange={(_, height) => setLength(height)}
      >
        <ClearHeight value={room - REACTIONS}>{children}</ClearHeight>
      </ScrollView>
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

const styles = StyleSheet.create(({ spacing }) => ({
  content: { padding: spacing.sm, gap: spacing.xs },
  aside: { paddingRight: 50 },
}));
