const PAUSE = 1000;

/**
 * The worker that syncs for all tabs. What the engine sends it waits until it runs: without a network its script can't be
 * had, and what is sent to a worker that never started is lost, with every later answer.
 */
export function openSyncWorker(): SharedWorker {
  const { port1, port2 } = new MessageChannel();
  port1.onmessage = async ({ data }) => {
    const worker = await startWorker();
    worker.postMessage(data, [data.port]);
  };
  return Object.assign(new EventTarget(), { port: port2, onerror: null });
}

async function startWorker(): Promise<MessagePort> {
  while (true) {
    // the web build writes it
    const worker = new SharedWorker('/@powersync/syncWorker.js', { type: 'module', name: 'sync' });
    const isRunning = await new Promise<boolean>((resolve) => {
      worker.port.onmessage = () => resolve(true); // it greets each tab
      worker.onerror = () => resolve(false);
    });
    if (isRunning) return worker.port;
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
  }
}
