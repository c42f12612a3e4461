import { globSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { buildLessons } from '../../sandbox/demo/content/lessons.ts';
import { QUESTION_FLOW } from '../../src/onboarding/flow/questionFlow.ts';

/** What stands in an address for its parameters. A new one wants a line here; the first that fits counts. */
const examples: [part: string, ...values: string[]][] = [
  ['/school/[id]/featured/[featureId]', '/school/9014/featured/1'],
  ['/institution/[id]', '/institution/loopcamp'],
  ['/institution-referral/[partner_id]', '/institution-referral/campus-buddies'],
  ['/lesson/[documentId]', `/lesson/${buildLessons()[0]?.documentId}`],
  ['/[documentId]', '/collection-1'],
  ['/essay-detail/[essay_type]/[essay_id_for_type]', '/essay-detail/portal/100'],
  ['/essay-prompts/[type]', '/essay-prompts/Common App'],
  ['/[questionId]', ...QUESTION_FLOW.map((id) => `/${id}`)],
  ['/by-reaction/[reaction]', '/by-reaction/IMPORTANT'],
  ['/[sourceType]/[segment]', '/zadezud/0'],
  ['/[segment]', '/0'],
];

/** The address of every page of the app, for a student who has saved the school. */
export function findPages(schoolId: string): string[] {
  const routes = fileURLToPath(new URL('../../src/app', import.meta.url));
  const files = globSync('**/*.tsx', { cwd: routes }).filter((file) => !/_layout|ErrorBoundary|\.web\.|\+/.test(file));
  const paths = files.map((file) => `/${file}`.replace(/(\/index)?(\.android)?\.tsx$/, '').replace(/\/\(.*?\)/g, ''));
  const pages = new Set(paths.flatMap(withExamples).map((path) => path.replace('[id]', schoolId) || '/'));
  return [...pages].sort();
}

function withExamples(path: string): string[] {
  for (const [part, ...values] of examples) {
    if (path.includes(part)) return values.flatMap((value) => withExamples(path.replace(part, value)));
  }
  if (/\[(?!id\])/.test(path)) throw new Error(`${path} needs an example in tests/phone/pages.ts`);
  return [path];
}
