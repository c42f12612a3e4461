import { randomUUID } from 'node:crypto';
import { insertRows } from '../demo/insertRows.ts';
import { buildSchools, type School } from '../demo/schools.ts';
import { bringToState, type StudentState, studentStates } from '../demo/students.ts';
import { HttpError } from '../http/Answer.ts';
import type { Call, Handler, Router } from '../http/Router.ts';
import type { Sandbox } from '../Sandbox.ts';
import { withMedia } from '../services/withMedia.ts';
import { ContentCards } from './contentCards.ts';
import type { Faults } from './Faults.ts';

type Event = { service: string; name: string; data: unknown; walk?: string; at: string };
type StudentRequest = {
  /** How far she has come; without one she has only signed up, and her profile is still empty. */
  state?: StudentState;
  firstName?: string;
  lastName?: string;
  /** Lets her sign in with her e-mail address and this. */
  password?: string;
  /** Further rows of hers, by table: `{ "saved_schools": [{ "inun_id": 12, "source": "MATCHES" }] }` */
  rows?: Record<string, Record<string, unknown>[]>;
};

const keptEvents = 5000;

/**
 * What tests need of a back end: the codes that were sent, what the app told outside services, rows as they stand,
 * calls that go wrong, and students in a given state.
 */
export function registerControls(router: Router, { database, accounts, outbox }: Sandbox, faults: Faults): void {
  const on = (method: string, path: string, handler: Handler) =>
    router.on(method, `/sandbox/${path}`, async (call) => {
      refuseOutsiders(call);
      try {
        return await handler(call);
      } catch (error) {
        // whoever writes a test reads here what was wrong with the call
        throw error instanceof HttpError ? error : new HttpError(400, { message: String(error) });
      }
    });

  on('GET', 'outbox', ({ query }) => outbox.read(query.get('to')));

  let events: Event[] = [];
  on('POST', 'events', ({ body, headers }) => {
    events.push({ ...body, walk: headers['x-walk'], at: new Date().toISOString() });
    events = events.slice(-keptEvents);
  });
  on('GET', 'events', ({ query }) =>
    events.filter((event) => [...query].every(([name, value]) => event[name as keyof Event] === value)),
  );
  on('DELETE', 'events', () => {
    events = [];
  });

  on('POST', 'faults', ({ body }) => {
    if (typeof body.path !== 'string') throw new HttpError(400, { message: 'A fault needs a path' });
    faults.add(body);
  });
  on('DELETE', 'faults', () => faults.clear());

  const [firstSchool] = buildSchools();
  const contentCards = new ContentCards(firstSchool as School);
  on('GET', 'content-cards', (call) => withMedia(contentCards.read(call.query.get('student')), call));
  on('POST', 'content-cards', ({ body }) => contentCards.note(body));

  // the caller's own database on the caller's own machine, so the statement is hers to write
  on('POST', 'sql', async ({ body }) => (await database.query(body.sql, body.values)).rows);

  on('POST', 'students', async ({ body }) => {
    const { state, firstName = 'Sam', lastName = 'Rivera', password, rows = {} }: StudentRequest = body;
    if (state && !studentStates.includes(state)) {
      throw new HttpError(400, { message: `The state is one of: ${studentStates.join(', ')}` });
    }
    const id = randomUUID();
    const { rows: free } = await database.query<{ number: number }>(`SELECT nextval('sandbox.free_numbers') AS number`);
    const phone = `1219555${free[0]?.number}`;
    const email = `${id.slice(0, 8)}@students.novari.test`;
    await accounts.create({ id, email, phone, password, provider: 'phone' });
    if (state) await bringToState(database, { id, firstName, lastName, email, phone: `+${phone}`, state });
    for (const [table, list] of Object.entries(rows)) {
      await insertRows(database, { [table]: list.map((row) => ({ id: randomUUID(), supabase_id: id, ...row })) });
    }
    return { id, email, phone: `+${phone}`, session: await accounts.signIn(id, 'phone') };
  });
}

/** These calls can do everything: they are for programs on this machine, and for pages that it serves itself. */
function refuseOutsiders({ isFromHere, origin, headers }: Call): void {
  const isLocal = (address: string) => ['localhost', '127.0.0.1', '[::1]'].includes(new URL(address).hostname);
  const isOwnPage = !headers.origin || (URL.canParse(headers.origin) && isLocal(headers.origin));
  // a foreign page can lead its own host name to this machine, but not choose another for the call
  if (!isFromHere || !isLocal(origin) || !isOwnPage) throw new HttpError(403, { message: 'Only for this machine' });
}
