import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

/** Something is new behind the icon whose corner it sits on. */
export function BadgeDot({ size }: { size: number }) {
  return <View role="img" aria-label="New" style={styles.dot(size)} />;
}

const styles = StyleSheet.create((theme) => ({
  dot: (size: number) => ({
    position: 'absolute',
    top: 0,
    right: 0,
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: theme.colors.success[500],
  }),
}));
