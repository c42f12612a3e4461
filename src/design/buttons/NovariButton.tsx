import { Pressable } from 'react-native';
import { NovariText } from '@/design/text/NovariText';
import type { NovariButtonProps } from './NovariButton.types';
import { NovariButtonContent } from './NovariButtonContent';
import { buttonContainerStyle } from './novariButtonStyles';

/** The button of almost every screen. */
export function NovariButton(props: NovariButtonProps) {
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
    <Pressable
      role="button"
      {...pressableProps}
      disabled={disabled}
      style={({ pressed }) => [
        buttonContainerStyle(props, pressed),
        typeof containerStyle === 'function' ? containerStyle(pressed) : containerStyle,
      ]}
    >
      {({ pressed }) => (
        <NovariButtonContent
          {...props}
          Label={NovariText}
          labelStyle={typeof textStyle === 'function' ? textStyle(pressed) : textStyle}
        />
      )}
    </Pressable>
  );
}
