/**
 * Makes every picture under assets/Images from open illustrations and our own drawings. The results are committed.
 *
 *   npx node scripts/pictures/pictures.ts            all of them
 *   npx node scripts/pictures/pictures.ts thiings/   only those whose file name holds that text
 */
import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { render, root } from './drawing.ts';
import { images } from './images.ts';
import { thiing, thiings } from './thiings.ts';

const wanted = process.argv[2] ?? '';
const pictures = Object.entries(images).concat(
  Object.keys(thiings).map((name) => [`thiings/${name}`, { draw: () => thiing(name) }]),
);

for (const [name, { draw, smooth }] of pictures) {
  if (!name.includes(wanted)) continue;
  const path = `${root}assets/Images/${name}.png`;
  mkdirSync(dirname(path), { recursive: true });
  const picture = await render(draw());
  await picture.png({ palette: !smooth, quality: 90, effort: 10, compressionLevel: 9 }).toFile(path);
}
