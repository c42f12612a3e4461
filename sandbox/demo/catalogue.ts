/*
 * Builds the rows that do not belong to a single student, by table, with their dates counted from
 * the given day. Schools and providers come first, since prompts, requirements and games are made
 * from them. The first class gets its rows from the day itself, and later classes get further
 * copies with dates and numbers moved on.
 */
import { buildAdmissionRequirements } from './admissionSchools.ts';
import { buildChecklists } from './checklists.ts';
import { gallerySchools } from './gallerySchools.ts';
import { buildGames } from './games.ts';
import type { Rows } from './insertRows.ts';
import { buildMoreGames } from './moreGames.ts';
import { oddProviderRows } from './oddProviders.ts';
import { oddSchoolRows, oddSchools } from './oddSchools.ts';
import { buildQuestions, buildTransitions } from './onboardingQuestions.ts';
import { buildPrompts } from './prompts.ts';
import { buildProviders } from './providers.ts';
import { buildRequirements, classes, enrollmentYear } from './requirements.ts';
import { buildSchools } from './schools.ts';

/** Who has a year left is done with the checklists two months earlier, before the first deadlines. */
const HEAD_START = 60 * 86_400_000;

/** Rows of one class are numbered below it. */
const ROOM = 100_000;

/** What all students share: the catalogue of schools, programs, prompts and questions. */
export function buildCatalogue(today: Date) {
  const schools = buildSchools();
  const providers = buildProviders();
  const prompts = buildPrompts(schools);
  const requirements = buildRequirements(schools, today);
  const checklists = buildChecklists(today);
  // The first class is left out because the calls with today itself cover it. For a class one year
  // later, row 12 gets the id 100012, which stays unique as long as a class has fewer than 100,000
  // rows. Its checklists start 60 days before that day, so a task of day 3 is due 57 days before
  // it.
  const laterClasses = classes.slice(1).map((years) => ({ years, day: yearsAfter(today, years) }));
  const games = buildGames([...schools, ...gallerySchools]);
  const rows: Rows = {
    schools_json: [
      ...schools.map(({ inunId, payload }) => ({ id: String(inunId), inun_id: inunId, payload })),
      ...oddSchoolRows,
    ],
    institution_providers_json: [
      ...providers.map((payload) => ({ id: payload.provider_id, provider_id: payload.provider_id, payload })),
      ...oddProviderRows,
    ],
    prompts_json: prompts,
    onboarding_questions: buildQuestions(),
    onboarding_question_transitions: buildTransitions(),
    checklists: [
      ...checklists,
      ...laterClasses.flatMap(({ years, day }) =>
        buildChecklists(new Date(day.getTime() - HEAD_START))
          // one without tasks has no days
          .filter(({ tasks }) => tasks.length > 0)
          .map((row) => ({
            ...row,
            id: years * ROOM + row.id,
            checklist_id: `${row.checklist_id}-${enrollmentYear(day)}`,
          })),
      ),
    ],
    application_requirements_json: [
      ...requirements,
      ...buildAdmissionRequirements(today),
      ...laterClasses.flatMap(({ years, day }) =>
        [...buildRequirements(schools, day), ...buildAdmissionRequirements(day)].map((row) => ({
          ...row,
          id: years * ROOM + row.id,
        })),
      ),
    ],
    games: [...games, ...buildMoreGames(games, providers)],
  };
  // The requirements and checklists handed out beside the rows are those of the first class only;
  // the later copies are found in rows alone.
  return { schools, oddSchools, providers, prompts, requirements, checklists, rows };
}

/**
 * Gives midnight UTC. A 29 February moves to 1 March when the target year has no such day.
 */
const yearsAfter = (day: Date, years: number) =>
  new Date(Date.UTC(day.getUTCFullYear() + years, day.getUTCMonth(), day.getUTCDate()));

export type Catalogue = ReturnType<typeof buildCatalogue>;
