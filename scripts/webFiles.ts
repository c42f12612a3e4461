import { copyFileSync, existsSync, mkdirSync } from 'node:fs';
import { root, type StepResult, step } from './steps.ts';

/**
 * Puts the files into `public/` that a browser loads by address: the database's worker, the drawing engine, and the logo
 * that shows until the app is there.
 */
export async function copyWebFiles(): Promise<StepResult> {
  mkdirSync(`${root}public`, { recursive: true });
  const drawing = `${root}node_modules/canvaskit-wasm/bin/full/canvaskit.wasm`;
  copyFileSync(`${root}assets/app/splash.png`, `${root}public/splash.png`);
  if (existsSync(drawing)) copyFileSync(drawing, `${root}public/canvaskit.wasm`);
  return step('files for the browser', 'powersync-web', ['copy-assets', '--output', 'public']);
}
