/**
 * Makes the pictures that stand for the app itself: its icon, the start-up picture, the mark beside a notification.
 *
 *   npx node scripts/pictures/appIcons.ts
 */
import { mkdirSync } from 'node:fs';
import { render, root, type Size, sheet } from './drawing.ts';
import { emblem, initial } from './images.ts';

mkdirSync(`${root}assets/app`, { recursive: true });

async function write(name: string, { width, height }: Size, svg: string) {
  const picture = await render(sheet({ width, height }, svg));
  await picture.png({ effort: 10, compressionLevel: 9 }).toFile(`${root}assets/app/${name}.png`);
}

const large = { width: 1024, height: 1024 };
await write('icon', large, emblem(large, '#6E5CFF', '#3B2BC4'));
// Android cuts any shape out of these three; only the middle two thirds are sure to be seen.
await write('adaptive-icon', large, initial(512, 512, 1000));
await write('adaptive-icon-monochrome', large, initial(512, 512, 1000, '#FFFFFF', '#FFFFFF'));
await write('splash', large, initial(512, 512, 1080));
// Android keeps only the outline and gives it a colour.
await write('notification-icon', { width: 96, height: 96 }, initial(48, 50, 140, '#FFFFFF', '#FFFFFF'));
await write('favicon', { width: 64, height: 64 }, emblem({ width: 64, height: 64 }, '#6E5CFF', '#3B2BC4'));
