import { Accounts } from './auth/Accounts.ts';
import { Outbox } from './auth/Outbox.ts';
import { registerAuth } from './auth/registerAuth.ts';
import { Faults } from './controls/Faults.ts';
import { registerControls } from './controls/registerControls.ts';
import { openDatabase } from './database/openDatabase.ts';
import { loadDemoData, renewCatalogue } from './demo/loadDemoData.ts';
import { HttpServer } from './http/HttpServer.ts';
import { LiveApp } from './http/LiveApp.ts';
import { Router } from './http/Router.ts';
import { serveFolder } from './http/serveFolder.ts';
import { registerMatching } from './matching/registerMatching.ts';
import type { Sandbox } from './Sandbox.ts';
import { registerServices } from './services/registerServices.ts';
import { registerSync } from './sync/registerSync.ts';
import { registerTables } from './tables/registerTables.ts';

type SandboxOptions = {
  /** 0 takes any free one. */
  port?: number;
  /** Other machines reach the sandbox only under another address than this machine's own. */
  host?: string;
  /** Where the data stays between runs; "memory" forgets it. */
  data?: string;
  /** Starts from new demo data. */
  fresh?: boolean;
  /** What to show at "/": the folder of a web build, or the address of a bundler that serves the app live. */
  web?: string;
  /** Every sign-in takes this code, in place of a random one. */
  code?: string;
  /** How long an access token is good for. */
  tokenSeconds?: number;
  print?: (line: string) => void;
};

/** Starts the whole back end on one port of this machine. */
export async function startSandbox({
  port = 0,
  host = '127.0.0.1',
  data = 'memory',
  fresh = false,
  web,
  code,
  tokenSeconds,
  print = () => {},
}: SandboxOptions = {}) {
  const database = await openDatabase(data === 'memory' ? undefined : data, fresh, {
    fill: loadDemoData,
    renew: renewCatalogue,
  });
  const accounts = await Accounts.open(database, tokenSeconds);
  const stopSteps: (() => unknown)[] = [];
  const sandbox: Sandbox = {
    database,
    accounts,
    outbox: new Outbox(print),
    onStop: (step) => stopSteps.push(step),
  };

  const router = new Router();
  const faults = new Faults();
  registerControls(router, sandbox, faults);
  registerAuth(router, sandbox, code);
  registerTables(router, sandbox);
  await registerMatching(router, sandbox);
  registerServices(router, sandbox);
  await registerSync(router, sandbox);
  const liveApp = web?.startsWith('http') ? new LiveApp(web) : undefined;
  if (web && !liveApp) router.pages(serveFolder(web));

  const server = new HttpServer({ router, accounts, faults, liveApp });
  const address = `http://127.0.0.1:${await server.listen(port, host)}`;
  return {
    ...sandbox,
    address,
    async stop(): Promise<void> {
      for (const step of stopSteps) await step();
      await server.close();
      await database.close();
    },
  };
}
