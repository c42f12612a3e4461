import type { ComponentProps } from 'react';
import type { Text } from 'react-native';

/** A text that gets smaller, down to half its size, until it fits its `numberOfLines`. */
export type FittedTextProps = ComponentProps<typeof Text>;
