/*
 * Draws the mascot and the brand's star as SVG fragments without a sheet around them, so that
 * other pictures can include them at any place and size.
 */
import { gradient, place } from './drawing.ts';

type Pose = { turn?: number; hat?: string; hatTurn?: number; tail?: string };

/** The four-pointed star of the brand, around its centre. */
export function star(x: number, y: number, radius: number, fill: string) {
  // The control points lie near the centre and pull each side inwards: for a radius of 13, `c` is
  // 2.08 and the farther offset about 4.58.
  const r = radius;
  const c = r * 0.16;
  // The stroke in the fill's colour rounds the tips and adds 6% of the radius.
  return `<path d="M${x} ${y - r}C${x + c} ${y - c * 2.2} ${x + c * 2.2} ${y - c} ${x + r} ${y}C${x + c * 2.2} ${y + c} ${x + c} ${y + c * 2.2} ${x} ${y + r}C${x - c} ${y + c * 2.2} ${x - c * 2.2} ${y + c} ${x - r} ${y}C${x - c * 2.2} ${y - c} ${x - c} ${y - c * 2.2} ${x} ${y - r}z" fill="${fill}" stroke="${fill}" stroke-width="${r * 0.12}" stroke-linejoin="round"/>`;
}

/** Tiko, the dog in the purple hoodie, in a square around its centre. */
export function tiko(x: number, y: number, size: number, { turn = 0, hat, hatTurn = 0 }: Pose = {}) {
  // The hat follows the head to lie on top.
  const head =
    place('🐶', 0, -30, 190, { filter: 'nearShadow' }) + (hat ? place(hat, 0, -118, 120, { turn: hatTurn }) : '');
  return `<defs>${gradient('hoodie', ['#8B7BFF', '#5B48F5', '#3B2BC4'])}${gradient('hood', ['#4A38E0', '#2A1BA8'])}</defs>
    <g transform="translate(${x} ${y}) scale(${size / 256}) rotate(${turn})">
      <path d="M-94 128C-96 82 -62 50 0 50S96 82 94 128z" fill="url(#hoodie)"/>
      <ellipse cx="0" cy="62" rx="70" ry="24" fill="url(#hood)"/>
      <g stroke="#FFFFFF" stroke-width="6" stroke-linecap="round" opacity=".9"><path d="M-26 84v24"/><path d="M26 84v20"/></g>
      ${star(0, 106, 13, '#FFB68D')}
      ${head}
    </g>`;
}
