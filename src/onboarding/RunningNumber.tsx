import { type StyleProp, TextInput, type TextStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { FontIndex } from '@/design/text/FontIndex';

const AnimatedTextInput = Animated.createAnimatedComponent(TextInput);

type Props = {
  value: SharedValue<number>;
  /** Follows the number, such as "%". */
  unit: string;
  style?: StyleProp<TextStyle>;
};

/** A whole number that changes with every frame without a drawing of the page. What it means is said by its owner. */
export function RunningNumber({ value, unit, style }: Props) {
  const animatedProps = useAnimatedProps(() => {
    // the display thread of a phone knows no number formats
    const digits = String(Math.round(value.value)).replace(/\B(?=(\d{3})+$)/g, ',');
    return { text: `${digits}${unit}` } as object;
  });

  return (
    <AnimatedTextInput
      animatedProps={animatedProps}
      editable={false}
      // or a browser counts it among what can have the focus
      aria-disabled
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      underlineColorAndroid="transparent"
      allowFontScaling={false}
      style={[text, style]}
    />
  );
}

const text = {
  padding: 0,
  fontFamily: FontIndex.DMSans.Bold_700,
  textAlign: 'center',
  pointerEvents: 'none',
} as const;
