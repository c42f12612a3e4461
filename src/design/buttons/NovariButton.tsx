/*
 * Puts the button's look straight on the Pressable and redraws its content with the pressed state.
 */
import { Pressable } from 'react-native';
import { NovariText } from '@/design/text/NovariText';
import { pressablePropsOf, styleWhile } from './buttonProps';
import type { NovariButtonProps } from './NovariButton.types';
import { NovariButtonContent } from './NovariButtonContent';
import { buttonContainerStyle } from './novariButtonStyles';

/** The button of almost every screen. */
export function NovariButton(props: NovariButtonProps) {
  // The pressed state is needed twice, for the container and for the label, so both style and
  // children are functions of it. The caller's container style comes second and overrides the
  // standard one.
  return (
    <Pressable
      role="button"
      {...pressablePropsOf(props)}
      style={({ pressed }) => [buttonContainerStyle(props, pressed), styleWhile(pressed, props.containerStyle)]}
    >
      {({ pressed }) => (
        <NovariButtonContent {...props} Label={NovariText} labelStyle={styleWhile(pressed, props.textStyle)} />
      )}
    </Pressable>
  );
}
