/*
 * Wraps an icon in a touchable that is announced as a button; all props besides the icon go to the
 * touchable as they are.
 */
import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

type Props = {
  svgIcon: ReactNode;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What the icon means, for a screen reader. */
  'aria-label'?: string;
};

export function IconButton({ svgIcon, ...props }: Props) {
  return (
    <TouchableOpacity role="button" {...props}>
      {svgIcon}
    </TouchableOpacity>
  );
}
