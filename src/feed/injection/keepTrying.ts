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
};

export type Effort<Result> = {
  /** Missing when it was given up. */
  result?: Result;
  failedTries: number;
  elapsedMs: number;
};

/** Tries until `attempt` gives something, or until the patience has run out. */
export async function keepTrying<Result>(
  attempt: () => Promise<Result | undefined>,
  { pause, retries, total }: Patience,
): Promise<Effort<Result>> {
  const start = Date.now();
  for (let failedTries = 0; ; ) {
    const timeLeft = total - (Date.now() - start);
    const result = await withinTime(
      attempt().catch(() => undefined),
      Math.min(TRY_TIME, timeLeft),
    );
    const elapsedMs = Date.now() - start;
    if (result !== undefined) return { result, failedTries, elapsedMs };

    const nextPause = pause * 2 ** failedTries;
    failedTries += 1;
    if (failedTries > retries || elapsedMs + nextPause >= total) return { failedTries, elapsedMs };
    await Utils.wait(nextPause);
  }
}
