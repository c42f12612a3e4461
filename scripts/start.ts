// The local back end and the app in a browser, both with live changes, at one address. Ctrl-C ends both. PORT chooses
// where they answer, BUNDLER_PORT where the bundler works behind them; all options go to the back end:
// `npm start -- --fresh`
import { watch } from 'node:fs';
import { createInterface } from 'node:readline';
import { writeRouteTypes } from './routeTypes.ts';
import { root, start } from './steps.ts';
import { copyWebFiles } from './webFiles.ts';

const port = process.env.PORT ?? '4000';
const bundlerPort = process.env.BUNDLER_PORT ?? '8081';
const bundler = `http://localhost:${bundlerPort}`;

for (const [name, taken] of [
  ['PORT', port],
  ['BUNDLER_PORT', bundlerPort],
]) {
  if (!(await somebodyAnswers(`http://localhost:${taken}`))) continue;
  console.error(`Port ${taken} is taken. Choose another one: ${name}=8090 npm start`);
  process.exit(1);
}
await copyWebFiles();

let backEnd = startBackEnd(process.argv.slice(2));
follow('sandbox', restartBackEnd);
writeRouteTypes();
follow('src/app', writeRouteTypes);

// not on the terminal itself, Expo leaves out its code for phones and the keys that nobody listens to
const app = start('expo', ['start', '--web', '--port', bundlerPort], { BROWSER: 'none' }, true);
// what it says on the way matters only if the app can't be built, later it tells of changes
const remarks: string[] = [];
let isReady = false;
for (const stream of [app.stdout, app.stderr]) {
  if (stream) createInterface(stream).on('line', (line) => (isReady ? tell(line) : remarks.push(line)));
}
app.on('exit', (code) => {
  if (!isReady) console.error(remarks.join('\n'));
  end(code ?? 0);
});
process.on('SIGINT', () => end(0));
process.on('SIGTERM', () => end(0));

if (!(await buildApp())) console.error(remarks.join('\n'));
isReady = true;
console.log(`
  Novari is ready:  http://localhost:${port}
  Sign in with any phone number, such as (219)-555-0114; the code appears here in the terminal.
`);

function startBackEnd(options: string[]) {
  const child = start(process.execPath, [`${root}sandbox/main.ts`, ...options, '--port', port, '--web', bundler]);
  // a slip in its code leaves it down until the next change; one that can't start at all ends the command
  return child.on('exit', (code) => {
    if (!isReady) end(code ?? 0);
  });
}

async function restartBackEnd(): Promise<void> {
  backEnd.removeAllListeners('exit');
  // its data must be free before the next one opens it; new demo data was for the first start
  if (backEnd.exitCode === null) await new Promise((resolve) => backEnd.once('exit', resolve).kill());
  backEnd = startBackEnd(process.argv.slice(2).filter((option) => option !== '--fresh'));
}

/** Calls back whenever something in a folder has changed. */
function follow(folder: string, onChange: () => unknown): void {
  let isChanging: NodeJS.Timeout | undefined;
  const watcher = watch(root + folder, { recursive: true }, () => {
    clearTimeout(isChanging);
    isChanging = setTimeout(() => {
      // Node loses sight of a file that was replaced, as git and many editors do when they save
      watcher.close();
      follow(folder, onChange);
      onChange();
    }, 200);
  });
}

function tell(line: string): void {
  // what the app notes on its way stays in the browser's console, and React Native's own tools are for a phone
  if (!/^Web +(DEBUG|INFO)|React Native DevTools/.test(line)) console.log(line);
}

/** Another app on this port would be taken for this one. */
function somebodyAnswers(address: string): Promise<boolean> {
  return fetch(address, { signal: AbortSignal.timeout(2000) }).then(
    () => true,
    () => false,
  );
}

/** Asks for the app as a browser will, so that nobody has to wait in front of an empty page. False when it has a fault. */
async function buildApp(): Promise<boolean> {
  for (;;) {
    const page = await fetch(bundler).then(
      (response) => response.text(),
      () => '',
    );
    const script = /src="([^"]+\.bundle[^"]*)"/.exec(page)?.[1];
    if (script) {
      const built = await fetch(new URL(script.replaceAll('&amp;', '&'), bundler));
      await built.text();
      return built.ok;
    }
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}

function end(code: number): never {
  for (const child of [backEnd, app]) child.kill();
  process.exit(code);
}
