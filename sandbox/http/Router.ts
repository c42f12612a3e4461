import type { IncomingHttpHeaders, IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import type { SignedIn } from '../auth/SignedIn.ts';

/** One call, as a handler sees it. */
export type Call = {
  method: string;
  query: URLSearchParams;
  /** The named pieces of the path (`/school/:id`), decoded; `*` holds what a trailing `/*` matched. */
  params: Record<string, string>;
  headers: IncomingHttpHeaders;
  /** JSON and form bodies parsed, other text as text, everything else as bytes; an empty object without a body. */
  // biome-ignore lint/suspicious/noExplicitAny: each handler knows the shape that its own clients send
  body: any;
  /** Who sent the bearer token; null without a valid one. */
  student: SignedIn | null;
  /** The same, but ends the call with 401 when there is none. */
  requireStudent(): SignedIn;
  /** The address of this sandbox as the caller reaches it, without a slash at the end. */
  origin: string;
  /** The caller is a program on this machine. */
  isFromHere: boolean;
};

export type Handler = (call: Call) => unknown;
type UpgradeHandler = (request: IncomingMessage, socket: Duplex, head: Buffer) => void;

type Route<T> = { method: string; pattern: RegExp; names: string[]; handler: T };

/**
 * Finds the handler of a call by method and path: `/school/:id` takes one piece of the path, a trailing `/*` the rest.
 * The first route that fits wins.
 */
export class Router {
  private readonly routes: Route<Handler>[] = [];
  private readonly upgrades: Route<UpgradeHandler>[] = [];
  /** The first pieces of all paths: "api", "supabase" … */
  private readonly services = new Set<string>();
  private showPage?: Handler;

  get = (path: string, handler: Handler) => this.on('GET', path, handler);
  post = (path: string, handler: Handler) => this.on('POST', path, handler);
  put = (path: string, handler: Handler) => this.on('PUT', path, handler);
  patch = (path: string, handler: Handler) => this.on('PATCH', path, handler);
  delete = (path: string, handler: Handler) => this.on('DELETE', path, handler);

  on(method: string, path: string, handler: Handler): void {
    this.routes.push({ method, ...compile(path), handler });
    this.services.add(firstPiece(path));
  }

  /** WebSocket connections to this path. */
  upgrade(path: string, handler: UpgradeHandler): void {
    this.upgrades.push({ method: 'GET', ...compile(path), handler });
    this.services.add(firstPiece(path));
  }

  /** Every other address that is read is a page of the app, whole in `*`; below a service it is a mistake instead. */
  pages(handler: Handler): void {
    this.showPage = handler;
  }

  find(method: string, path: string): { handler: Handler; params: Record<string, string> } | undefined {
    // a HEAD call is a GET call whose body stays here
    const wanted = method === 'HEAD' ? 'GET' : method;
    const found = match(this.routes, wanted, path);
    if (found || wanted !== 'GET' || !this.showPage || this.isService(path)) return found;
    return { handler: this.showPage, params: { '*': decode(path.slice(1)) } };
  }

  /** Whether a service of the sandbox stands under this path, and not a page of the app. */
  isService(path: string): boolean {
    return this.services.has(firstPiece(path));
  }

  findUpgrade(path: string): UpgradeHandler | undefined {
    return match(this.upgrades, 'GET', path)?.handler;
  }
}

const firstPiece = (path: string) => path.split('/')[1] ?? '';

function compile(path: string): { pattern: RegExp; names: string[] } {
  const names: string[] = [];
  const source = path
    .split('/')
    .map((piece) => {
      if (piece === '*') names.push('*');
      else if (piece.startsWith(':')) names.push(piece.slice(1));
      else return piece.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
      return piece === '*' ? '(.*)' : '([^/]+)';
    })
    .join('/')
    .replace(/\/\(\.\*\)$/, '(?:/(.*))?'); // "/files/*" also takes "/files"
  return { pattern: new RegExp(`^${source}/?$`), names };
}

function match<T>(routes: Route<T>[], method: string, path: string) {
  for (const route of routes) {
    const found = route.method === method && route.pattern.exec(path);
    if (!found) continue;
    const params: Record<string, string> = {};
    for (const [i, name] of route.names.entries()) params[name] = decode(found[i + 1] ?? '');
    return { handler: route.handler, params };
  }
  return undefined;
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
