import { copyFileSync, existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { root, type StepResult, step } from './steps.ts';

/** The engine's worker says nothing when it has started. */
const SYNC_WORKER = `import './worker.js';
addEventListener('connect', ({ ports: [port] }) => port.postMessage('running'));
`;

/**
 * Puts the files into `public/` that a browser loads by address: the database's workers, the drawing engine, and the logo
 * that shows until the app is there.
 */
export async function copyWebFiles(): Promise<StepResult> {
  mkdirSync(`${root}public`, { recursive: true });
  const drawing = `${root}node_modules/canvaskit-wasm/bin/full/canvaskit.wasm`;
  copyFileSync(`${root}assets/app/splash.png`, `${root}public/splash.png`);
  if (existsSync(drawing)) copyFileSync(drawing, `${root}public/canvaskit.wasm`);
  const result = await step('files for the browser', 'powersync-web', ['copy-assets', '--output', 'public']);
  if (existsSync(`${root}public/@powersync`)) writeFileSync(`${root}public/@powersync/syncWorker.js`, SYNC_WORKER);
  return result;
}
