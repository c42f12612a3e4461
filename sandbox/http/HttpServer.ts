/*
 * Runs the sandbox's HTTP server. A request goes through serve and answer, which asks for a fault,
 * finds the handler and calls it with what readCall has gathered; send then writes the result.
 * Errors thrown on the way become responses in serve. With a liveApp, paths that are no service of
 * the router go there instead, untouched by faults. Upgraded sockets are kept in a set, because
 * close has to end them itself.
 */
import http, { type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Duplex } from 'node:stream';
import type { Accounts } from '../auth/Accounts.ts';
import type { Faults } from '../controls/Faults.ts';
import { Answer, HttpError } from './Answer.ts';
import type { LiveApp } from './LiveApp.ts';
import type { Call, Router } from './Router.ts';

/**
 * Checked while the body arrives; a body of exactly this size still passes.
 */
const largestBody = 32 * 1024 * 1024;

type Options = { router: Router; accounts: Accounts; faults: Faults; liveApp?: LiveApp };

/** Turns requests into calls of the router's handlers, and what they return into responses. */
export class HttpServer {
  private readonly options: Options;
  private readonly server: http.Server;
  /** Connections that have become something else than HTTP, which the server no longer knows as its own. */
  private readonly upgraded = new Set<Duplex>();

  constructor(options: Options) {
    this.options = options;
    this.server = http.createServer((request, response) => this.serve(request, response));
    this.server.on('upgrade', (request, socket, head) => {
      // Added before the paths part, so that close also reaches sockets handed to the live app.
      this.upgraded.add(socket);
      socket.on('close', () => this.upgraded.delete(socket));
      const pathname = pathOf(request);
      if (options.liveApp && !options.router.isService(pathname)) {
        options.liveApp.forwardUpgrade(request, socket, head);
        return;
      }
      // Any fault drops the connection here, whatever status or delay it asks for. The same
      // happens when no upgrade is found.
      const upgrade = options.faults.take('GET', pathname, request.headers)
        ? undefined
        : options.router.findUpgrade(pathname);
      if (upgrade) upgrade(request, socket, head);
      else socket.destroy();
    });
  }

  /** Resolves to the port, which is a free one for 0. */
  async listen(port: number, host: string): Promise<number> {
    await new Promise<void>((resolve, reject) => {
      // A port in use is reported as an event, not thrown, so without this listen would never
      // settle.
      this.server.once('error', reject);
      this.server.listen(port, host, resolve);
    });
    return (this.server.address() as AddressInfo).port;
  }

  async close(): Promise<void> {
    // Not awaited yet: the callback comes only after the connections have ended, and the next two
    // lines end them. closeAllConnections doesn't cover upgraded sockets.
    const closed = new Promise((resolve) => this.server.close(resolve));
    this.server.closeAllConnections();
    for (const socket of this.upgraded) socket.destroy();
    await closed;
  }

  private async serve(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { router, liveApp } = this.options;
    // Comes before anything reads the body, so the live app gets the request stream whole.
    if (liveApp && !router.isService(pathOf(request))) return liveApp.forward(request, response);
    // An HttpError keeps its own status. Codes starting with 22 or 23 are PostgreSQL's for bad
    // data and broken constraints, so 23505, a duplicate key, gives 400. Everything else is logged
    // and becomes 500.
    const answer = await this.answer(request).catch((error) => {
      if (error instanceof HttpError) return new Answer(error.status, error.body);
      // the database refuses a value that came with the call
      if (/^2[23]/.test(error.code)) return new Answer(400, { code: error.code, message: error.message });
      console.error(`[sandbox] ${request.method} ${pathOf(request)} failed:`, error);
      return new Answer(500, { message: 'The sandbox failed; its terminal says why.' });
    });
    if (answer) send(request, response, answer);
  }

  /** Nothing for a call that is meant to hang. */
  private async answer(request: IncomingMessage): Promise<Answer | undefined> {
    const { router, faults } = this.options;
    const url = new URL(request.url ?? '/', `http://${request.headers.host ?? 'sandbox'}`);
    // Answered before the faults, so a browser's preflight doesn't take one meant for the real
    // call.
    if (request.method === 'OPTIONS') return new Answer(204);

    const fault = faults.take(request.method ?? '', url.pathname, request.headers);
    if (fault?.hang === true) return undefined;
    // A number is a delay in milliseconds. Afterwards the fault's status or body is sent, or, if
    // it has neither, the handler runs as usual.
    if (fault?.hang) await new Promise((resolve) => setTimeout(resolve, Number(fault.hang)));
    if (fault?.status || fault?.body !== undefined) return new Answer(fault.status ?? 200, fault.body);

    const found = router.find(request.method ?? '', url.pathname);
    if (!found) return new Answer(404, { message: `Nothing answers ${request.method} ${url.pathname}` });
    const result = await found.handler(await this.readCall(request, url, found.params));
    // A handler that returns nothing gives 204, while null is a value and goes out as JSON with
    // 200.
    return result instanceof Answer ? result : new Answer(result === undefined ? 204 : 200, result);
  }

  private async readCall(request: IncomingMessage, url: URL, params: Record<string, string>): Promise<Call> {
    // Only a token of three parts joined by dots is looked up. Without one the student is null and
    // the call goes on; a handler that needs a student calls requireStudent, which throws the 401.
    const token = /^(?:Bearer|Token) (.+\..+\..+)$/i.exec(request.headers.authorization ?? '')?.[1];
    const body = await readBody(request);
    const student = token ? await this.options.accounts.identify(token) : null;
    return {
      method: request.method ?? '',
      origin: url.origin,
      query: url.searchParams,
      params,
      headers: request.headers,
      body,
      student,
      isFromHere: ['127.0.0.1', '::1', '::ffff:127.0.0.1'].includes(request.socket.remoteAddress ?? ''),
      requireStudent() {
        if (student) return student;
        throw new HttpError(401, { message: 'A valid session is required' });
      },
    };
  }
}

const pathOf = (request: IncomingMessage) => request.url?.split('?')[0] ?? '/';

async function readBody(request: IncomingMessage): Promise<unknown> {
  const pieces: Buffer[] = [];
  let size = 0;
  for await (const piece of request) {
    size += piece.length;
    if (size > largestBody) throw new HttpError(413, { message: 'The body is too large' });
    pieces.push(piece);
  }
  // Joined before decoding, as a character of several bytes may be split between pieces.
  const bytes = Buffer.concat(pieces);
  const type = request.headers['content-type'] ?? '';
  const isForm = type.includes('urlencoded');
  // curl calls everything a form unless it is told otherwise
  if (size === 0 || type.includes('json') || (isForm && /^\s*[[{]/.test(bytes.toString()))) {
    try {
      // An empty body and a JSON null both become {}, so handlers can read fields without a check.
      return JSON.parse(bytes.toString() || '{}') ?? {};
    } catch {
      throw new HttpError(400, { message: 'The body is no JSON' });
    }
  }
  if (isForm) return Object.fromEntries(new URLSearchParams(bytes.toString()));
  return type.startsWith('text/') ? bytes.toString() : bytes;
}

function send(request: IncomingMessage, response: ServerResponse, { status, body, headers }: Answer): void {
  const isRaw = typeof body === 'string' || body instanceof Uint8Array;
  const bytes = body === undefined ? undefined : Buffer.from(isRaw ? (body as string) : JSON.stringify(body));
  // The answer's own headers come last and win, for example an image type over text/plain, but
  // only if their names are in lower case like these.
  response.writeHead(status, {
    'access-control-allow-origin': '*',
    'access-control-allow-headers': request.headers['access-control-request-headers'] ?? '*',
    'access-control-allow-methods': 'GET, HEAD, POST, PUT, PATCH, DELETE',
    'access-control-expose-headers': 'Content-Range, X-Total-Count',
    'access-control-max-age': '600',
    ...(bytes && { 'content-length': bytes.length }),
    ...(bytes && { 'content-type': isRaw ? 'text/plain; charset=utf-8' : 'application/json; charset=utf-8' }),
    ...headers,
  });
  // HEAD keeps the length and type of the body it leaves out.
  response.end(request.method === 'HEAD' ? undefined : bytes);
}
