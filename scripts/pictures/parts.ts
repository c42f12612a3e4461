import { glow, gradient, place, type Size } from './drawing.ts';
import { star } from './tiko.ts';

/** Texts of a picture; `size` is the font's, `weight` one of the faces the app has. */
export function text(
  x: number,
  y: number,
  words: string,
  { size = 30, color = '#101828', weight = 500, font = 'DM Sans', anchor = 'start' } = {},
) {
  return `<text x="${x}" y="${y}" font-family="${font}" font-weight="${weight}" font-size="${size}" fill="${color}" text-anchor="${anchor}">${words}</text>`;
}

/** "Novari" with the brand's star over the last letter; 3.1 times as wide as `size`, set on its baseline. */
export function wordmark(x: number, y: number, size: number, color: string, starColor = '#FFA37A') {
  return (
    text(x, y, 'Novar&#305;', { size, color, weight: 700, font: 'Prompt' }) +
    star(x + size * 2.985, y - size * 0.665, size * 0.17, starColor)
  );
}

/** A white card with the soft violet shadow that the app's own cards have. */
export function card(x: number, y: number, width: number, height: number, radius = 36, fill = '#FFFFFF') {
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" filter="url(#shadow)"/>`;
}

export function pill(x: number, y: number, width: number, height: number, fill: string) {
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${fill}"/>`;
}

/** A round button with an illustration in it. */
export function medal(emoji: string, x: number, y: number, size: number, fill = '#FFFFFF') {
  return `<circle cx="${x}" cy="${y}" r="${size / 2}" fill="${fill}" filter="url(#nearShadow)"/>${place(emoji, x, y, size * 0.6)}`;
}

export function filled({ width, height }: Size, colors: string[], direction?: 'down' | 'across' | 'diagonal') {
  const id = `filled${colors.join('').replaceAll('#', '')}`; // one picture may hold several
  return `<defs>${gradient(id, colors, direction)}</defs><rect width="${width}" height="${height}" fill="url(#${id})"/>`;
}

/** Large blurred spots of colour: [x, y, radius] in parts of the width and height. */
export function spots(
  { width, height }: Size,
  ...list: [x: number, y: number, radius: number, color: string, strength?: number][]
) {
  return list
    .map(
      ([x, y, radius, color, strength], i) =>
        `<defs>${glow(`spot${i}`, color, strength)}</defs><circle cx="${x * width}" cy="${y * height}" r="${radius * width}" fill="url(#spot${i})"/>`,
    )
    .join('');
}

/** Small stars strewn over the sheet, always at the same places; none between the two heights, for a line of text. */
export function stars(
  { width, height }: Size,
  count: number,
  color: string,
  largest = 0.02,
  [freeFrom, freeTo] = [0, 0],
) {
  let seed = 7;
  const next = () => {
    seed = (seed * 16807) % 2147483647;
    return seed / 2147483647;
  };
  return Array.from({ length: count }, () => {
    const [x, y, size] = [next() * width, next() * height, (0.3 + next() * 0.7) * largest * width];
    const opacity = (0.35 + next() * 0.65).toFixed(2);
    if (y > freeFrom && y < freeTo) return '';
    return `<g opacity="${opacity}">${star(Math.round(x), Math.round(y), size, color)}</g>`;
  }).join('');
}
