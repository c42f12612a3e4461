// Made the clips beside this file: `node sandbox/media/makeClips.ts`, on a machine with ffmpeg. Nothing else needs it.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { buildSchools } from '../demo/schools.ts';
import { drawPicture } from '../services/pictures/drawPicture.ts';
import { clips } from './clips.ts';

/** One is long enough to seek in, and has a tune. */
const lengthOf = (name: string) => (name === 'campus-tour' ? 20 : 5);
const notes = [262, 330, 392, 523, 392, 330];
const tune = `aevalsrc=0.2*exp(-4*mod(t\\,0.5))*(${notes.map((note, index) => `eq(mod(floor(t*2)\\,6)\\,${index})*sin(2*PI*${note}*t)`).join('+')})`;

const schools = buildSchools();
const folder = mkdtempSync(join(tmpdir(), 'novari-clips-'));
for (const [name, picture] of Object.entries(clips)) {
  const drawn = await drawPicture(picture, schools);
  if (!drawn) throw new Error(`There is no picture "${picture}"`);
  const seconds = lengthOf(name);
  const still = join(folder, `${name}.jpeg`);
  writeFileSync(still, drawn.body);
  // there and back again, so that a loop shows no jump
  const pan = `crop=608:1080:(in_w-608)*(0.5-0.5*cos(2*PI*t/${seconds})):0,scale=540:960`;
  const input = ['-loop', '1', '-framerate', '24', '-t', String(seconds), '-i', still];
  const sound = seconds > 5 ? ['-f', 'lavfi', '-t', String(seconds), '-i', tune, '-c:a', 'libopus', '-b:a', '32k'] : [];
  const output = ['-c:v', 'libvpx-vp9', '-crf', '40', '-b:v', '0', '-pix_fmt', 'yuv420p', '-row-mt', '1'];
  execFileSync('ffmpeg', [
    '-y',
    '-loglevel',
    'error',
    ...input,
    ...sound,
    '-vf',
    pan,
    ...output,
    fileURLToPath(new URL(`${name}.webm`, import.meta.url)),
  ]);
}
rmSync(folder, { recursive: true });
