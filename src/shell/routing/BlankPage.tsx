import { useCanGoBack } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

/** For a page that leads on at once. While the app starts it keeps the splash screen's colour, or white would flash. */
export function BlankPage() {
  const isStart = !useCanGoBack();
  return <View style={[styles.page, isStart && styles.splash]} />;
}

const styles = StyleSheet.create(({ colors }) => ({
  page: { flex: 1 },
  // a browser has the logo there
  splash: { backgroundColor: colors.brand.boldPurple, _web: { backgroundColor: 'transparent' } },
}));
