/*
 * Checks the demo catalogue as a whole: its games against the app's own schema, its dates against
 * the day it is built for, the mix of the feed and the matching of schools. Days are fixed, so
 * results don't depend on the clock.
 */
import { expect, test } from 'vitest';
import { AnyGame } from '../../src/services/games/AnyGame';
import { buildCatalogue } from './catalogue.ts';
import { fitStudent } from './fitStudent.ts';

const { rows, prompts, schools } = buildCatalogue(new Date('2026-12-23T12:00:00Z'));

test('the app accepts every game: it silently leaves out what it can’t read', () => {
  // A game that parses adds nothing, a refused one adds its error, so a failure shows the reasons.
  const refused = (rows.games ?? []).flatMap((game) => AnyGame.safeParse(game).error ?? []);
  expect(refused).toEqual([]);
  expect(new Set(rows.games?.map((game) => game.source_type)).size).toBe(5);
});

test('the same data on every start, but for the deadlines, which lie ahead of the day', () => {
  const later = buildCatalogue(new Date('2027-05-02T12:00:00Z')).rows;
  expect(later.schools_json).toEqual(rows.schools_json);
  // a few schools have just missed their first one
  for (const { regular_deadline: last } of later.application_requirements_json ?? []) {
    // Year-first dates sort as text in the order of time.
    if (last) expect(last > '2027-05-02').toBe(true);
  }
});

test('who has a year left is done with the tasks before the first deadline', () => {
  const year = '2028';
  const tasks = (rows.checklists ?? [])
    .filter((row) => String(row.checklist_id).endsWith(year))
    .flatMap((row) => row.tasks);
  const deadlines = (rows.application_requirements_json ?? [])
    .filter((row) => String(row.enrollment_year) === year)
    .flatMap((row) => [row.ea_1, row.ed_1, row.regular_deadline]);
  // Tasks without a due date drop out here.
  const days = (tasks as { due_date: string | null }[]).flatMap(({ due_date }) => due_date ?? []);
  expect(days.length).toBeGreaterThan(0);
  expect((days.sort().at(-1) as string) < (deadlines.filter(Boolean).sort()[0] as string)).toBe(true);
});

test('a first feed shows every kind of prompt, and no kind twice in a row', () => {
  const feed = prompts.slice(0, 45).map((prompt) => prompt.prompt_type);
  expect(new Set(feed)).toEqual(
    new Set(['image', 'video', 'career', 'multi2-1', 'multi4-1', 'preview-wq', 'game-memory-side-by-side']),
  );
  // The first prompt is compared with undefined and so never counts as a repeat.
  expect(feed.filter((type, index) => type === feed[index - 1])).toEqual([]);
});

test('a student who wants to stay near Chicago gets the schools around, the small ones for their size', () => {
  const answers = {
    zip_code: '60614',
    school_proximity: { type: 'closeToHome', distanceMiles: 25 },
    size_of_school_range: ['<1,000', '1,000 - 4,999'],
  };
  // A school without a fit is left out entirely.
  const matches = schools.flatMap(({ payload }) => {
    const fit = fitStudent(payload, answers);
    return fit ? [{ state: payload.STATE_CODE, students: Number(payload.EN_TOT_UG_N), reasons: fit.reasons }] : [];
  });
  expect([...new Set(matches.map(({ state }) => state))].sort()).toEqual(['IA', 'IL', 'IN', 'MI', 'WI']);
  for (const { students, reasons } of matches) {
    // Size doesn't exclude a school: larger ones still match, but without that reason.
    expect(reasons.some(({ category }) => category === 'size')).toBe(students < 5000);
  }
});
