/*
 * Leaves the shrinking to the platform's own Text, and sets its lower limit from the font size of
 * the flattened style.
 */
import { StyleSheet, Text } from 'react-native';
import type { FittedTextProps } from './FittedText.types';
import { getSmallestScale } from './getSmallestScale';

export function FittedText({ minimumFontScale, ...props }: FittedTextProps) {
  const { fontSize } = StyleSheet.flatten(props.style) ?? {};
  return <Text {...props} adjustsFontSizeToFit minimumFontScale={getSmallestScale(fontSize, minimumFontScale)} />;
}
