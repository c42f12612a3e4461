import { sandboxAddress } from './sandboxAddress';

let sent: Promise<unknown> = Promise.resolve();

/**
 * Tells the local back end what a service was asked that a browser doesn't have, so that a test can read it there.
 * One at a time, to keep their order. Never fails, and waits for nothing.
 */
export function report(service: string, name: string, data: unknown = {}): void {
  if (typeof document === 'undefined') return;
  let body: string;
  try {
    body = JSON.stringify({ service, name, data });
  } catch {
    body = JSON.stringify({ service, name, data: {} });
  }
  sent = sent.then(() =>
    fetch(`${sandboxAddress}/sandbox/events`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body,
      keepalive: true,
    }).catch(() => undefined),
  );
}
