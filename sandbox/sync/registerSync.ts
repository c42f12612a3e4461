import { readFileSync } from 'node:fs';
import type { Router } from '../http/Router.ts';
import type { Sandbox } from '../Sandbox.ts';
import { BucketLog } from './BucketLog.ts';
import { followTables } from './followTables.ts';
import { SyncSocket } from './SyncSocket.ts';

/** The sync service: it streams a student's rows to each client, and changes as they come. */
export async function registerSync(router: Router, { database, accounts, onStop }: Sandbox): Promise<void> {
  const log = new BucketLog(readFileSync(new URL('./sync.yaml', import.meta.url), 'utf8'));
  const following = await followTables(database, log.tables, log.rules, (changes) => {
    for (const { table, before, after } of changes) log.change(table, before, after);
    log.tellListeners();
  });

  const socket = new SyncSocket(log, async (token) => {
    const holder = await accounts.identify(token);
    return holder && { student: holder.id, expiresAt: holder.expiresAt };
  });
  router.upgrade('/powersync/*', (request, connection, head) => socket.handleUpgrade(request, connection, head));

  // asked after each upload: the number may only be given out once the log holds what was uploaded
  router.get('/powersync/write-checkpoint2.json', async ({ requireStudent }) => {
    requireStudent();
    await following.catchUp();
    const write_checkpoint = log.noteUpload();
    log.tellListeners();
    return { data: { write_checkpoint } };
  });

  onStop(async () => {
    socket.close();
    await following.stop();
  });
}
