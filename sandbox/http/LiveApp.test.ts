/*
 * Puts a sandbox in front of a tiny bundler and checks that a page arrives with the reload script
 * added, and that stopping the sandbox ends a WebSocket that a page still holds open.
 */
import http from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, test } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import { startSandbox } from '../startSandbox.ts';

test('the back end ends while a page waits for changes, and the page comes back with the next one', async () => {
  const bundler = http.createServer((_, response) => {
    // Seven bytes cover "the app" alone, so this length must not reach a page that has grown by
    // the script.
    response.writeHead(200, { 'content-type': 'text/html', 'content-length': 7 }).end('the app');
  });
  new WebSocketServer({ server: bundler });
  await new Promise<void>((resolve) => bundler.listen(0, '127.0.0.1', resolve));
  const sandbox = await startSandbox({ web: `http://127.0.0.1:${(bundler.address() as AddressInfo).port}` });

  const page = await fetch(sandbox.address).then((response) => response.text());
  expect(page).toMatch(/^the app<script>.*location.reload/s);
  const changes = new WebSocket(`${sandbox.address.replace('http', 'ws')}/hot`);
  await new Promise((resolve) => changes.once('open', resolve));
  // The listener is set before stop(), or the close could pass unheard.
  const closed = new Promise((resolve) => changes.once('close', resolve));
  await sandbox.stop();
  await closed;
  bundler.close();
});
