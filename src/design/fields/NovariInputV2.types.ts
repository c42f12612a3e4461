import type { ComponentProps } from 'react';
import type { StyleProp, TextInput, ViewStyle } from 'react-native';
import type { Icon } from '@/design/assets/IconIndex';

export type FieldStatus = 'normal' | 'error' | 'success';

export type NovariInputV2Props = Omit<ComponentProps<typeof TextInput>, 'value'> & {
  value?: string;
  setValue?: (value: string) => void;
  label?: string;
  hint?: string;
  status?: FieldStatus;
  /** Shows the status as an icon at the end of the box. */
  icon?: boolean;
  disabled?: boolean;
  IconLeading?: Icon;
  IconTrailing?: Icon;
  containerStyle?: StyleProp<ViewStyle>;
  /** The box around text and icons. */
  inputContainerStyle?: StyleProp<ViewStyle>;
};
