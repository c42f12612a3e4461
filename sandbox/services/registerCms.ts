import qs from 'qs';
import type { Catalogue } from '../demo/catalogue.ts';
import { buildCheckIns } from '../demo/content/checkIns.ts';
import { buildContent } from '../demo/content.ts';
import { Answer, HttpError } from '../http/Answer.ts';
import type { Call, Router } from '../http/Router.ts';
import { answerGraphql } from './cms/answerGraphql.ts';
import { type Selection, selectEntries } from './cms/selectEntries.ts';
import { toFlat, toVersion4 } from './cms/toVersion4.ts';
import { withMedia } from './withMedia.ts';

const token = 'sandbox-cms';

/** The content service. Relations always come along, whether a REST call asks to populate them or not. */
export function registerCms(router: Router, catalogue: Catalogue): void {
  const content = buildContent(catalogue, new Date());
  // a sandbox may run for weeks, and each week has its own questions
  const current = (): typeof content => ({ ...content, 'check-in-question-sets': buildCheckIns(new Date()) });

  router.post('/cms/graphql', (call) => {
    checkToken(call);
    const { query = '', variables = {} } = call.body;
    try {
      return withMedia({ data: answerGraphql(query, variables, current()) }, call);
    } catch (error) {
      return new Answer(400, { errors: [{ message: String((error as Error).message) }] });
    }
  });

  router.get('/cms/api/:collection', (call) => {
    const list = current()[call.params.collection ?? ''];
    if (!list) throw notFound();
    const selection = qs.parse(call.query.toString(), { arrayLimit: 1000 }) as Selection;
    const { entries, pagination } = selectEntries(list, selection);
    return withMedia({ data: entries.map(formOf(call)), meta: { pagination } }, call);
  });

  router.get('/cms/api/:collection/:documentId', (call) => {
    const list = current()[call.params.collection ?? ''];
    const entry = list?.find(({ documentId }) => documentId === call.params.documentId);
    if (!entry) throw notFound();
    return withMedia({ data: formOf(call)(entry), meta: {} }, call);
  });
}

/** The older form is for clients that ask for it. */
function formOf(call: Call): (entry: unknown) => unknown {
  checkToken(call);
  return call.headers['strapi-response-format'] === 'v4' ? toVersion4 : toFlat;
}

/** What is published is for everybody; a token, if one is sent, must be the right one. */
function checkToken({ headers }: Call): void {
  if (headers.authorization && headers.authorization !== `Bearer ${token}`) {
    throw new HttpError(401, {
      data: null,
      error: { status: 401, name: 'UnauthorizedError', message: 'Missing or invalid credentials' },
    });
  }
}

const notFound = () =>
  new HttpError(404, { data: null, error: { status: 404, name: 'NotFoundError', message: 'Not Found' } });
