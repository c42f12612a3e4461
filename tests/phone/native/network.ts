/*
 * Carries the app's three ways to the network, XMLHttpRequest, web sockets and Expo's `fetch`,
 * over to the device, which gives the answers. The first two report back through events that bear
 * the caller's id, because their native calls return nothing of use. Expo's `fetch` instead fills
 * a response object that the caller already holds. Bodies cross as bytes, text or base64,
 * depending on the side.
 */
import type { Socket, WebAnswer } from './device.types';
import type { System } from './System';
import { silent } from './silent';

/** React Native's own requests (XMLHttpRequest). */
export function networkingModule(system: System): object {
  const open = new Map<number, () => void>();
  return silent({
    async sendRequest(
      method: string,
      url: string,
      id: number,
      headers: [string, string][],
      data: { string?: string; base64?: string } | undefined,
      responseType: string,
    ) {
      const body = data?.base64 ? bytesOf(data.base64) : data?.string;
      const { answer, cancel } = system.device.request({ method, url, headers, body });
      // Stored before the answer is awaited, so that `abortRequest` can reach a request still
      // under way.
      open.set(id, cancel);
      try {
        const { status, headers: found, body: bytes } = await answer;
        // The order matters to the receiver: status and headers, then the body, then the
        // completion, after which the request counts as closed.
        system.emit('didReceiveNetworkResponse', [id, status, Object.fromEntries(found), url]);
        const text = responseType === 'base64' ? base64Of(bytes) : new TextDecoder().decode(bytes);
        system.emit('didReceiveNetworkData', [id, text]);
        system.emit('didCompleteNetworkResponse', [id, null, false]);
      } catch (error) {
        // A failure ends the request through the same event as success, with the error's text
        // where success has null.
        system.emit('didCompleteNetworkResponse', [id, String(error), false]);
      }
    },
    abortRequest: (id: number) => open.get(id)?.(),
    clearCookies: (tell: (done: boolean) => void) => tell(true),
  });
}

export function webSocketModule(system: System): object {
  const sockets = new Map<number, Socket>();
  return silent({
    connect(url: string, protocols: string[] | null, _options: object, id: number) {
      // Null for the protocols becomes an empty list, and the device gets a copy of the caller's
      // array.
      const socket = system.device.connect(url, [...(protocols ?? [])], {
        onOpen: (protocol) => system.emit('websocketOpen', { id, protocol }),
        onText: (data) => system.emit('websocketMessage', { id, type: 'text', data }),
        onBytes: (data) => system.emit('websocketMessage', { id, type: 'binary', data }),
        onClose: (code, reason) => system.emit('websocketClosed', { id, code, reason }),
        onError: (message) => system.emit('websocketFailed', { id, message }),
      });
      sockets.set(id, socket);
    },
    // An id without a socket is passed over silently, here and in the two calls below.
    send: (text: string, id: number) => sockets.get(id)?.sendText(text),
    sendBinary: (base64: string, id: number) => sockets.get(id)?.sendBytes(base64),
    close: (code: number, reason: string, id: number) => sockets.get(id)?.close(code, reason),
  });
}

type Fetched = { answer?: WebAnswer & { url: string } };

/** The two classes below Expo's `fetch`. */
export function fetchModule(system: System): object {
  const { SharedObject } = globalThis.expo;
  class NativeResponse extends SharedObject implements Fetched {
    /**
     * Empty until the request has its answer; until then the getters give -1 as the status, empty
     * texts and no headers.
     */
    answer?: WebAnswer & { url: string };
    bodyUsed = false;
    redirected = false;
    get _rawHeaders() {
      return this.answer?.headers ?? [];
    }
    get status() {
      return this.answer?.status ?? -1;
    }
    get statusText() {
      return this.answer?.statusText ?? '';
    }
    get url() {
      return this.answer?.url ?? '';
    }
    async startStreaming() {
      return this.readBytes();
    }
    cancelStreaming() {}
    async arrayBuffer() {
      // `readBytes` copies the body into a new array, so this buffer holds exactly the body, even
      // where the body was a part of a larger buffer.
      return this.readBytes().buffer;
    }
    async text() {
      return new TextDecoder().decode(this.readBytes());
    }
    private readBytes() {
      return new Uint8Array(this.answer?.body ?? []);
    }
  }
  class NativeRequest extends SharedObject {
    private readonly response: Fetched;
    /**
     * Does nothing until `start` puts the device's own cancel in its place.
     */
    cancel = () => {};
    constructor(response: Fetched) {
      super();
      this.response = response;
    }
    async start(url: string, { method, headers }: { method: string; headers: [string, string][] }, body?: Uint8Array) {
      const { answer, cancel } = system.device.request({ method, url, headers, body: body ?? undefined });
      this.cancel = cancel;
      try {
        // Fills the response that was handed to the constructor; `start` itself returns nothing.
        this.response.answer = { ...(await answer), url };
      } catch (error) {
        throw new Error(String(error));
      }
    }
  }
  return { NativeResponse, NativeRequest };
}

/**
 * `atob` gives one letter per byte: 'AQI=' becomes the bytes 1 and 2.
 */
const bytesOf = (base64: string) => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
/**
 * Turns the bytes 1 and 2 back into 'AQI='. Letters are made one at a time, because spreading a
 * large body into one call could exceed the limit on arguments.
 */
const base64Of = (bytes: Uint8Array) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
