import { Text } from 'react-native';
import type { FittedTextProps } from './FittedText.types';

export function FittedText({ minimumFontScale = 0.5, ...props }: FittedTextProps) {
  return <Text {...props} adjustsFontSizeToFit minimumFontScale={minimumFontScale} />;
}
