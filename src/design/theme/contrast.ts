import { colord } from 'colord';

/** Relative luminance as WCAG 2 defines it. */
export function getLuminance(color: string): number {
  const { r, g, b } = colord(color).toRgb();
  const [red = 0, green = 0, blue = 0] = [r, g, b].map((channel) => {
    const part = channel / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** From 1, one and the same, to 21, black on white. */
export function getContrast(one: string, other: string): number {
  const [darker = 0, lighter = 0] = [getLuminance(one), getLuminance(other)].sort((a, b) => a - b);
  return (lighter + 0.05) / (darker + 0.05);
}

/** How opaque a black layer has to be for a text to be read on it over any picture, be it white. */
export function getShadeOpacity(textColor: string, contrast = 4.5): number {
  const luminance = Math.max(0, (getLuminance(textColor) + 0.05) / contrast - 0.05);
  const grey = luminance <= 0.0031308 ? luminance * 12.92 : 1.055 * luminance ** (1 / 2.4) - 0.055;
  return 1 - grey;
}
