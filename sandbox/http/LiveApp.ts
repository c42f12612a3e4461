import http, { type IncomingMessage, type ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';

/** A page hears of changes through the back end, so it starts anew when that has started anew. */
const followBackEnd = `<script>
  new WebSocket(\`ws://\${location.host}/message\`).onclose = function reload() {
    fetch('/').then(() => location.reload(), () => setTimeout(reload, 300));
  };
</script>`;

/** The app with live changes, as its bundler serves it: whatever isn't the sandbox's own goes on to there. */
export class LiveApp {
  private readonly address: URL;

  constructor(address: string) {
    this.address = new URL(address);
  }

  forward(request: IncomingMessage, response: ServerResponse): void {
    const onward = this.ask(request);
    onward.on('response', (answer) => {
      const isPage = answer.headers['content-type']?.startsWith('text/html');
      if (isPage) delete answer.headers['content-length'];
      response.writeHead(answer.statusCode ?? 502, answer.headers);
      answer.pipe(response, { end: !isPage });
      if (isPage) answer.on('end', () => response.end(followBackEnd));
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
    const own = { ...headers, host, ...(headers.origin && { origin }), 'accept-encoding': 'identity' };
    return http.request({ hostname, port, path: url, method, headers: own });
  }
}
