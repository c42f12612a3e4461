// The local back end and the app in a browser, both with live changes. Ctrl-C ends both.
import { root, start } from './steps.ts';
import { copyWebFiles } from './webFiles.ts';

const sandboxPort = process.env.SANDBOX_PORT ?? '4000';
const appPort = process.env.PORT ?? '8081';
const sandbox = `http://127.0.0.1:${sandboxPort}`;

await copyWebFiles();
const children = [
  start(process.execPath, [`${root}sandbox/main.ts`, '--port', sandboxPort, ...process.argv.slice(2)]),
  start('expo', ['start', '--web', '--port', appPort], { EXPO_PUBLIC_SANDBOX_URL: sandbox, BROWSER: 'none' }),
];
for (const child of children) child.on('exit', (code) => end(code ?? 0));
process.on('SIGINT', () => end(0));
process.on('SIGTERM', () => end(0));

const address = `http://localhost:${appPort}`;
await answers(address);
console.log(`
  Novari is ready:  ${address}
  Sign in with any phone number, such as (219)-555-0114; the code appears here in the terminal.
`);

async function answers(url: string): Promise<void> {
  for (;;) {
    const response = await fetch(url).catch(() => undefined);
    if (response?.ok) return;
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}

function end(code: number): never {
  for (const child of children) child.kill();
  process.exit(code);
}
