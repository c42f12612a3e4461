import type { AbstractPowerSyncDatabase } from '@powersync/common';
import { askAgainWhenConnected } from '@/core/queryCache/askAgainWhenConnected';
import { queryClient } from '@/core/queryCache/queryClient';
import { supabase } from '@/core/session/supabase';
import { deviceOwner } from '@/core/storage/deviceOwner';
import { kvStore } from '@/core/storage/kvStore';
import { crashReporting } from '@/platform/crashReporting';
import type { KeyValueStore } from '@/platform/keyValueStore.types';
import { notifications } from '@/platform/notifications';
import { openSyncDatabase, syncConnectionOptions } from '@/platform/syncDatabase';
import { AppSchema } from './AppSchema';
import { KVStorage } from './KVStorage';
import { SupabaseConnector } from './SupabaseConnector';

type Entries = Pick<KeyValueStore, 'getString' | 'set'>;

/** The local database, and what keeps it in step with the back end while a student is signed in. */
export class System {
  readonly kvStorage = new KVStorage();
  readonly powersync: AbstractPowerSyncDatabase;
  readonly supabaseConnector: SupabaseConnector;
  private readonly entries: Entries;
  /** Grows with each `reset`, so that an `init` still under way knows that it is no longer wanted. */
  private resets = 0;
  private lastChangeOfOwner: Promise<void> = Promise.resolve();

  constructor(powersync: AbstractPowerSyncDatabase, supabaseConnector: SupabaseConnector, entries: Entries) {
    this.powersync = powersync;
    this.supabaseConnector = supabaseConnector;
    this.entries = entries;
  }

  /**
   * Makes sure that the device holds no other student's rows, unsent changes or reminders. Wait for it before anything
   * reads or writes for the student; when it fails, the rows may still be the other one's.
   */
  prepareFor(userId: string): Promise<void> {
    return this.inTurn(async () => {
      const ownerId = deviceOwner.get(this.entries, 'database') ?? (await this.findOwner());
      if (ownerId !== userId) {
        await cancelReminders();
        await this.powersync.disconnectAndClear();
        // may need more room than a full device has, and the rows are gone all the same
        await this.compact().catch((error) => console.error('[PowerSync] compacting failed:', error));
      }
      deviceOwner.set(this.entries, 'database', userId);
    });
  }

  /** An earlier version of the app noted nobody: the student's own record tells. */
  private async findOwner(): Promise<string | undefined> {
    const owners = await this.powersync.getAll<{ id: string }>('SELECT id FROM users');
    return owners.length === 1 ? owners[0]?.id : undefined;
  }

  /** Opens the database for the signed-in student and connects it. Never fails: without a connection the app works on. */
  async init(userId: string): Promise<void> {
    const { resets } = this;
    try {
      await this.powersync.init();
    } catch (error) {
      console.error('[PowerSync] init failed:', error);
    }
    try {
      await this.prepareFor(userId);
      if (resets === this.resets) await this.powersync.connect(this.supabaseConnector, syncConnectionOptions);
    } catch (error) {
      console.error('[PowerSync] connect failed:', error);
    }
  }

  /**
   * Takes everything off the device. With `keepsOwn`, what the back end doesn't have waits for the same student: notes
   * on essays, reminders, and unsent changes with the rows they belong to.
   */
  empty({ keepsOwn = false } = {}): Promise<void> {
    return this.inTurn(async () => {
      if (keepsOwn && (await this.powersync.getUploadQueueStats()).count > 0) {
        await this.powersync.disconnect();
        return;
      }
      if (!keepsOwn) await cancelReminders();
      await this.powersync.disconnectAndClear({ clearLocal: !keepsOwn });
      await this.compact();
    });
  }

  /** Deleted rows would stay readable in the file until others take their place. */
  private async compact(): Promise<void> {
    await this.powersync.execute('VACUUM');
    await this.powersync.execute('PRAGMA wal_checkpoint(TRUNCATE)');
  }

  /** One after another: an emptying that comes late would take what the next student has written. */
  private inTurn(work: () => Promise<void>): Promise<void> {
    this.lastChangeOfOwner = this.lastChangeOfOwner.catch(() => {}).then(work);
    return this.lastChangeOfOwner;
  }

  /** Disconnects without waiting for it; the engine closes the old stream before it opens a new one. */
  reset(): void {
    this.resets += 1;
    this.powersync.disconnect().catch((error) => console.error('[PowerSync] disconnect failed:', error));
  }
}

/** They wait in the system, and would tell the next student where the last one applies. */
async function cancelReminders(): Promise<void> {
  try {
    for (const { identifier } of await notifications.getScheduled()) await notifications.cancel(identifier);
  } catch (error) {
    console.error('[Reminders] could not be taken off the device:', error);
    crashReporting.captureException(error);
  }
}

let system: System | undefined;

/** The app's one system; the first call makes it. */
export function createSystem(): System {
  if (!system) {
    const database = openSyncDatabase(AppSchema, 'novari.sqlite.db');
    system = new System(database, new SupabaseConnector(supabase, crashReporting), kvStore);
    askAgainWhenConnected(database, queryClient);
  }
  return system;
}

/** For components, whether or not a student is signed in. */
export const usePowerSyncSystem = createSystem;
