import type { ViewStyle } from 'react-native';
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';

type Props = {
  title: string;
  color: string;
  /** Which of the two looks it has: both name the same properties, which move from one to the other. */
  morphed: boolean;
  from: ViewStyle;
  to: ViewStyle;
  /** milliseconds */
  duration: number;
  delay: number;
  onPress: () => void;
};

/** A text button that grows into a framed one. */
export function MorphAnimatedButton({ title, color, morphed, from, to, duration, delay, onPress }: Props) {
  return (
    <Pressable role="button" hitSlop={12} onPress={onPress} style={shrinking}>
      <Animated.View style={cssTransition('all', morphed ? to : from, { duration, delay, easing: 'ease-out' })}>
        <NovariText type="body" size="lg" weight="medium" color={color} style={centred}>
          {title}
        </NovariText>
      </Animated.View>
    </Pressable>
  );
}

const shrinking = { flexShrink: 1 };
const centred = { textAlign: 'center' } as const;
