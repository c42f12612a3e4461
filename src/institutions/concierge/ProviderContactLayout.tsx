import { Stack, useSegments } from 'expo-router';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';

export const PROGRESS_BAR_HEIGHT = 8;

const progress: Record<string, `${number}%`> = { 'what-you-need': '50%', 'confirm-contact': '100%' };

/** The concierge's pages, with how far the student has come. */
export function ProviderContactLayout() {
  const width = progress[useSegments().at(-1) ?? ''];
  return (
    <View style={styles.flow}>
      <Stack screenOptions={{ headerShown: false, gestureEnabled: false }} />
      <Animated.View aria-hidden style={[track, cssTransition('opacity', { opacity: width ? 1 : 0 }, MOVE)]}>
        <Animated.View style={[fill, cssTransition('width', { width: width ?? '0%' }, MOVE)]} />
      </Animated.View>
    </View>
  );
}

const MOVE = { duration: 300 };
const { lightPurple } = lightTheme.colors.brand;
// animated views in a browser take plain styles only
const track = {
  position: 'absolute',
  bottom: 0,
  left: 0,
  right: 0,
  height: PROGRESS_BAR_HEIGHT,
  pointerEvents: 'none',
  backgroundColor: `${lightPurple}1A`,
} as const;
const fill = { height: '100%', borderRadius: 4, backgroundColor: lightPurple } as const;

const styles = StyleSheet.create({ flow: { flex: 1 } });
