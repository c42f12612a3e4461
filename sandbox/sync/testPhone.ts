import { SyncStreamConnectionMethod } from '@powersync/common';
import { PowerSyncDatabase } from '@powersync/node';
import { createClient } from '@supabase/supabase-js';
import { vi } from 'vitest';
import { AppSchema } from '../../src/core/sync/AppSchema';
import type { Sandbox } from '../Sandbox.ts';

let phones = 0;

/** A phone without a screen: the app's own engine and tables, in a file of their own below `folder`. */
export function createPhone(folder: string): PowerSyncDatabase {
  // clients of one process that share a file name wait for each other
  phones += 1;
  return new PowerSyncDatabase({
    schema: AppSchema,
    database: { dbFilename: `phone-${phones}.db`, dbLocation: folder, implementation: { type: 'node:sqlite' } },
  });
}

/** Signs a student in on the phone, which then follows the sandbox with the app's own connector. */
export async function connectPhone(
  phone: PowerSyncDatabase,
  { accounts, address }: Sandbox & { address: string },
  student: string,
): Promise<void> {
  vi.stubEnv('EXPO_PUBLIC_POWERSYNC_URL', `${address}/powersync`);
  const { SupabaseConnector } = await import('../../src/core/sync/SupabaseConnector');
  const client = createClient(`${address}/supabase`, 'sandbox-anonymous', { auth: { persistSession: false } });
  const { access_token, refresh_token } = (await accounts.signIn(student)) as Record<string, string>;
  await client.auth.setSession({ access_token: access_token ?? '', refresh_token: refresh_token ?? '' });
  await phone.connect(new SupabaseConnector(client, { captureException: () => {} }), {
    connectionMethod: SyncStreamConnectionMethod.WEB_SOCKET,
    retryDelayMs: 200,
    crudUploadThrottleMs: 10,
  });
  await phone.waitForFirstSync();
}
