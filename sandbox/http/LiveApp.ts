import http, { type IncomingMessage, type ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';

/** The app with live changes, as its bundler serves it: whatever isn't the sandbox's own goes on to there. */
export class LiveApp {
  private readonly address: URL;

  constructor(address: string) {
    this.address = new URL(address);
  }

  forward(request: IncomingMessage, response: ServerResponse): void {
    const onward = this.ask(request);
    onward.on('response', (answer) => {
      response.writeHead(answer.statusCode ?? 502, answer.headers);
      answer.pipe(response);
    });
    onward.on('error', () => {
      if (response.headersSent) response.destroy();
      else response.writeHead(502).end(`The app's bundler doesn't answer at ${this.address.origin}`);
    });
    request.pipe(onward);
  }

  /** The connection over which a page hears of changes. */
  forwardUpgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void {
    const onward = this.ask(request);
    onward.on('upgrade', (answer, other, otherHead) => {
      const headers = Object.entries(answer.headers).map(([name, value]) => `${name}: ${value}\r\n`);
      socket.write(`HTTP/1.1 101 Switching Protocols\r\n${headers.join('')}\r\n`);
      socket.write(otherHead);
      other.write(head);
      socket.pipe(other).pipe(socket);
      socket.on('error', () => other.destroy());
      other.on('error', () => socket.destroy());
    });
    onward.on('response', () => socket.destroy());
    onward.on('error', () => socket.destroy());
    onward.end();
  }

  private ask({ url, method, headers }: IncomingMessage) {
    const { hostname, port, host, origin } = this.address;
    // the bundler answers only pages of its own address
    const own = { ...headers, host, ...(headers.origin && { origin }) };
    return http.request({ hostname, port, path: url, method, headers: own });
  }
}
