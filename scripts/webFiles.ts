import { copyFileSync, existsSync, mkdirSync } from 'node:fs';
import { root, type StepResult, step } from './steps.ts';

/** Puts the files into `public/` that a browser loads by address: the database's worker and the drawing engine. */
export async function copyWebFiles(): Promise<StepResult> {
  mkdirSync(`${root}public`, { recursive: true });
  const drawing = `${root}node_modules/canvaskit-wasm/bin/full/canvaskit.wasm`;
  if (existsSync(drawing)) copyFileSync(drawing, `${root}public/canvaskit.wasm`);
  return step('files for the browser', 'powersync-web', ['copy-assets', '--output', 'public']);
}
