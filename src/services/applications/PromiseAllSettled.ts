import { RequestError } from '@/core/http/RequestError';

export type SettledTask<Value> = {
  promise: Promise<Value>;
  /** Stands for the value when the task fails. */
  fallback?: Value;
  label?: string;
  /** Keeps failures that are expected out of the log. */
  silent?: boolean | ((failure: unknown) => boolean);
};
type Results<Values extends unknown[]> = { [Index in keyof Values]: Values[Index] | undefined };

/** Waits for everything at once. A failure is logged and gives way to the fallback: the wait itself never fails. */
export async function PromiseAllSettled<Values extends unknown[]>(
  tasks: readonly [...{ [Index in keyof Values]: SettledTask<Values[Index]> }],
): Promise<Results<Values>> {
  const results = await Promise.all(
    (tasks as readonly SettledTask<unknown>[]).map(({ promise, fallback, label, silent }, index) =>
      promise.catch((failure: unknown) => {
        const isSilent = typeof silent === 'function' ? silent(failure) : silent;
        if (!isSilent) {
          const report = { sequential_index: index, label: label ?? `Promise ${index}`, ...describe(failure) };
          console.error('Error with PromiseAllSettled resolving: ', report);
        }
        return fallback;
      }),
    ),
  );
  return results as Results<Values>;
}

function describe(failure: unknown) {
  if (failure instanceof RequestError) {
    // the answer's body stays out of the log: it may hold what a student wrote
    const { status, statusText } = failure.response ?? {};
    return { type: failure.name, message: failure.message, status, statusText };
  }
  if (failure instanceof Error) return { type: failure.name, message: failure.message, stack: failure.stack };
  return { type: 'Unknown', reason: failure };
}

/** For `silent`: failed requests that were answered with one of these; -1 stands for no answer. */
export const silenceStatuses = (statuses: number[]) => (failure: unknown) =>
  failure instanceof RequestError && statuses.includes(failure.response?.status ?? -1);

export const silenceStatus = (status: number) => (failure: unknown) =>
  failure instanceof RequestError && failure.response?.status === status;
