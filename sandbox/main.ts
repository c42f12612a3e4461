// The local back end: every service that the app calls, on one port of this machine.
//   --port 4000      where it listens
//   --host ADDRESS   "0.0.0.0" lets a phone in the same network in; the calls for tests stay on this machine
//   --data FOLDER    where the data stays (".sandbox"); "memory" forgets it at the end
//   --fresh          starts from new demo data
//   --code 123456    every sign-in takes this code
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
    host: { type: 'string' },
    data: { type: 'string', default: inProject('.sandbox') },
    fresh: { type: 'boolean', default: false },
    code: { type: 'string' },
    web: { type: 'string', default: inProject('dist') },
  },
});

const sandbox = await startSandbox({
  ...values,
  port: Number(values.port),
  web: existsSync(values.web) ? values.web : undefined,
  print: console.log,
}).catch((error) => {
  console.error(`The sandbox could not start: ${error.message}`);
  process.exit(1);
});
const students = readyMadeStudents.map(({ firstName, phone, state }) => `${firstName} ${phone} (${state})`);
console.log(`  The sandbox answers at ${sandbox.address}
  Students to sign in as: ${students.join(', ')}; any other number is a new one.`);

const end = () => sandbox.stop().then(() => process.exit(0));
process.on('SIGINT', end);
process.on('SIGTERM', end);
