/*
 * Answers the app's main requests straight from the database, with one register function for each
 * group of routes. Nearly every handler first calls requireStudent, whose id then limits what is
 * read, written or deleted for that student. School and provider data lives in JSON payload
 * columns and goes out through withMedia where it carries pictures. Reminders and contact requests
 * are rows of their own in the sandbox schema, so saving one leaves the payloads untouched.
 */
import { readFileSync } from 'node:fs';
import { website } from '../demo/media.ts';
import type { SchoolPayload } from '../demo/schools.ts';
import { HttpError } from '../http/Answer.ts';
import type { Router } from '../http/Router.ts';
import type { Sandbox } from '../Sandbox.ts';
import { findHighSchools } from './highSchools.ts';
import { withMedia } from './withMedia.ts';

/**
 * Read once when the module loads, so a changed package.json shows only after a restart.
 */
const { version } = JSON.parse(readFileSync(new URL('../../package.json', import.meta.url), 'utf8'));

/** A deadline's name in the reminders' requests, and its column. */
const deadlines = { ed1: 'ed_1', ed2: 'ed_2', ea1: 'ea_1', ea2: 'ea_2', rd: 'regular_deadline' } as const;

/** The main API: schools, deadline reminders, contact requests and the account. */
export function registerMainApi(router: Router, sandbox: Sandbox): void {
  router.get('/api/app/version', () => ({ app_version: version, force_update: false }));
  registerSchools(router, sandbox);
  registerDeadlines(router, sandbox);
  registerContact(router, sandbox);
  registerAccount(router, sandbox);
}

function registerSchools(router: Router, { database }: Sandbox): void {
  // Shared by the routes that need one whole school. The number is compared as text, so an id such
  // as "abc" finds no row and ends in the 404 instead of failing as a bad number in the query.
  const findSchool = async (inunId: string) => {
    const { rows } = await database.query<{ payload: SchoolPayload }>(
      'SELECT payload FROM schools_json WHERE inun_id::text = $1',
      [inunId],
    );
    const payload = rows[0]?.payload;
    if (!payload) throw new HttpError(404, { error: `School ${inunId} not found` });
    return payload;
  };
  // The same number goes out under both id and inum_id, and the whole payload rides along as
  // attributes.
  const toSchool = (payload: SchoolPayload) => ({
    id: payload.INUN_ID,
    inum_id: payload.INUN_ID,
    name: payload.NAME,
    url: payload.URL_ADDRESS,
    attributes: payload,
  });

  router.get('/api/school/search', async (call) => {
    const { query } = call;
    call.requireStudent();
    // A star stands for any run of letters: "bos*" becomes "bos%" and finds names that begin so,
    // in upper or lower case. Without a star the whole name has to match, and an empty term
    // matches every name.
    const term = (query.get('q') ?? '').replaceAll('*', '%');
    // A missing, zero or unreadable limit becomes 10. Pages count from 1, so page 3 with a limit
    // of 10 skips 10 * (3 - 1) = 20 rows.
    const limit = Number(query.get('limit')) || 10;
    const { rows } = await database.query<{ payload: SchoolPayload }>(
      `SELECT payload FROM schools_json WHERE payload->>'NAME' ILIKE $1 ORDER BY payload->>'NAME' LIMIT $2 OFFSET $3`,
      [term || '%', limit, limit * ((Number(query.get('page')) || 1) - 1)],
    );
    return withMedia({ response: rows.map(({ payload }) => toSchool(payload)) }, call);
  });

  router.get('/api/school/:id', async (call) => {
    call.requireStudent();
    return withMedia(toSchool(await findSchool(call.params.id ?? '')), call);
  });

  router.get('/api/user/school/prepare/:id', async (call) => {
    call.requireStudent();
    const school = await findSchool(call.params.id ?? '');
    // some schools tell little more than their name
    const { NAME, NOVARI_NAME_SHORT: name = NAME, URL_ADDRESS: site = website(NAME) } = school;
    const steps = [
      { link: `${site}/visit`, header: 'Look around', text: `Take a tour of ${name}, on foot or from your sofa.` },
      { link: `${site}/admissions`, header: 'What they ask for', text: 'Deadlines, essays and scores on one page.' },
      {
        link: `${site}/net-price`,
        header: 'What it would cost you',
        text: 'Ten questions, then a number for your family.',
      },
      { link: `${site}/events`, header: 'Meet somebody', text: 'Join an online hour with students and staff.' },
    ];
    return withMedia({ response: steps }, call);
  });

  router.get('/api/schools/collection-schools-by-ids', async (call) => {
    call.requireStudent();
    const ids = (call.query.get('ids') ?? '').split(',');
    // One list may mix schools and providers: both halves get the same ids, and the type field
    // tells the results apart. The two halves must keep the same columns in the same order for the
    // UNION.
    const { rows } = await database.query<{ id: string; member: unknown }>(
      `SELECT id, jsonb_build_object('type', 'school', 'inunId', inun_id, 'name', payload->'NAME',
          'imageUrls', payload->'IMAGE_URLS', 'city', payload->'CITY', 'state', payload->'STATE_CODE',
          'latitude', payload->'LATITUDE', 'longitude', payload->'LONGITUDE', 'settings', payload->'CMPS_SETTING') AS member
       FROM schools_json WHERE id = ANY($1)
       UNION ALL
       SELECT id, jsonb_build_object('type', 'provider', 'providerId', id, 'name', payload->'name',
          'imageUrl', payload->'media_gallery'->'media', 'institutionType', payload->'institution_type',
          'locationType', payload->'location'->'type', 'city', payload->'location'->'physical_location'->'city',
          'state', payload->'location'->'physical_location'->'state',
          'latitude', payload->'location'->'physical_location'->'latitude',
          'longitude', payload->'location'->'physical_location'->'longitude')
       FROM institution_providers_json WHERE id = ANY($1)`,
      [ids],
    );
    // The query promises no order, so the answer is put together by walking the ids as they were
    // asked for. An unknown id adds an empty list, which flatMap drops; an id asked for twice
    // comes back twice.
    return withMedia(
      ids.flatMap((id) => rows.find((row) => row.id === id)?.member ?? []),
      call,
    );
  });
}

function registerDeadlines(router: Router, { database }: Sandbox): void {
  router.get('/api/deadline/:id', async ({ params, requireStudent }) => {
    const student = requireStudent();
    // Column names can't be query parameters, so they are written into the text, and they come
    // only from the fixed table above. The format drops leading zeros: January 5, 2027 becomes
    // "1/5/27". The student's class year picks which year's row applies.
    const { rows } = await database.query<Record<string, string | boolean | null>>(
      `SELECT rolling_deadline, ${Object.values(deadlines)
        .map((column) => `to_char(${column}::date, 'FMMM/FMDD/YY') AS ${column}`)
        .join(', ')} FROM application_requirements_json
        WHERE inun_id = $1 AND enrollment_year = (SELECT class_year FROM users WHERE id = $2)`,
      [Number(params.id), student.id],
    );
    const row = rows[0];
    if (!row) throw new HttpError(404, { error: 'No deadlines known' });
    const isRolling = Boolean(row.rolling_deadline);
    // A school with rolling admission and no fixed date gets one word in place of the object with
    // an entry per kind, so callers must expect both shapes.
    if (isRolling && Object.values(deadlines).every((column) => !row[column])) return { deadline: 'Rolling' };
    const { rows: reminders } = await database.query<{ kind: string }>(
      'SELECT kind FROM sandbox.deadline_reminders WHERE supabase_id = $1 AND inun_id = $2',
      [student.id, Number(params.id)],
    );
    // An empty column gives an empty date, except that the regular deadline of a rolling school
    // says "Rolling". That happens when the school also has, say, an early date, since otherwise
    // the handler has already returned.
    const toDeadline = ([kind, column]: [string, string]) => [
      kind,
      {
        date: row[column] ?? (isRolling && kind === 'rd' ? 'Rolling' : ''),
        scheduled: reminders.some((reminder) => reminder.kind === kind),
      },
    ];
    return { deadline: Object.fromEntries(Object.entries(deadlines).map(toDeadline)) };
  });

  router.post('/api/deadline', async ({ body, requireStudent }) => {
    const { id } = requireStudent();
    // Kinds are handled one after another, and those the request leaves out keep their reminders.
    // ON CONFLICT DO NOTHING lets a repeated "add" pass quietly, and removing a reminder that
    // isn't there changes nothing. Both statements take the same three values in the same order.
    for (const [kind, { action }] of Object.entries<{ action: 'add' | 'remove' }>(body.deadlines ?? {})) {
      if (!(kind in deadlines)) throw new HttpError(400, { error: `Unknown deadline "${kind}"` });
      await database.query(
        action === 'add'
          ? 'INSERT INTO sandbox.deadline_reminders VALUES ($1, $2, $3) ON CONFLICT DO NOTHING'
          : 'DELETE FROM sandbox.deadline_reminders WHERE supabase_id = $1 AND inun_id = $2 AND kind = $3',
        [id, body.school?.id, kind],
      );
    }
    return { response: 'ok' };
  });
}

function registerContact(router: Router, { database }: Sandbox): void {
  // The subject is the id of a school or provider as text, or null when the request concerns
  // neither. The message is stored whole as JSON, so extra fields in a request are kept too.
  const noteContact = async (student: string, subject: string | null, message: unknown) => {
    await database.query('INSERT INTO sandbox.contact_requests (supabase_id, subject, message) VALUES ($1, $2, $3)', [
      student,
      subject,
      JSON.stringify(message),
    ]);
  };

  router.post('/api/user/contact', async ({ body, requireStudent }) => {
    if (!body.comment) throw new HttpError(400, { error: 'A comment is required' });
    await noteContact(requireStudent().id, body.school_id ? String(body.school_id) : null, body);
    return { response: 'ok' };
  });

  router.post('/api/school/:id/contact', async ({ params, body, requireStudent }) => {
    await noteContact(requireStudent().id, params.id ?? null, body);
    return { response: 'ok' };
  });

  router.post('/api/provider/:id/contact', async ({ params, body, requireStudent }) => {
    const { id } = requireStudent();
    // The provider is looked up before anything is noted, so an unknown id leaves no contact
    // request behind. Its name also opens the letter below.
    const { rows } = await database.query<{ name: string }>(
      `SELECT payload->>'name' AS name FROM institution_providers_json WHERE id = $1`,
      [params.id],
    );
    if (!rows[0]) throw new HttpError(404, { error: `Provider ${params.id} not found` });
    await noteContact(id, params.id ?? null, body);
    const questions: { category: string; question: string }[] = body.questions ?? [];
    // The answer is the finished letter, its paragraphs parted by blank lines. Without questions
    // it goes straight from the introduction to the contact line.
    return {
      response: [
        `Hello ${rows[0].name} team,`,
        'A student on Novari would like to know more about your programs:',
        ...questions.map(({ category, question }) => `${category}: ${question}`),
        `You can answer at ${body.email} or ${body.phone}.`,
        'Thank you, and kind regards\nNovari',
      ].join('\n\n'),
    };
  });
}

/** What the student is asked at the start, and the ways to start again or to leave. */
function registerAccount(router: Router, { database, accounts }: Sandbox): void {
  router.get('/api/onboarding/highschool', ({ query, requireStudent }) => {
    requireStudent();
    const found = findHighSchools(query.get('q') ?? '', query.get('zip') ?? '');
    // No match is answered with the bare word, not with an empty response list.
    return found.length > 0 ? { response: found } : 'notFound';
  });

  router.get('/api/onboarding', async ({ requireStudent }) => {
    requireStudent();
    const { rows } = await database.query('SELECT * FROM onboarding_questions ORDER BY sort_order');
    return { response: rows };
  });

  router.get('/api/user/restart/:extent', async ({ params, requireStudent }) => {
    const { id } = requireStudent();
    // Only "full" also clears the onboarding answers; any other extent clears just the matched and
    // saved schools. Table names go into the SQL text, so they must stay fixed words here and
    // never come from the request.
    const answers = params.extent === 'full' ? ['user_onboarding_answers'] : [];
    for (const table of [...answers, 'matched_schools', 'saved_schools']) {
      await database.query(`DELETE FROM ${table} WHERE supabase_id = $1`, [id]);
    }
    return { response: 'ok' };
  });

  router.delete('/api/user', async ({ requireStudent }) => {
    // requireStudent runs before delete is called, so a request it rejects removes nothing.
    await accounts.delete(requireStudent().id);
    return { response: 'ok' };
  });
}
