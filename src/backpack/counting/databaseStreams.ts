import type { CommonPowerSyncDatabase, QueryResult } from '@powersync/common';
import * as Cause from 'effect/Cause';
import * as Effect from 'effect/Effect';
import * as Queue from 'effect/Queue';
import * as Stream from 'effect/Stream';
import { findTables } from '@/core/sync/findTables';
import { Utils } from '@/core/utils/Utils';
import { NovariEffect, type PowerSyncStreamFailure } from './NovariEffect';

export type DatabaseStream<Value> = Stream.Stream<Value, PowerSyncStreamFailure>;

type WatchedQuery = {
  /** Names the stream in errors. */
  name: string;
  query: string;
  params?: unknown[];
  /** The tables whose changes matter, where these aren't just those that the query reads. */
  tables?: string[];
};

/** Whether the database answers, sooner or later. */
export async function testDatabaseReady(
  database: CommonPowerSyncDatabase | null | undefined,
  attempts = 10,
  pause = 500,
): Promise<boolean> {
  if (!database) return false;
  // a question to it would wait behind those of the first page, and the counts with it
  if (database.ready) return true;
  for (let attempt = 1; attempt <= attempts; attempt++) {
    try {
      await database.get(`SELECT count(*) AS count FROM sqlite_master WHERE type = 'table'`);
      return true;
    } catch {
      if (attempt < attempts) await Utils.wait(pause);
    }
  }
  console.error('[BackpackStream] Database not ready after all attempts');
  return false;
}

/** A value for each result of the query: the first at once, then one whenever a table that it reads changes. */
export function createPowerSyncStream<Value = QueryResult>(
  database: CommonPowerSyncDatabase,
  { name, query, params = [], tables = findTables(query) }: WatchedQuery,
  transform: (result: QueryResult) => Value = (result) => result as Value,
): DatabaseStream<Value> {
  const prefix = `[BackpackStream-${name}]`;
  return Stream.callback<Value, PowerSyncStreamFailure>((queue) => {
    const end = new AbortController();
    const fail = (log: string, detail: string, cause: unknown) => {
      console.error(`${prefix} ${log}:`, cause);
      const error = new NovariEffect.PowerSyncStreamError(name, `${detail}: ${cause}`, cause);
      Queue.failCauseUnsafe(queue, Cause.fail(error));
    };
    const handler = {
      onResult: (result: QueryResult) => {
        try {
          Queue.offerUnsafe(queue, transform(result));
        } catch (error) {
          fail('Transform error', 'Transform failed', error);
        }
      },
      onError: (error: Error) => fail('Watcher error', 'Watcher error', error),
    };
    return Effect.acquireRelease(
      Effect.sync(() => {
        try {
          database.watchWithCallback(query, params, handler, { signal: end.signal, tables });
        } catch (error) {
          fail('Failed to create watcher', 'Failed to create watcher', error);
        }
      }),
      () => Effect.sync(() => end.abort()),
    );
  });
}

/** The values of all streams, each as it arrives. */
export function composeStreams<Value>(streams: DatabaseStream<Value>[]): DatabaseStream<Value> {
  return Stream.mergeAll(streams, { concurrency: 'unbounded' });
}

export type StreamProgram = { interrupt: () => void };

/** Runs a program in the background until it fails or is interrupted. */
export function runStreamProgram(program: Effect.Effect<void, Error>, onError?: (error: Error) => void): StreamProgram {
  const reported = Effect.tapError(program, (error) =>
    Effect.sync(() => {
      console.error('[BackpackStream] Program error:', error);
      onError?.(error);
    }),
  );
  // the failure is told: as an unhandled one it would count as a crash
  const fiber = Effect.runFork(Effect.ignore(reported));
  return {
    interrupt: () => {
      try {
        fiber.interruptUnsafe();
      } catch (error) {
        console.error('[BackpackStream] Interrupt error:', error);
      }
    },
  };
}
