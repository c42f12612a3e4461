import { buildAdmissionRequirements } from './admissionSchools.ts';
import { buildChecklists } from './checklists.ts';
import { gallerySchools } from './gallerySchools.ts';
import { buildGames } from './games.ts';
import { buildMoreGames } from './moreGames.ts';
import { oddProviderRows } from './oddProviders.ts';
import { oddSchoolRows, oddSchools } from './oddSchools.ts';
import { buildQuestions, buildTransitions } from './onboardingQuestions.ts';
import { buildPrompts } from './prompts.ts';
import { buildProviders } from './providers.ts';
import { buildRequirements } from './requirements.ts';
import { buildSchools } from './schools.ts';

/** Rows by table, columns named as in the database. */
export type Rows = Record<string, Record<string, unknown>[]>;

/** What all students share: the catalogue of schools, programs, prompts and questions. */
export function buildCatalogue(today: Date) {
  const schools = buildSchools();
  const providers = buildProviders();
  const prompts = buildPrompts(schools);
  const requirements = buildRequirements(schools, today);
  const checklists = buildChecklists(today);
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
    checklists,
    application_requirements_json: [...requirements, ...buildAdmissionRequirements(today)],
    games: [...games, ...buildMoreGames(games, providers)],
  };
  return { schools, oddSchools, providers, prompts, requirements, checklists, rows };
}

export type Catalogue = ReturnType<typeof buildCatalogue>;
