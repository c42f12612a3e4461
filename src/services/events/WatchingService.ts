import type { CommonPowerSyncDatabase } from '@powersync/common';
import { findTables } from '@/core/sync/findTables';
import { ServiceEvents } from './ServiceEvents';

/** One of the events by its name, and what to do with what it brings. */
export type Subscription<Events> = {
  [Event in keyof Events]: { event: Event; callback: (payload: Events[Event]) => void };
}[keyof Events];

/** A service that tells screens of changes in the student's local database, for as long as the student is there. */
export abstract class WatchingService<Events extends Record<string, unknown>> {
  protected readonly db: CommonPowerSyncDatabase;
  protected readonly events: ServiceEvents<Events>;
  protected readonly end = new AbortController();
  private readonly name: string;

  constructor(db: CommonPowerSyncDatabase, name: string, events: (keyof Events & string)[]) {
    this.db = db;
    this.name = name;
    this.events = new ServiceEvents(name, events);
  }

  on({ event, callback }: Subscription<Events>): string {
    return this.events.on(event as keyof Events & string, callback);
  }

  off(event: keyof Events & string, id: string): void {
    this.events.off(event, id);
  }

  /** The student has gone: nothing is watched or told any more. */
  stop(): void {
    this.end.abort();
    this.events.clear();
  }

  /** Gives the rows now and after each change in their tables, at most once in `throttleMs`. */
  protected watch<Row>(sql: string, values: unknown[], onRows: (rows: Row[]) => void, throttleMs?: number): void {
    this.db.watchWithCallback(
      sql,
      values,
      {
        onResult: ({ array }) => onRows(array as Row[]),
        onError: (error) => console.error(`[${this.name}] a change could not be read:`, error),
      },
      { signal: this.end.signal, throttleMs, tables: findTables(sql) },
    );
  }
}
