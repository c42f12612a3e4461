/*
 * Wraps PageText with defaults that a caller can override: the caller's text props follow the
 * preset colour, and its style comes after the centring.
 */
import type { NovariTextProps } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { PageText } from '../PageText';

/** Centred white words on the purple pages. */
export function SlideText({ style, ...text }: NovariTextProps) {
  return (
    <PageText
      fullHeight={700}
      color={lightTheme.colors.brand.white}
      {...text}
      style={[{ textAlign: 'center' }, style]}
    />
  );
}
