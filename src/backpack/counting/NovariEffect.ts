/** Its name says which error it is, also where the console shows no class. */
class BaseValidationError extends Error {
  /**
   * Effect's tag-based handlers such as catchTag match on this field, so it carries the same text
   * as name.
   */
  readonly _tag: string;

  constructor(message: string, cause?: unknown) {
    super(message, { cause });
    // new.target is the class that was called with new, so a subclass gets its own label although
    // the assignment happens here. A subclass that declares no label inherits
    // 'BaseValidationError'.
    this.name = new.target.label;
    this._tag = new.target.label;
  }

  /** Written out: a build may shorten the names of classes. */
  static readonly label: string = 'BaseValidationError';
}

class ValidationError extends BaseValidationError {
  static override readonly label: string = 'ValidationError';
  readonly statusCode?: number;

  /**
   * The status comes after the cause, so a caller with a status and no cause has to pass undefined
   * in between.
   */
  constructor(message: string, cause?: unknown, statusCode?: number) {
    super(message, cause);
    this.statusCode = statusCode;
  }
}

class NotAcceptable406Error extends BaseValidationError {
  static override readonly label: string = 'NotAcceptable406Error';
}

class NotFound404Error extends BaseValidationError {
  static override readonly label: string = 'NotFound404Error';
}

class PowerSyncWatcherError extends BaseValidationError {
  static override readonly label: string = 'PowerSyncWatcherError';

  constructor(detail: string, cause?: unknown) {
    super(`PowerSync watcher error: ${detail}`, cause);
  }
}

class PowerSyncDatabaseNotReadyError extends BaseValidationError {
  static override readonly label: string = 'PowerSyncDatabaseNotReadyError';

  constructor(attempts: number, cause?: unknown) {
    super(`PowerSync database not ready after ${attempts} attempts`, cause);
  }
}

class PowerSyncStreamError extends BaseValidationError {
  static override readonly label: string = 'PowerSyncStreamError';

  /**
   * The source is the name given to the watched query. A transform that throws in the stream
   * 'recs' reads "PowerSync stream 'recs' error: Transform failed: " and then the cause.
   */
  constructor(source: string, detail: string, cause?: unknown) {
    super(`PowerSync stream '${source}' error: ${detail}`, cause);
  }
}

/** What can end a stream of values from the database. */
export const NovariEffect = {
  BaseValidationError,
  ValidationError,
  NotAcceptable406Error,
  NotFound404Error,
  PowerSyncWatcherError,
  PowerSyncDatabaseNotReadyError,
  PowerSyncStreamError,
};
/**
 * DatabaseStream takes this as its error type, so widening it here widens what the handlers of
 * those streams must deal with.
 */
export type PowerSyncStreamFailure = PowerSyncStreamError;
