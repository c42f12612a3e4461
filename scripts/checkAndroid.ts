// Proves that the Android project can be made from the configuration, in a copy, so that the checkout stays as it is.
import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { mustPass, root, step } from './steps.ts';

const copy = mkdtempSync(join(tmpdir(), 'novari-android-'));
process.on('exit', () => rmSync(copy, { recursive: true, force: true }));
for (const name of [
  'package.json',
  'app.config.ts',
  'assets',
  'tsconfig.json',
  'babel.config.cjs',
  'metro.config.cjs',
]) {
  cpSync(join(root, name), join(copy, name), { recursive: true });
}
symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'));
mustPass(await step('Android configuration', 'expo', ['prebuild', copy, '--platform', 'android', '--no-install']));
