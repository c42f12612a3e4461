import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';

/**
 * The plate behind the active tab of a row, `x` from the row's left edge. It is a frame that moves and a plate that
 * slides into it: so its width changes without anything being laid out anew.
 */
export function TabHighlight({ x, width }: { x: SharedValue<number>; width: SharedValue<number> }) {
  const frame = useAnimatedStyle(() => ({ transform: [{ translateX: x.value }] }));
  const plate = useAnimatedStyle(() => ({ transform: [{ translateX: width.value }] }));

  return (
    <View style={styles.row} aria-hidden>
      <Animated.View style={[styles.frame, frame]}>
        <Animated.View style={[styles.plate, plate]} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radius }) => ({
  row: { ...StyleSheet.absoluteFill, justifyContent: 'center', overflow: 'hidden', pointerEvents: 'none' },
  frame: { width: '100%', height: 30, borderRadius: radius.mdlg, overflow: 'hidden' },
  plate: {
    position: 'absolute',
    right: '100%',
    width: '100%',
    height: '100%',
    borderRadius: radius.mdlg,
    backgroundColor: colors.brand.lightBlue,
  },
}));
