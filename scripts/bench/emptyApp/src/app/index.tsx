/*
 * Draws a single word that fades in through Reanimated, nothing more.
 */
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

export default function Index() {
  return (
    <View>
      <Animated.Text entering={FadeIn}>Hello</Animated.Text>
    </View>
  );
}
