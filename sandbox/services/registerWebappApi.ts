/*
 * Registers the /webapp routes, whose handlers share the one database and take the student's id
 * from requireStudent, never from the body. The task routes build a new TaskList for that student
 * on each request and leave the reading and writing to it. The two essay routes both start from
 * readRequirements and differ in how they group its rows, by portal or by school. Bad input and
 * missing tasks are thrown as HttpError.
 */
import { HttpError } from '../http/Answer.ts';
import type { Router } from '../http/Router.ts';
import type { Sandbox } from '../Sandbox.ts';
import { search } from './search.ts';
import { TaskList } from './TaskList.ts';
import { withMedia } from './withMedia.ts';

/** The web-app API: search, tasks and essay prompts. */
export function registerWebappApi(router: Router, { database }: Sandbox): void {
  router.post('/webapp/search', async (call) => {
    // Comes before the body check, so a call without a session fails on that first, even when its
    // term is missing too.
    const student = call.requireStudent();
    if (!call.body.search) throw new HttpError(400, { error: 'Search term is required' });
    return withMedia(await search(database, student.id, call.body), call);
  });

  router.get('/webapp/tasks', ({ requireStudent }) => new TaskList(database, requireStudent().id).getAll());
  router.get('/webapp/school/:id/tasks', ({ params, requireStudent }) =>
    new TaskList(database, requireStudent().id).getForSchool(Number(params.id)),
  );
  router.patch('/webapp/tasks', async ({ body, requireStudent }) => {
    const { taskIds, action } = body;
    // An empty list passes and is answered with success; a 400 comes only for something other than
    // an array or for an action outside these three.
    if (!Array.isArray(taskIds) || !['complete', 'activate', 'delete'].includes(action)) {
      throw new HttpError(400, { error: 'taskIds and a known action are required' });
    }
    await new TaskList(database, requireStudent().id).change(taskIds, action);
    return { success: true };
  });
  router.post('/webapp/tasks', async ({ body, requireStudent }) => {
    if (!body.title) throw new HttpError(400, { error: 'A title is required' });
    return { task_id: await new TaskList(database, requireStudent().id).create(body) };
  });
  router.put('/webapp/tasks', async ({ body, requireStudent }) => {
    if (!body.title) throw new HttpError(400, { error: 'A title is required' });
    // update reports a miss by its result instead of throwing, and the route turns that into the
    // 404. Another student's task counts as a miss too.
    const isFound = await new TaskList(database, requireStudent().id).update(body);
    if (!isFound) throw new HttpError(404, { error: 'There is no such task' });
    return { success: true };
  });

  type Requirements = {
    inun_id: number;
    school_name: string;
    requirements: unknown;
    supplemental_essays: object[];
    nested_portal_essays: { portal_name: string; essay_count: number; application_essays: object[] }[];
  };
  // The student's class_year picks the rows, so a student without one gets none. A null inunId
  // means all schools; otherwise both sides are compared as text, and a value from the query
  // string that is no number matches nothing instead of failing in a cast.
  const readRequirements = async (student: string, inunId: string | null) => {
    const { rows } = await database.query<Requirements>(
      `SELECT inun_id, forschool AS school_name, payload AS requirements, supplemental_essays, nested_portal_essays
       FROM application_requirements_json
       WHERE enrollment_year = (SELECT class_year FROM users WHERE id = $1) AND ($2::text IS NULL OR inun_id::text = $2)
       ORDER BY forschool`,
      [student, inunId],
    );
    return rows.map((row) => ({ ...row, inun_id: Number(row.inun_id) }));
  };

  router.get('/webapp/application-requirements/essays/by-portal', async ({ requireStudent }) => {
    const schools = await readRequirements(requireStudent().id, null);
    // Keyed by name, so a portal that several schools use is listed once. A Map keeps the place of
    // the first entry and the value of the last one, so the essays and their count come from the
    // last such school by name.
    const portals = new Map(
      schools.flatMap((school) => school.nested_portal_essays).map((portal) => [portal.portal_name, portal]),
    );
    return {
      portals: [...portals.values()].map((portal) => ({
        app: portal.portal_name,
        schools: schools
          .filter((school) => school.nested_portal_essays.some(({ portal_name }) => portal_name === portal.portal_name))
          .map((school) => school.school_name),
        essays: portal.application_essays,
        essay_count: portal.essay_count,
      })),
      school_supplemental_essays: schools.map(({ inun_id, school_name, supplemental_essays }) => ({
        inun_id,
        school_name,
        supplemental_essays,
        supplemental_count: supplemental_essays.length,
      })),
    };
  });

  router.get('/webapp/application-requirements/essays/by-school', async ({ query, requireStudent }) => {
    // Without the parameter this is null, which readRequirements takes as all schools.
    const schools = await readRequirements(requireStudent().id, query.get('inun_id'));
    return {
      schools: schools.map((school) => ({
        ...school,
        supplemental_essays: school.supplemental_essays.map((essay) => ({ ...essay, inun_id: school.inun_id })),
      })),
    };
  });
}
