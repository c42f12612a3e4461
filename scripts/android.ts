// Builds the app and runs it on a phone or emulator, against the local back end unless the settings say otherwise.
import { root, start } from './steps.ts';

const sandbox = start(process.execPath, [`${root}sandbox/main.ts`, '--port', '4000']);
start('expo', ['run:android', ...process.argv.slice(2)]).on('exit', (code) => {
  sandbox.kill();
  process.exit(code ?? 0);
});
