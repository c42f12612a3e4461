import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import type { NovariAnimatedButtonProps } from './NovariButton.types';
import { NovariButtonContent } from './NovariButtonContent';
import { buttonContainerStyle } from './novariButtonStyles';

/** `NovariButton` whose `containerStyle` and `textStyle` may carry animated styles and transitions. */
export function NovariAnimatedButton(props: NovariAnimatedButtonProps) {
  const {
    type,
    size,
    color,
    title,
    IconLeading,
    IconTrailing,
    disabled = false,
    blurIntensity,
    fullWidth,
    variant,
    containerStyle,
    textStyle,
    ...pressableProps
  } = props;

  return (
    <Pressable role="button" {...pressableProps} disabled={disabled}>
      {({ pressed }) => (
        <Animated.View
          style={[
            buttonContainerStyle(props, pressed),
            typeof containerStyle === 'function' ? containerStyle(pressed) : containerStyle,
          ]}
        >
          <NovariButtonContent
            {...props}
            Label={NovariAnimatedText}
            labelStyle={typeof textStyle === 'function' ? textStyle(pressed) : textStyle}
          />
        </Animated.View>
      )}
    </Pressable>
  );
}
