// The first step of every command: `node scripts/run.mjs test` installs what is missing or out of date, then runs
// scripts/test.ts on the project's own Node. It is plain JavaScript, because it starts on whatever Node the machine has.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const stamp = `${root}node_modules/.installed`;
const wanted = createHash('sha256')
  .update(readFileSync(`${root}package-lock.json`))
  .digest('hex');

if (Number(process.versions.node.split('.')[0]) < 20) {
  console.error(`Novari needs Node 20 or newer to start; this is ${process.version}.`);
  process.exit(1);
}

if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== wanted) {
  console.log('Installing the packages (a minute or two, only when they change) …');
  // warnings about this machine's Node don't matter: the project brings its own
  const { status, error } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (error) console.error(String(error));
  if (status !== 0) process.exit(status ?? 1);
  writeFileSync(stamp, wanted);
}

const [script, ...rest] = process.argv.slice(2);
const command = spawn(`${root}node_modules/.bin/node`, [`scripts/${script}.ts`, ...rest], {
  cwd: root,
  stdio: 'inherit',
  shell: process.platform === 'win32',
});
// whoever ends this ends the command, and with it the servers that it started
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => command.kill(signal));
command.on('exit', (code) => process.exit(code ?? 1));
