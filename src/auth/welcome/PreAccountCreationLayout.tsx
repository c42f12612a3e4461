/*
 * Stacks three layers: a cloud gradient, a film of colour over it, and the navigator with its
 * pages on top. The last route segment sets the film's colour, so going on from the greeting fades
 * the purple out over 1.2 seconds.
 */
import { DefaultTheme, Stack, ThemeProvider, useSegments } from 'expo-router';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { lightTheme } from '@/design/theme/lightTheme';

/** Both pages of the intro lie over one background: purple at the greeting, clear afterwards. */
export function PreAccountCreationLayout() {
  const segments: string[] = useSegments();
  const backgroundColor = segments.at(-1) === 'welcome' ? lightTheme.colors.brand.boldPurple : 'transparent';

  return (
    <View style={styles.screen}>
      <CloudGradient style={styles.background} />
      <Animated.View
        style={[StyleSheet.absoluteFill, cssTransition('backgroundColor', { backgroundColor }, { duration: 1200 })]}
      />
      <ThemeProvider value={clearTheme}>
        <Stack screenOptions={{ headerShown: false, animation: 'none' }} />
      </ThemeProvider>
    </View>
  );
}

/**
 * The default theme gives pages an opaque background, which would hide the gradient and the film.
 */
const clearTheme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };
const styles = StyleSheet.create({ screen: { flex: 1 }, background: { ...StyleSheet.absoluteFill } });
