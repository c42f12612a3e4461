/**
 * Pictures are SVG text in which the 3D illustrations stand by their emoji:
 * drawing functions are plain and quick, `render` fetches the illustrations.
 */
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('../../', import.meta.url));

// The wordmark's letters. The drawing library reads this setting once, when it loads.
process.env.FONTCONFIG_FILE ??= fileURLToPath(new URL('./fonts.conf', import.meta.url));
const { default: sharp } = await import('sharp');

export { sharp };

export type Size = { width: number; height: number };

type Placing = {
  /** Degrees, clockwise. */
  turn?: number;
  flip?: boolean;
  opacity?: number;
  /** A name of `filters`. */
  filter?: keyof typeof filters;
};

/** An illustration around its centre. */
export function place(emoji: string, x: number, y: number, size: number, placing: Placing = {}) {
  const { turn = 0, flip = false, opacity = 1, filter } = placing;
  const half = size / 2;
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${flip ? -1 : 1} 1)" opacity="${opacity}"${
    filter ? ` filter="url(#${filter})"` : ''
  }><image href="illustration:${emoji}:${Math.max(256, Math.ceil(size))}" x="${-half}" y="${-half}" width="${size}" height="${size}"/></g>`;
}

/** Light comes from above: a soft blue-violet shadow falls down. Tints turn a pale illustration into a coloured one. */
const filters = {
  shadow: `<feDropShadow dx="0" dy="10" stdDeviation="12" flood-color="#1B1464" flood-opacity=".28"/>`,
  nearShadow: `<feDropShadow dx="0" dy="4" stdDeviation="4" flood-color="#1B1464" flood-opacity=".3"/>`,
  blur: `<feGaussianBlur stdDeviation="30"/>`,
  purple: tint(0.45, 0.36, 0.98),
  blue: tint(0.5, 0.74, 1),
  orange: tint(1, 0.66, 0.46),
  green: tint(0.35, 0.82, 0.58),
  white: '<feColorMatrix values="0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 0 0 0 1 0"/>',
  black: '<feColorMatrix values="0 0 0 0 .137 0 0 0 0 .137 0 0 0 0 .137 0 0 0 1 0"/>',
  grey: '<feColorMatrix type="saturate" values="0"/>',
};

function tint(red: number, green: number, blue: number) {
  // Brightness keeps the relief, the colour replaces the hue.
  const row = (part: number) => `${0.3 * part} ${0.59 * part} ${0.11 * part} 0 ${0.06}`;
  return `<feColorMatrix values="${row(red)} ${row(green)} ${row(blue)} 0 0 0 1 0"/>`;
}

export function gradient(id: string, colors: string[], direction: 'down' | 'across' | 'diagonal' = 'down') {
  const [x2, y2] = { down: [0, 1], across: [1, 0], diagonal: [1, 1] }[direction];
  const stops = colors.map((color, i) => `<stop offset="${i / (colors.length - 1)}" stop-color="${color}"/>`).join('');
  return `<linearGradient id="${id}" x1="0" y1="0" x2="${x2}" y2="${y2}">${stops}</linearGradient>`;
}

export function glow(id: string, color: string, strength = 1) {
  return `<radialGradient id="${id}"><stop offset="0" stop-color="${color}" stop-opacity="${strength}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>`;
}

export function sheet({ width, height }: Size, ...parts: string[]) {
  const defined = Object.entries(filters)
    .map(
      ([id, steps]) =>
        `<filter id="${id}" x="-40%" y="-40%" width="180%" height="180%" color-interpolation-filters="sRGB">${steps}</filter>`,
    )
    .join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><defs>${defined}</defs>${parts.join('')}</svg>`;
}

const loaded = new Map<string, Promise<string>>();

function illustration(emoji: string, size: number) {
  const key = `${emoji}:${size}`;
  const data = loaded.get(key) ?? loadIllustration(emoji, size);
  loaded.set(key, data);
  return data;
}

async function loadIllustration(emoji: string, size: number) {
  const code = Array.from(emoji, (character) => character.codePointAt(0)?.toString(16).padStart(4, '0')).join('-');
  const file = readFileSync(`${root}node_modules/@lobehub/fluent-emoji-3d/assets/${code}.webp`);
  // Resized here, where the method is better than that of the SVG renderer.
  const png = await sharp(file).resize(size, size, { kernel: 'lanczos3' }).png({ compressionLevel: 1 }).toBuffer();
  return `data:image/png;base64,${png.toString('base64')}`;
}

/** The finished picture, ready to be written in any format. */
export async function render(svg: string) {
  const wanted = [...svg.matchAll(/illustration:([^:"]+):(\d+)/gu)];
  const pictures = new Map<string, string>();
  for (const [reference, emoji = '', size] of wanted) pictures.set(reference, await illustration(emoji, Number(size)));
  const complete = svg.replace(/illustration:[^:"]+:\d+/gu, (reference) => pictures.get(reference) ?? '');
  return sharp(Buffer.from(complete), { unlimited: true });
}
