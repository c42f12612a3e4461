import { debug } from '@/core/debug/debug';
import { Utils } from '@/core/utils/Utils';
import { withinTime } from '@/core/utils/withinTime';

/** A try that takes longer counts as failed. */
const TRY_TIME = 2000;

/** All times in milliseconds. */
type Patience = {
  /** Before the first new try; each further pause is twice as long. */
  pause: number;
  /** New tries at most. */
  retries: number;
  /** For everything together. */
  total: number;
  /** What the debug log says after a failed try, and after the last one. */
  retryLine: string;
  endLine: string;
};

type Effort<Result> = {
  /** Missing when it was given up. */
  result?: Result;
  failedTries: number;
  elapsedMs: number;
};

/** Tries until `attempt` gives something, or until the patience has run out. */
export async function keepTrying<Result>(
  attempt: () => Promise<Result | undefined>,
  { pause, retries, total, retryLine, endLine }: Patience,
  entityId: string,
): Promise<Effort<Result>> {
  const start = Date.now();
  let error: unknown;
  for (let failedTries = 0; ; ) {
    const timeLeft = total - (Date.now() - start);
    const result = await withinTime(
      attempt().catch((reason) => {
        error = reason;
        return undefined;
      }),
      Math.min(TRY_TIME, timeLeft),
    );
    const elapsedMs = Date.now() - start;
    if (result !== undefined) return { result, failedTries, elapsedMs };

    const nextPause = pause * 2 ** failedTries;
    failedTries += 1;
    if (failedTries > retries || elapsedMs + nextPause >= total) {
      debug.service(endLine, { entityId, totalRetries: failedTries, elapsedMs, error }, 'error');
      return { failedTries, elapsedMs };
    }
    debug.service(retryLine, { entityId, retryCount: failedTries, elapsedMs }, 'warn');
    await Utils.wait(nextPause);
  }
}
