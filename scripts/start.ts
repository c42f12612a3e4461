// The local back end and the app in a browser, both with live changes, at one address. Ctrl-C ends both. PORT chooses
// where they answer, BUNDLER_PORT where the bundler works behind them; all options go to the back end:
// `npm start -- --fresh`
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
const sandbox = start(process.execPath, [
  `${root}sandbox/main.ts`,
  ...process.argv.slice(2),
  ...['--port', port, '--web', bundler],
]);
const app = start('expo', ['start', '--web', '--port', bundlerPort], { BROWSER: 'none' }, true);
// not on the terminal itself, Expo leaves out its code for phones and the keys that nobody listens to
app.stdout?.pipe(process.stdout);
app.stderr?.pipe(process.stderr);
for (const child of [sandbox, app]) child.on('exit', (code) => end(code ?? 0));
process.on('SIGINT', () => end(0));
process.on('SIGTERM', () => end(0));

await buildApp();
console.log(`
  Novari is ready:  http://localhost:${port}
  Sign in with any phone number, such as (219)-555-0114; the code appears here in the terminal.
`);

/** Another app on this port would be taken for this one. */
function somebodyAnswers(address: string): Promise<boolean> {
  return fetch(address, { signal: AbortSignal.timeout(2000) }).then(
    () => true,
    () => false,
  );
}

/** Asks for the app as a browser will, so that nobody has to wait in front of an empty page. */
async function buildApp(): Promise<void> {
  for (;;) {
    const page = await fetch(bundler).then(
      (response) => response.text(),
      () => '',
    );
    const script = /src="([^"]+\.bundle[^"]*)"/.exec(page)?.[1];
    if (script) {
      await fetch(new URL(script.replaceAll('&amp;', '&'), bundler)).then((response) => response.text());
      return;
    }
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}

function end(code: number): never {
  for (const child of [sandbox, app]) child.kill();
  process.exit(code);
}
