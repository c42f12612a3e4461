/** What a handler sends. A handler may also return a plain value: it goes out as JSON with status 200. */
export class Answer {
  readonly status: number;
  /** Bytes and text go out as they are, everything else as JSON; `undefined` sends no body. */
  readonly body: unknown;
  readonly headers: Record<string, string>;

  constructor(status: number, body?: unknown, headers: Record<string, string> = {}) {
    this.status = status;
    this.body = body;
    this.headers = headers;
  }
}

/** Thrown anywhere below a handler, it ends the request with this status and body. */
export class HttpError extends Error {
  readonly status: number;
  readonly body: unknown;

  constructor(status: number, body: unknown) {
    super(`HTTP ${status}`);
    this.status = status;
    this.body = body;
  }
}
