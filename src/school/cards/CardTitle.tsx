import type { StyleProp, TextStyle } from 'react-native';
import { NovariText } from '@/design/text/NovariText';

/** One that is too long for its card is set in smaller letters. */
export const CardTitle = ({ children, style }: { children: string; style: StyleProp<TextStyle> }) => (
  <NovariText role="heading" type="body" size="lg" weight="bold" numberOfLines={1} adjustsFontSizeToFit style={style}>
    {children}
  </NovariText>
);
