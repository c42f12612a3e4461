// The local back end: every service that the app calls, on one port of this machine.
//   --port 4000      where it listens
//   --fresh          starts from new demo data
//   --data FOLDER    where the data stays (".sandbox"); "memory" forgets it at the end
//   --web FOLDER     a web build to show at "/" ("dist")
import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { readyMadeStudents } from './demo/students.ts';
import { startSandbox } from './server.ts';

const inProject = (path: string) => fileURLToPath(new URL(`../${path}`, import.meta.url));
const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4000' },
    data: { type: 'string', default: inProject('.sandbox') },
    web: { type: 'string', default: inProject('dist') },
    fresh: { type: 'boolean', default: false },
  },
});

const sandbox = await startSandbox({
  port: Number(values.port),
  data: values.data,
  fresh: values.fresh,
  web: existsSync(values.web) ? values.web : undefined,
  print: console.log,
});
const students = readyMadeStudents.map(({ firstName, phone, state }) => `${firstName} ${phone} (${state})`);
console.log(`  The sandbox answers at ${sandbox.address}
  Students to sign in as: ${students.join(', ')}; any other number is a new one.`);

const end = () => sandbox.stop().then(() => process.exit(0));
process.on('SIGINT', end);
process.on('SIGTERM', end);
