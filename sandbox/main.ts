// The local back end: every service that the app calls, on one port of this machine.
//   --port 4000      where it listens
//   --host 0.0.0.0   lets the app on a phone of the same network in; the calls for tests stay on this machine
//   --data FOLDER    where the data stays (".sandbox"); "memory" forgets it at the end
//   --fresh          starts from new demo data
//   --code 123456    every sign-in takes this code
//   --web FOLDER     a web build to show at "/" ("dist"), or the address of a bundler that serves the app live
import { networkInterfaces } from 'node:os';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { readyMadeStudents } from './demo/students.ts';
import { startSandbox } from './startSandbox.ts';

try {
  const options = readOptions();
  const sandbox = await startSandbox({ ...options, print: console.log });
  const end = () => sandbox.stop().then(() => process.exit(0));
  process.on('SIGINT', end);
  process.on('SIGTERM', end);

  const students = readyMadeStudents.map(({ firstName, phone, state }) => `${firstName} ${phone} (${state})`);
  const addresses = [
    sandbox.address,
    ...addressesInNetwork(options.host).map((host) => `http://${host}:${options.port}`),
  ];
  console.log(`  The sandbox answers at ${addresses.join(' and ')}
  Students to sign in as: ${students.join(', ')}; any other number is a new one.`);
} catch (error) {
  const { code, message } = error as NodeJS.ErrnoException;
  const reason =
    code === 'EADDRINUSE' ? 'its port is taken. Choose another with --port, or for `npm start` in PORT.' : message;
  console.error(`The sandbox could not start: ${reason}`);
  process.exit(1);
}

function readOptions() {
  const inProject = (path: string) => fileURLToPath(new URL(`../${path}`, import.meta.url));
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: '4000' },
      host: { type: 'string', default: '127.0.0.1' },
      data: { type: 'string', default: inProject('.sandbox') },
      fresh: { type: 'boolean', default: false },
      code: { type: 'string' },
      web: { type: 'string', default: inProject('dist') },
    },
  });
  return { ...values, port: Number(values.port) };
}

/** Where a phone finds this machine. */
function addressesInNetwork(host: string): string[] {
  if (host !== '0.0.0.0') return [];
  return Object.values(networkInterfaces())
    .flatMap((addresses) => addresses ?? [])
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => address);
}
