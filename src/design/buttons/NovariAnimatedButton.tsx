/*
 * Splits the button in two: the Pressable takes the touches and the Animated.View inside it
 * carries the look, since a plain Pressable can't run animated styles. The pressed flag passes
 * from the one to the other through the render function.
 */
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { pressablePropsOf, styleWhile } from './buttonProps';
import type { NovariAnimatedButtonProps } from './NovariButton.types';
import { NovariButtonContent } from './NovariButtonContent';
import { buttonContainerStyle } from './novariButtonStyles';

/** `NovariButton` whose `containerStyle` and `textStyle` may carry animated styles and transitions. */
export function NovariAnimatedButton(props: NovariAnimatedButtonProps) {
  // The caller's container style comes last and so overrides the standard look. Label and
  // labelStyle follow the spread props for the same reason.
  return (
    <Pressable role="button" {...pressablePropsOf(props)}>
      {({ pressed }) => (
        <Animated.View style={[buttonContainerStyle(props, pressed), styleWhile(pressed, props.containerStyle)]}>
          <NovariButtonContent
            {...props}
            Label={NovariAnimatedText}
            labelStyle={styleWhile(pressed, props.textStyle)}
          />
        </Animated.View>
      )}
    </Pressable>
  );
}
