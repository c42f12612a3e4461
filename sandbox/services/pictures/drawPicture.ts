import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname } from 'node:path';
import sharp, { type Sharp } from 'sharp';
import type { School } from '../../demo/schools.ts';
import { drawCampus } from './drawCampus.ts';

const illustrations = `${dirname(createRequire(import.meta.url).resolve('@lobehub/fluent-emoji-3d/package.json'))}/assets`;

const widths: Record<string, number> = { large: 1000, medium: 750, small: 500, thumbnail: 234 };

export type Picture = { type: string; body: Buffer };

/**
 * Draws what a file's name asks for: "6573_1.jpeg" is a school's photo, "1f4da_503EF1_987DFF.jpeg" an illustration over
 * two colors, "1f4da.webp" the illustration alone, "6573.svg" a school's logo. In front may stand a size ("small_").
 * Null when the name asks for nothing known.
 */
export async function drawPicture(name: string, schools: School[]): Promise<Picture | null> {
  if (name === 'appdeadlines-lesson-photo.png') return drawLessonPicture();
  const [, format, base, kind] =
    /^(?:(large|medium|small|thumbnail)_)?([\w-]+)\.(jpeg|jpg|webp|svg|png)$/.exec(name) ?? [];
  if (!base || !kind) return null;
  const width = widths[format ?? ''];

  const [first = '', second, third] = base.split('_');
  const school = schools.find(({ inunId }) => String(inunId) === first);
  if (school?.missingPhotos?.includes(Number(second))) return null;
  if (school && kind === 'svg') return { type: 'image/svg+xml', body: Buffer.from(drawLogo(school)) };
  if (school && second) return jpeg(sharp(Buffer.from(drawCampus(school, Number(second) || 1))), width);

  const illustration = await readIllustration(first);
  if (!illustration) return null;
  if (second && third) return jpeg(await scene(illustration, `#${second}`, `#${third}`), width);
  return {
    type: 'image/webp',
    body: width ? await sharp(illustration).resize(Math.min(width, 256)).webp().toBuffer() : illustration,
  };
}

/** Above the lesson on deadlines. */
async function drawLessonPicture(): Promise<Picture | null> {
  const calendar = await readIllustration('1f4c5');
  if (!calendar) return null;
  const picture = await (await scene(calendar, '#503EF1', '#FFA37A')).png().toBuffer();
  return jpeg(sharp(picture).extract({ left: 0, top: 230, width: 1080, height: 620 }));
}

const jpeg = async (image: Sharp, width?: number): Promise<Picture> => ({
  type: 'image/jpeg',
  // a second pass: what is composed into a picture counts only once it is written
  body: await (width ? sharp(await image.png().toBuffer()).resize(width) : image)
    .jpeg({ quality: 82, mozjpeg: false })
    .toBuffer(),
});

/** Some signs exist only with, others only without the mark that asks for a picture. */
async function readIllustration(code: string): Promise<Buffer | null> {
  if (!/^[0-9a-f-]+$/.test(code)) return null;
  for (const form of [code, code.replaceAll('-fe0f', ''), `${code}-fe0f`]) {
    const file = await readFile(`${illustrations}/${form}.webp`).catch(() => null);
    if (file) return file;
  }
  return null;
}

async function scene(illustration: Buffer, from: string, to: string): Promise<Sharp> {
  const background = `<svg xmlns="http://www.w3.org/2000/svg" width="1080" height="1080">
    <defs>
      <linearGradient id="a" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
      <radialGradient id="b"><stop stop-color="#fff" stop-opacity=".55"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
    </defs>
    <rect width="1080" height="1080" fill="url(#a)"/>
    <circle cx="160" cy="200" r="230" fill="#fff" opacity=".08"/><circle cx="960" cy="880" r="330" fill="#fff" opacity=".1"/>
    <circle cx="880" cy="170" r="90" fill="#fff" opacity=".12"/>
    <circle cx="540" cy="540" r="430" fill="url(#b)"/>
    <ellipse cx="540" cy="800" rx="210" ry="34" fill="#1A1040" opacity=".22"/>
  </svg>`;
  const figure = await sharp(illustration).resize(520, 520, { kernel: 'lanczos3' }).toBuffer();
  return sharp(Buffer.from(background)).composite([{ input: figure, left: 280, top: 270 }]);
}

/** A crest in the school's colors. Letters are left out: not every machine has the same fonts. */
function drawLogo({ inunId, entry }: School): string {
  const [primary, secondary] = entry.colors;
  const signs = [
    `<path d="M60 44 l5 11 12 1 -9 8 3 12 -11 -6 -11 6 3 -12 -9 -8 12 -1z" fill="${secondary}"/>`,
    `<path d="M36 50 q12 -8 24 2 q12 -10 24 -2 v26 q-12 -8 -24 2 q-12 -10 -24 -2z" fill="${secondary}"/>`,
    `<path d="M60 42 q22 18 0 42 q-22 -24 0 -42z" fill="${secondary}"/>`,
  ];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120" viewBox="0 0 120 120">
    <path d="M60 6 L104 20 V62 Q104 98 60 114 Q16 98 16 62 V20 Z" fill="${primary}"/>
    <path d="M60 14 L97 26 V62 Q97 92 60 106 Q23 92 23 62 V26 Z" fill="none" stroke="${secondary}" stroke-width="3"/>
    ${signs[inunId % signs.length]}
  </svg>`;
}
