import type { EventEmitter } from 'node:events';
import { ClientRequest, request as startRequest } from 'node:http';
import { WebSocket } from 'ws';
import type { Device, WebAnswer } from '../native/device.types.ts';

/** Where an Android emulator finds its computer's back end, for which the app is built. */
const COMPUTER = '//10.0.2.2:4000';
const NO_NETWORK = 'Network request failed';

/** The phone's way to the back end, which can break. */
export class Network {
  private readonly backEnd: string;
  private readonly headers: Record<string, string>;
  private readonly open = new Set<ClientRequest | WebSocket>();
  private isUp = true;
  hasBeenDown = false;

  constructor(address: string, headers: Record<string, string>) {
    this.backEnd = address.replace(/^http:/, '');
    this.headers = headers;
  }

  get isBusy(): boolean {
    return [...this.open].some((one) => one instanceof ClientRequest);
  }

  set(isUp: boolean): void {
    this.isUp = isUp;
    this.hasBeenDown ||= !isUp;
    if (!isUp) for (const one of this.open) this.cut(one);
  }

  /** The app has ended: what was on its way for it reaches nobody. */
  forgetAll(): void {
    for (const one of this.open) {
      const events: EventEmitter = one;
      events.removeAllListeners();
      events.on('error', () => {});
      this.cut(one);
    }
    this.open.clear();
  }

  /** Where this computer has what the phone finds at an address. */
  find(url: string): string {
    return url.replace(COMPUTER, this.backEnd);
  }

  readonly request: Device['request'] = ({ method, url, headers, body }) => {
    const request = startRequest(this.find(url), {
      method,
      // a kept connection may have been closed by the back end meanwhile, which a phone would get over by itself
      agent: false,
      headers: { ...Object.fromEntries(headers), ...this.headers },
    });
    const answer = new Promise<WebAnswer>((resolve, reject) => {
      request.on('error', reject);
      request.on('response', (response) => {
        const parts: Buffer[] = [];
        response.on('data', (part) => parts.push(part));
        response.on('error', reject);
        response.on('end', () =>
          resolve({
            status: response.statusCode ?? 0,
            statusText: response.statusMessage ?? '',
            headers: Object.entries(response.headers).map(([name, value]) => [name, String(value)]),
            body: Buffer.concat(parts),
          }),
        );
      });
    });
    this.keep(request);
    request.end(body);
    return { answer, cancel: () => this.cut(request) };
  };

  readonly connect: Device['connect'] = (url, protocols, listener) => {
    const socket = new WebSocket(this.find(url), protocols, { headers: this.headers });
    socket.on('open', () => listener.onOpen(socket.protocol));
    socket.on('message', (data: Buffer, isBinary) => {
      if (isBinary) listener.onBytes(data.toString('base64'));
      else listener.onText(data.toString());
    });
    socket.on('error', ({ message }) => listener.onError(message));
    socket.on('close', (code, reason) => listener.onClose(code, reason.toString()));
    this.keep(socket);
    return {
      sendText: (text) => socket.send(text),
      sendBytes: (base64) => socket.send(Buffer.from(base64, 'base64')),
      close: (code, reason) => socket.close(code, reason),
    };
  };

  private keep(one: ClientRequest | WebSocket): void {
    this.open.add(one);
    one.on('close', () => this.open.delete(one));
    if (!this.isUp) this.cut(one);
  }

  private cut(one: ClientRequest | WebSocket): void {
    if (one instanceof ClientRequest) one.destroy(new Error(NO_NETWORK));
    else one.terminate();
  }
}
