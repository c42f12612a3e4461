import { randomUUID } from 'node:crypto';
import { type APIRequestContext, test as base, expect } from '@playwright/test';

/** For what a student's first sync brings, which a busy machine keeps waiting. */
export const SYNC = { timeout: 40_000 };

type Fault = { method?: string; status?: number; body?: unknown; hang?: boolean | number; times?: number };
type Student = { id: string; email: string; phone: string };

/** The back end of the walks, as its tests may handle it. */
export class Backend {
  private readonly request: APIRequestContext;
  private readonly walk: string;

  constructor(request: APIRequestContext, walk: string) {
    this.request = request;
    this.walk = walk;
  }

  private async post(path: string, data: object) {
    const answer = await this.request.post(`/sandbox/${path}`, { data });
    expect(answer.ok(), await answer.text()).toBe(true);
    return answer;
  }

  /** The latest code that was sent to a phone number or an e-mail address. */
  async readCode(to: string): Promise<string> {
    const read = async () => (await this.request.get('/sandbox/outbox', { params: { to } })).json();
    await expect.poll(async () => (await read()).length, `a code for ${to}`).toBeGreaterThan(0);
    return (await read())[0].code;
  }

  /** Lets this walk's next call of a path fail, hang or answer as told. */
  async fail(path: string, fault: Fault = {}): Promise<void> {
    await this.post('faults', { status: 500, ...fault, path, walk: this.walk });
  }

  async sql<Row = Record<string, unknown>>(sql: string, ...values: unknown[]): Promise<Row[]> {
    return (await this.post('sql', { sql, values })).json();
  }

  /** A school that isn't on the student's list. Those that are verified have more to show. */
  async findNewSchool(
    student: Student,
    { isVerified }: { isVerified: boolean },
  ): Promise<{ id: number; name: string }> {
    const [school] = await this.sql<{ id: number; name: string }>(
      `SELECT inun_id AS id, payload->>'NAME' AS name FROM schools_json WHERE (payload->>'verified')::boolean = $2
       AND inun_id NOT IN (SELECT inun_id FROM saved_schools WHERE supabase_id = $1 AND inun_id IS NOT NULL) LIMIT 1`,
      student.id,
      isVerified,
    );
    if (!school) throw new Error('She has saved them all');
    return school;
  }

  /** A student of this walk's own; without a state she has signed up but has no profile yet. */
  async createStudent(state?: 'new' | 'exploring' | 'applying'): Promise<Student> {
    return (await this.post('students', { state })).json();
  }
}

/** Each walk marks its calls, so that what it lets fail doesn't meet another one. */
export const test = base.extend<{ walk: string; backend: Backend }>({
  // biome-ignore lint/correctness/noEmptyPattern: the test library reads the names from it
  walk: async ({}, use) => use(randomUUID()),
  extraHTTPHeaders: async ({ walk }, use) => use({ 'x-walk': walk }),
  backend: async ({ request, walk }, use) => use(new Backend(request, walk)),
  page: async ({ page }, use) => {
    // a development build reports each console error in a box over the page's lower end
    if (process.env.WALK_BUILD?.startsWith('http')) {
      await page.addInitScript(() => {
        document.addEventListener('DOMContentLoaded', () => {
          document.head.append(
            Object.assign(document.createElement('style'), { textContent: '#error-toast { display: none }' }),
          );
        });
      });
    }
    await use(page);
  },
});
export { expect };
