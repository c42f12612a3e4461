import type { ComponentProps } from 'react';
import type { Text } from 'react-native';

/** A text that gets smaller until it fits its `numberOfLines`, and stays large enough to read. */
export type FittedTextProps = ComponentProps<typeof Text>;
