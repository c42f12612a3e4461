import { type ReactNode, useState } from 'react';
import { Platform, ScrollView } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { grow } from '../../plainStyles';

/** What stands on a picture. Only what is too long for the card, as on small screens, scrolls: else a swipe turns the page. */
export function FittingColumn({ children }: { children: ReactNode }) {
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  return (
    <ScrollView
      style={grow}
      contentContainerStyle={styles.content}
      // a browser hands the swipe on by itself, unless scrolling is off
      scrollEnabled={Platform.OS === 'web' || length > room + 1}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      onContentSizeChange={(_, height) => setLength(height)}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({ content: { padding: spacing.sm, gap: spacing.xs } }));
