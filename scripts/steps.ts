import { type ChildProcess, spawn } from 'node:child_process';
import { delimiter } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

// without the last two Expo writes its own idea of tsconfig.json into the checkout, and wants other versions than those
// that were tried together
const environment = {
  ...process.env,
  PATH: `${root}node_modules/.bin${delimiter}${process.env.PATH}`,
  EXPO_NO_TYPESCRIPT_SETUP: '1',
  EXPO_NO_DEPENDENCY_VALIDATION: '1',
};

/** Starts one of the project's tools in the project's folder, on the project's own Node. */
export function start(command: string, args: string[], env: Record<string, string> = {}, quiet = false): ChildProcess {
  return spawn(command, args, {
    cwd: root,
    env: { ...environment, ...env },
    stdio: ['ignore', quiet ? 'pipe' : 'inherit', quiet ? 'pipe' : 'inherit'],
    shell: process.platform === 'win32',
  });
}

export type StepResult = { name: string; passed: boolean; seconds: number };

/** Runs a step to its end and prints what it said in one piece, so that steps side by side stay readable. */
export async function step(
  name: string,
  command: string,
  args: string[],
  env: Record<string, string> = {},
): Promise<StepResult> {
  const began = Date.now();
  const child = start(command, args, env, true);
  let output = '';
  child.stdout?.on('data', (data) => (output += data));
  child.stderr?.on('data', (data) => (output += data));
  const passed = await new Promise<boolean>((resolve) => {
    child.on('error', (error) => {
      output += `${error}\n`;
      resolve(false);
    });
    child.on('close', (code) => resolve(code === 0));
  });
  const seconds = (Date.now() - began) / 1000;
  console.log(`${passed ? '✓' : '✗'} ${name} (${seconds.toFixed(1)} s)`);
  if (!passed) console.log(output.trimEnd());
  return { name, passed, seconds };
}

/** Ends the command when a step has failed. */
export function mustPass(...results: StepResult[]): void {
  const failed = results.filter(({ passed }) => !passed);
  if (failed.length === 0) return;
  console.log(`\nFailed: ${failed.map(({ name }) => name).join(', ')}`);
  process.exit(1);
}
