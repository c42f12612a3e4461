import { NovariText, type NovariTextProps } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

/** Centred white words on the purple pages. */
export function SlideText({ style, ...text }: NovariTextProps) {
  return <NovariText color={lightTheme.colors.brand.white} {...text} style={[{ textAlign: 'center' }, style]} />;
}
