import { mediaAddress } from '../demo/media.ts';
import type { BucketLog, Positions, SyncLine } from './BucketLog.ts';

/** Who asks, until when, and under which address this client reaches the sandbox. */
export type SyncClient = { student: string; expiresAt: number; address: string };

type SyncRequest = { buckets?: { name: string; after: string }[] };

/** All lines for one connected client: what it lacks now, and each change from then on until its token runs out. */
export async function* syncLines(
  log: BucketLog,
  client: SyncClient,
  request: SyncRequest,
  signal: AbortSignal,
): AsyncGenerator<SyncLine> {
  const seen: Positions = new Map((request.buckets ?? []).map(({ name, after }) => [name, Number(after)]));
  let isStale = true;
  let wake = () => {};
  const tell = () => {
    isStale = true;
    wake();
  };
  const stopListening = log.listen(tell);
  signal.addEventListener('abort', tell);
  // Half a minute before its token ends, the client is told to fetch the next; earlier if the token is a short one.
  const left = () => client.expiresAt - Date.now();
  const warnAt = Math.min(30_000, left() / 2);
  const timers = [setTimeout(tell, left() - warnAt), setTimeout(tell, left())];
  let isWarned = false;

  try {
    while (!signal.aborted) {
      if (left() <= 0) return;
      if (left() <= warnAt && !isWarned) {
        isWarned = true;
        yield { token_expires_in: Math.ceil(left() / 1000) };
      } else if (isStale) {
        isStale = false;
        for await (const line of log.linesSince(seen, client.student)) yield withAddresses(line, client.address);
      } else {
        await new Promise<void>((resolve) => {
          wake = resolve;
        });
      }
    }
  } finally {
    for (const timer of timers) clearTimeout(timer);
    stopListening();
  }
}

/** Pictures lie where this client reaches the sandbox: an emulator has another address for it than the browser. */
function withAddresses(line: SyncLine, address: string): SyncLine {
  const news = line.data as { data: { data?: string }[] } | undefined;
  if (!news) return line;
  const data = news.data.map((operation) =>
    operation.data?.includes(mediaAddress)
      ? { ...operation, data: operation.data.replaceAll(mediaAddress, `${address}/media`) }
      : operation,
  );
  return { data: { ...news, data } };
}
