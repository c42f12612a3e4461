// The web build into dist/, and the Android bundle with Hermes bytecode into dist-android/ (`--web` makes only the first).
import { mustPass, step } from './steps.ts';
import { copyWebFiles } from './webFiles.ts';

mustPass(await copyWebFiles());
mustPass(await step('web build', 'expo', ['export', '--platform', 'web', '--output-dir', 'dist']));
if (!process.argv.includes('--web')) {
  mustPass(await step('Android bundle', 'expo', ['export', '--platform', 'android', '--output-dir', 'dist-android']));
}
