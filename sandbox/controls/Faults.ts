import type { IncomingHttpHeaders } from 'node:http';

/** What is to go wrong, instead of the right answer or before it. */
export type Fault = {
  method?: string;
  /** "/api/school/12", or with everything below it: "/api/*" */
  path: string;
  /**
   * Only calls that carry this text in the header "x-walk": several tests can share a sandbox. A browser's worker, which
   * holds the connection to the sync service, sends only the page's cookies.
   */
  walk?: string;
  status?: number;
  body?: unknown;
  /** `true`: never answer. A number: answer that many milliseconds later. */
  hang?: boolean | number;
  /** How many calls it meets; one if left out. */
  times?: number;
};

/** The faults that a test has ordered and that wait for their call. */
export class Faults {
  private waiting: Fault[] = [];

  add(fault: Fault): void {
    this.waiting.push({ times: 1, ...fault });
  }

  clear(): void {
    this.waiting = [];
  }

  /** The fault that this call meets, which then has one call less to go. */
  take(method: string, path: string, headers: IncomingHttpHeaders): Fault | undefined {
    if (path.startsWith('/sandbox/')) return undefined;
    const fault = this.waiting.find(
      (one) =>
        (!one.method || one.method === method) &&
        (!one.walk || one.walk === headers['x-walk'] || headers.cookie?.includes(one.walk)) &&
        (one.path.endsWith('*') ? path.startsWith(one.path.slice(0, -1)) : path === one.path),
    );
    if (fault) {
      fault.times = (fault.times ?? 1) - 1;
      if (fault.times <= 0) this.waiting = this.waiting.filter((one) => one !== fault);
    }
    return fault;
  }
}
