import { SyncStreamConnectionMethod } from '@powersync/common';
import { PowerSyncDatabase } from '@powersync/node';
import { createClient } from '@supabase/supabase-js';
import { vi } from 'vitest';
import { AppSchema } from '../../src/core/sync/AppSchema';
import type { SupabaseConnector } from '../../src/core/sync/SupabaseConnector';
import { fetchWithin } from '../../src/platform/fetchWithin';
import type { Sandbox } from '../Sandbox.ts';

/** In ms; the app gives a question to the sync service ten seconds. */
const LONGEST_WAIT = 1000;

let phones = 0;

/** A phone without a screen: the app's own engine and tables, in a file of their own below `folder`. */
export function createPhone(folder: string): PowerSyncDatabase {
  // clients of one process that share a file name wait for each other
  phones += 1;
  return new PowerSyncDatabase({
    schema: AppSchema,
    database: { dbFilename: `phone-${phones}.db`, dbLocation: folder, implementation: { type: 'node:sqlite' } },
    remoteOptions: { customFetch: fetchWithin(LONGEST_WAIT) },
  });
}

/** Signs a student in on the phone, which then follows the sandbox with the app's own connector; returns that. */
export async function connectPhone(
  phone: PowerSyncDatabase,
  { accounts, address }: Sandbox & { address: string },
  student: string,
): Promise<SupabaseConnector> {
  vi.stubEnv('EXPO_PUBLIC_POWERSYNC_URL', `${address}/powersync`);
  const { SupabaseConnector } = await import('../../src/core/sync/SupabaseConnector');
  const client = createClient(`${address}/supabase`, 'sandbox-anonymous', { auth: { persistSession: false } });
  const { access_token, refresh_token } = (await accounts.signIn(student)) as Record<string, string>;
  await client.auth.setSession({ access_token: access_token ?? '', refresh_token: refresh_token ?? '' });
  const connector = new SupabaseConnector(client, { captureException: () => {} });
  await phone.connect(connector, {
    connectionMethod: SyncStreamConnectionMethod.WEB_SOCKET,
    retryDelayMs: 200,
    crudUploadThrottleMs: 10,
  });
  await phone.waitForFirstSync();
  return connector;
}
