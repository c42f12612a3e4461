import { colord } from 'colord';
import { lightTheme } from '@/design/theme/lightTheme';

const { solidBlack, white } = lightTheme.colors.brand;

/** Relative luminance as WCAG 2 defines it. */
export function getLuminance(color: string): number {
  const { r, g, b } = colord(color).toRgb();
  const [red = 0, green = 0, blue = 0] = [r, g, b].map((channel) => {
    const part = channel / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function getContrast(one: string, other: string): number {
  const [darker = 0, lighter = 0] = [getLuminance(one), getLuminance(other)].sort((a, b) => a - b);
  return (lighter + 0.05) / (darker + 0.05);
}

/** For text over a school's primary colour: its secondary one if that can be read there, otherwise black or white. */
export function getReadableTextColor({ primary, secondary }: { primary: string; secondary: string }): string {
  if (getContrast(primary, secondary) > 2.5) return secondary;
  return getContrast(primary, solidBlack) >= getContrast(primary, white) ? solidBlack : white;
}
