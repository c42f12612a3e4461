// The local back end alone: `npm run sandbox -- --port 4000 --fresh`
import { root, start } from './steps.ts';

start(process.execPath, [`${root}sandbox/main.ts`, ...process.argv.slice(2)]).on('exit', (code) =>
  process.exit(code ?? 0),
);
