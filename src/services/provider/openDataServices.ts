import type { CommonPowerSyncDatabase, SyncStatus } from '@powersync/common';
import { queryClient } from '@/core/queryCache/queryClient';
import { OWN_ROWS } from '@/core/sync/priorities';
import type { System } from '@/core/sync/System';
import { crashReporting } from '@/platform/crashReporting';
import { ApplicationService } from '@/services/applications/ApplicationService';
import { CheckInService } from '@/services/checkins/CheckInService';
import { FastTrackService } from '@/services/fasttrack/FastTrackService';
import { GameService } from '@/services/games/GameService';
import { TikoOnboardingService } from '@/services/onboarding/TikoOnboardingService';
import { GlobalProgressService } from '@/services/progress/GlobalProgressService';
import { PromptService } from '@/services/prompts/PromptService';
import { SchoolService } from '@/services/schools/SchoolService';
import { UserService } from '@/services/user/UserService';
import { refreshQueriesWithTables } from './refreshQueriesWithTables';
import { type DataServices, type NovariPowerSync, noServices, type SyncFlags } from './useNovariPowerSync';

/** Before a device that was full is tried again (ms). */
const PAUSE = 5000;

/**
 * Connects the database of the student who has signed in and builds the services on it. `onChange` gets them as soon as
 * they can be used, and again when one of the flags turns; `onDeviceFull` hears whenever there was no room, for a write or
 * for the opening itself. Returns how to end it all: then nobody hears anything more.
 */
export function openDataServices(
  system: Pick<System, 'powersync' | 'prepareFor' | 'init' | 'reset'>,
  userId: string,
  onChange: (value: NovariPowerSync) => void,
  onDeviceFull: OnDeviceFull = () => {},
): () => void {
  const database = system.powersync;
  const closing: (() => void)[] = [];
  let isClosed = false;

  /** A full device can't even let go of the last student's rows, before which nothing may read or write. */
  async function prepare(): Promise<void> {
    while (!isClosed) {
      try {
        return await system.prepareFor(userId);
      } catch (error) {
        if (!NO_ROOM.test(String(error))) throw error;
        if (!isClosed) onDeviceFull('opening');
        await new Promise((resolve) => setTimeout(resolve, PAUSE));
      }
    }
  }

  async function open(): Promise<void> {
    await prepare();
    await database.waitForReady(); // only then does it know what it has
    if (isClosed) return;

    const services = buildServices(
      guardWrites(database, () => isClosed, onDeviceFull),
      userId,
    );
    closing.push(() => stopServices(services), refreshQueriesWithTables(database));

    let flags = toFlags(database.currentStatus);
    onChange({ ...services, ...flags });
    const follow = (status: SyncStatus) => {
      // until then the engine may repeat how far the last student's data had come
      if (!status.connected) return;
      const next = toFlags(status, flags);
      // the engine reports many times while data arrives; every screen would be drawn again each time
      if (Object.values(next).join() === Object.values(flags).join()) return;
      if (!flags.isPowerSyncInitialized && next.isPowerSyncInitialized) {
        crashReporting.logger.info('PowerSync connected');
      }
      const hasMoreData =
        next.hasCoreDataSynced !== flags.hasCoreDataSynced || next.hasPowerSyncSynced !== flags.hasPowerSyncSynced;
      flags = next;
      // first: a page that hears of the data sees that it is still being read
      if (hasMoreData) refreshQueries();
      onChange({ ...services, ...flags });
    };
    closing.push(database.registerListener({ statusChanged: follow }));
    await system.init(userId);
  }

  open().catch((error) => {
    console.error('[NovariPowerSyncProvider] the database is not ready for this student:', error);
    crashReporting.captureException(error);
    if (!isClosed) onChange(noServices);
  });

  return () => {
    isClosed = true;
    for (const close of closing) close();
    system.reset();
    crashReporting.logger.info('PowerSync disconnected (cleanup)');
  };
}

export type OnDeviceFull = (attempt: 'opening' | 'write') => void;

/** What SQLite says on a phone and in a browser, by itself or through the sync engine, and a browser's own store. */
const NO_ROOM = /disk is full|disk I\/O error|returned (FULL|IOERR)|quota/i;

/**
 * A page that waits for an answer from elsewhere may write only when the next student is there already. Many rows don't
 * say whose they are: the write would end up among that student's.
 */
function guardWrites(
  database: CommonPowerSyncDatabase,
  hasLeft: () => boolean,
  onDeviceFull: OnDeviceFull,
): CommonPowerSyncDatabase {
  return new Proxy(database, {
    get(target, name) {
      const value = Reflect.get(target, name);
      if (typeof value !== 'function') return value;
      if (name !== 'execute' && name !== 'writeTransaction') return value.bind(target);
      return async (...details: unknown[]) => {
        if (hasLeft()) throw new Error('The student has left.');
        try {
          return await value.apply(target, details);
        } catch (error) {
          if (NO_ROOM.test(String(error))) onDeviceFull('write');
          throw error;
        }
      };
    },
  });
}

function buildServices(database: CommonPowerSyncDatabase, userId: string): DataServices {
  return {
    // first: the app opens on the feed
    promptService: new PromptService(database, userId),
    schoolService: new SchoolService(database, userId),
    userService: new UserService(database, userId),
    globalProgressService: new GlobalProgressService(database),
    tikoOnboardingService: new TikoOnboardingService(database, userId),
    applicationService: new ApplicationService(database, userId),
    checkInService: new CheckInService(database, userId),
    gameService: new GameService(database),
    fastTrackService: new FastTrackService(database, userId),
  };
}

/** On a new device the first screens have asked before anything was there. Content comes from elsewhere. */
function refreshQueries(): void {
  queryClient.invalidateQueries({ predicate: ({ queryKey }) => queryKey[0] !== 'cms' });
}

/** The others watch nothing. */
function stopServices({ schoolService, userService, promptService, tikoOnboardingService }: DataServices): void {
  for (const service of [schoolService, userService, promptService, tikoOnboardingService]) service.stop();
}

/** A flag that was up stays up. */
function toFlags(status: SyncStatus, before: SyncFlags = noServices): SyncFlags {
  return {
    isPowerSyncInitialized: before.isPowerSyncInitialized || status.connected,
    hasCoreDataSynced: before.hasCoreDataSynced || status.statusForPriority(OWN_ROWS)?.hasSynced === true,
    hasPowerSyncSynced: before.hasPowerSyncSynced || status.hasSynced === true,
  };
}
