type FailedResponse = { status: number; statusText: string; data: unknown };

/**
 * A request that failed. It names what was asked for and what came back, never how it was sent: errors reach crash
 * reports, and a header with the student's token must not.
 */
export class RequestError extends Error {
  override readonly name = 'RequestError';
  /** Missing when no answer came at all. */
  readonly response?: FailedResponse;

  constructor(message: string, response?: FailedResponse) {
    super(message);
    this.response = response;
  }
}
