/*
 * Answers a search by loading schools, providers and the student's saved list, then matching in
 * memory. rankOf decides for schools, programs and prompts alike whether the term fits, but only
 * colleges are sorted by its rank and cut to 25. isWithin applies the filters to colleges alone,
 * while programs vanish as soon as a filter is set and prompts ignore filters. Prompts that fit
 * are split by domain into majors and careers.
 */
import type { PGlite } from '@electric-sql/pglite';
import { academicAreas, programs } from '../demo/programs.ts';
import type { ProviderPayload } from '../demo/providers.ts';
import type { SchoolPayload } from '../demo/schools.ts';

type SearchRequest = {
  search: string;
  filters?: {
    /**
     * Both ends belong to the range.
     */
    college_size?: [lowest: number, highest: number] | null;
    states?: string[] | null;
    selectivity?: number | null;
    campus_setting?: string[] | null;
    control?: string | null;
    /**
     * Not a distance: it limits colleges to the state of the student's high school.
     */
    proximity?: boolean | null;
  };
};

/**
 * A row of prompts_json joined by this student's reaction, which is null until there is one.
 */
type PromptHit = {
  prompt_id: number;
  prompt_text: string;
  primary_category: string;
  tiko_hint: string | null;
  lesson_strapi_document_id: string | null;
  prompt_payload: Record<string, unknown>;
  reaction: string | null;
};

/**
 * From the stored code to the word that filters and answers use. A code that isn't here becomes
 * undefined in the answer and fits no named setting in isWithin.
 */
const settings: Record<string, string> = { urban: 'urban', subrb: 'suburban', small: 'college_town', rural: 'rural' };

/** Schools, programs, majors and careers that fit a term and the filters, best first. */
export async function search(database: PGlite, student: string, { search: term, filters = {} }: SearchRequest) {
  const { rows: schools } = await database.query<{ payload: SchoolPayload }>('SELECT payload FROM schools_json');
  const { rows: providers } = await database.query<{ payload: ProviderPayload }>(
    'SELECT payload FROM institution_providers_json',
  );
  // A saved row holds a provider or a school. Taking provider_id first and inun_id as text
  // otherwise gives one list of strings that isSaved can search for both kinds.
  const { rows: saved } = await database.query<{ entity: string }>(
    'SELECT coalesce(provider_id, inun_id::text) AS entity FROM saved_schools WHERE supabase_id = $1 AND NOT deleted',
    [student],
  );
  const { rows: zip } = await database.query<{ state: string | null }>(
    `SELECT (answer_value->'answer'->>'state') AS state FROM user_onboarding_answers a
     JOIN onboarding_questions q ON q.id = a.question_id AND q.question_key = 'highschool_attended'
     WHERE supabase_id = $1`,
    [student],
  );
  const isSaved = (id: string) => saved.some(({ entity }) => entity === id);
  // Without an answer about the high school there is no home state, and isWithin then lets
  // colleges of all states pass.
  const home = filters.proximity ? zip[0]?.state : null;

  // The order of the texts given to rankOf is the order of the results: a hit in the name ranks 0,
  // in the city 1, in the state code 2, in the majors 3 and up. So for "art" a college with Art in
  // its name comes before one that merely teaches it. The sort is stable, so equal ranks keep the
  // order of the query, and the cut to 25 must stay after filter and sort or better hits could be
  // lost.
  const colleges = schools
    .map(({ payload }) => ({ payload, majors: majorsOf(payload) }))
    .map((college) => ({
      ...college,
      rank: rankOf(term, [college.payload.NAME, college.payload.CITY, college.payload.STATE_CODE, ...college.majors]),
    }))
    .filter(({ payload, rank }) => rank !== null && isWithin(payload, filters, home))
    .sort((one, other) => (one.rank ?? 0) - (other.rank ?? 0))
    .slice(0, 25)
    .map(({ payload, majors }) => ({
      id: String(payload.INUN_ID),
      entity_id: String(payload.INUN_ID),
      entity_type: 'school',
      isSaved: isSaved(String(payload.INUN_ID)),
      images: payload.IMAGE_URLS ? String(payload.IMAGE_URLS).split(',') : [],
      name: payload.NAME,
      city: payload.CITY,
      state_code: payload.STATE_CODE,
      control: String(payload.CONTROL),
      acceptance_rate: payload.ACCEPTANCE_RATE,
      school_website_url: String(payload.URL_ADDRESS),
      student_count: Number(payload.EN_TOT_UG_N),
      campus_setting: settings[String(payload.CMPS_SETTING)],
      majors: majors.slice(0, 6),
    }));

  // what narrows colleges says nothing about programs: they show only while nothing is narrowed
  const isNarrowed = Object.values(filters).some((filter) => filter !== null && filter !== false);
  // Here the rank serves as a yes or no, so programs keep the order of the query, and they follow
  // the colleges in the answer.
  const offered = isNarrowed
    ? []
    : providers
        .filter(
          ({ payload }) =>
            rankOf(term, [payload.name, payload.institution_type, ...payload.programs.map(({ name }) => name)]) !==
            null,
        )
        .map(({ payload }) => ({
          id: payload.provider_id,
          entity_id: payload.provider_id,
          entity_type: 'institution',
          isSaved: isSaved(payload.provider_id),
          images: payload.media_gallery.media.flatMap((item) =>
            'media_file' in item && item.media_file?.mime === 'image/jpeg' ? [item.media_file.url] : [],
          ),
          name: payload.name,
          ...(payload.location?.physical_location && {
            city: payload.location.physical_location.city,
            state_code: payload.location.physical_location.state,
          }),
        }));

  // LIMIT 1 matters: a subquery used as a value fails in Postgres when it finds more than one row.
  const { rows: prompts } = await database.query<PromptHit & { domain: string }>(
    `SELECT p.*, (SELECT user_response->>'reaction' FROM user_prompts u
                  WHERE u.prompt_id = p.prompt_id AND u.supabase_id = $1 LIMIT 1) AS reaction
     FROM prompts_json p WHERE domain IN ('Academic', 'Career') AND status = 'PUBLISHED'`,
    [student],
  );
  // Common careers are searched too, so a job's name can find the major that leads to it. The
  // empty fallback keeps String from writing "undefined", which a term such as "und" would match.
  const hits = prompts.filter(
    ({ prompt_text, primary_category, prompt_payload }) =>
      rankOf(term, [prompt_text, primary_category, String(prompt_payload.common_careers ?? '')]) !== null,
  );

  return {
    cached: false,
    fromFallback: false,
    search_term: term,
    data: {
      institutions: [...colleges, ...offered],
      majors: hits
        .filter(({ domain }) => domain === 'Academic')
        .map((hit) => ({ ...promptResult(hit), type: 'major', commonCareers: hit.prompt_payload.common_careers })),
      careers: hits
        .filter(({ domain }) => domain === 'Career')
        .map((hit) => ({
          ...promptResult(hit),
          type: 'career',
          startingSalary: hit.prompt_payload.wage_score,
          jobMarket: hit.prompt_payload.industry_growth,
        })),
    },
  };
}

/** An absent value is left out: readers take a null for a fault. */
function promptResult(hit: PromptHit) {
  // JSON.stringify drops keys that are undefined but writes null, hence the fallbacks to
  // undefined.
  return {
    id: hit.prompt_id,
    prompt_id: hit.prompt_id,
    prompt_text: hit.prompt_text,
    primary_category: hit.primary_category,
    image: hit.prompt_payload.remote_media_url,
    tiko_hint: hit.tiko_hint ?? undefined,
    lesson_id: hit.lesson_strapi_document_id ?? undefined,
    reaction: hit.reaction ?? undefined,
  };
}

/**
 * The labels follow the order of academicAreas, which decides both the rank of a hit among the
 * majors and which six are shown.
 */
const majorsOf = (payload: SchoolPayload) =>
  academicAreas
    .flatMap((area) => Object.entries(programs[area]))
    .filter(([program]) => payload[`ACADEMICS_${program}`])
    .map(([, label]) => label);

/** How early in the list of texts all words of the term begin a word; null when they don't. */
function rankOf(term: string, texts: string[]): number | null {
  // Punctuation at either end of the term leaves empty strings, which are dropped. A term of
  // nothing but punctuation has no words left, so it fits the first text and ranks 0.
  const words = term.toLowerCase().split(/\W+/).filter(Boolean);
  // All words must be found in the same text, in any order: "bos coll" fits "Boston College", but
  // not a city of Boston next to a major called College Teaching.
  const place = texts.findIndex((text) => {
    const found = text.toLowerCase().split(/\W+/);
    return words.every((word) => found.some((one) => one.startsWith(word)));
  });
  // 0 is the best rank and also falsy, so callers must compare with null.
  return place === -1 ? null : place;
}

/**
 * A filter that is absent, null or an empty list lets the school pass; those that are set must all
 * hold.
 */
function isWithin(
  payload: SchoolPayload,
  filters: NonNullable<SearchRequest['filters']>,
  home?: string | null,
): boolean {
  const { college_size: size, states, selectivity, campus_setting, control } = filters;
  // An undefined count becomes NaN, which fails both comparisons, so such a school drops out once
  // a size is asked for.
  const students = Number(payload.EN_TOT_UG_N);
  // The rate is stored as a fraction and the filter is in percent: 0.15 becomes 15 and passes a
  // selectivity of 20.
  const percent = payload.ACCEPTANCE_RATE * 100;
  return (
    (!size || (students >= size[0] && students <= size[1])) &&
    (!states?.length || states.includes(payload.STATE_CODE)) &&
    // the last step of the scale means the schools that admit most of those who apply
    (!selectivity || (selectivity === 75 ? percent > 60 : percent <= selectivity)) &&
    (!campus_setting?.length || campus_setting.includes(settings[String(payload.CMPS_SETTING)] ?? '')) &&
    (!control || payload.CONTROL === control) &&
    (!home || payload.STATE_CODE === home)
  );
}
