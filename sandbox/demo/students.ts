/*
 * Writes the database rows that take a demo student from sign-up to a given state. Every state
 * gets a profile, and "new" ends there. The others get matches, saved schools and answers, all
 * built around one draw of schools, and then swiped feed cards; a senior also gets tasks and
 * habits. One `now` is handed through all steps, so their dates fit together. The updates rely on
 * rows made at sign-up and change nothing where those are absent.
 */
import type { PGlite, Transaction } from '@electric-sql/pglite';
import { type Answers, fitStudent } from './fitStudent.ts';
import { addHabits } from './habits.ts';
import { insertRows } from './insertRows.ts';
import { firstOddId } from './oddSchools.ts';
import { olderAnswers } from './olderAnswers.ts';
import { questionId } from './onboardingQuestions.ts';
import type { ProviderPayload } from './providers.ts';
import { Random } from './Random.ts';
import { enrollmentYear } from './requirements.ts';
import type { SchoolPayload } from './schools.ts';

/**
 * How far a student has come: "new" has just signed up, "exploring" has answered the questionnaire and looked around,
 * "applying" is a senior with a list, deadlines and tasks.
 */
export const studentStates = ['new', 'exploring', 'applying'] as const;
/**
 * bringToState compares with "new" and "applying" only, so a state added to the list would be
 * treated like "exploring" until it gets a branch.
 */
export type StudentState = (typeof studentStates)[number];

/**
 * The id is both the key in users and the supabase_id of the other rows. hasOlderAnswers has no
 * effect on a "new" student, for whom no answers are written.
 */
type DemoStudent = {
  id: string;
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  state: StudentState;
  /** Answered the questionnaire with an earlier version. */
  hasOlderAnswers?: boolean;
};

/** Ready to sign in with, by phone or e-mail; the numbers are of the range kept free for fiction. */
export const readyMadeStudents: DemoStudent[] = [
  student(1, 'Nia', 'Brooks', 'new'),
  student(2, 'Mateo', 'Alvarez', 'exploring'),
  student(3, 'Hana', 'Lindqvist', 'applying'),
  { ...student(4, 'Ivy', 'Okoro', 'exploring'), hasOlderAnswers: true },
];

/**
 * The number must be a single digit, as it fills the last place of the id and of the phone number;
 * 10 would make the id too long for a UUID. The e-mail uses the first name alone, so first names
 * must differ. readyMadeStudents calls this above its declaration, which works because function
 * declarations are hoisted.
 */
function student(number: number, firstName: string, lastName: string, state: StudentState): DemoStudent {
  return {
    id: `5eed0000-0000-4000-8000-00000000000${number}`,
    firstName,
    lastName,
    email: `${firstName.toLowerCase()}@students.novari.test`,
    phone: `+1219555010${number}`,
    state,
  };
}

/**
 * Brings a student who has just signed up into a state. The welcome (a feed, checklists, a progress row) is there
 * already; here come a profile, answers, matches and saved schools.
 */
export async function bringToState(
  database: PGlite | Transaction,
  student: DemoStudent,
  now = new Date(),
): Promise<void> {
  const { id, state, hasOlderAnswers } = student;
  await writeProfile(database, student, now);
  if (state === 'new') return;

  const isSenior = state === 'applying';
  const random = new Random(`${id} ${state}`);
  // The odd schools, with ids from firstOddId up, are left out. The fixed order matters because
  // the draws below pick from this list, and without ORDER BY the database may return rows in any
  // order.
  const { rows: schools } = await database.query<{ payload: SchoolPayload }>(
    'SELECT payload FROM schools_json WHERE inun_id < $1 ORDER BY id',
    [firstOddId],
  );
  const { rows: providers } = await database.query<{ payload: ProviderPayload }>(
    "SELECT payload FROM institution_providers_json WHERE id NOT LIKE 'odd-%' ORDER BY id",
  );
  // A senior gets eleven schools, others seven. This order decides everything that follows: which
  // are saved, which is the favorite and how old each match is.
  const chosen = random.some(schools, isSenior ? 11 : 7).map(({ payload }) => payload);
  // The saved schools are the first of the chosen ones, and the matches below rely on that when
  // they compare the index with saved.length.
  const saved = chosen.slice(0, isSenior ? 6 : 2);
  const provider = random.pick(providers).payload;
  // The first saved school is the favorite named in the answers, so the table must hold at least
  // one school. The reasons for matches are worked out from these answers, even if older ones
  // replace some of them when stored.
  const answers = answersOf(saved[0] as SchoolPayload, now, isSenior);
  const daysAgo = (days: number) => daysBefore(now, days);

  // Both lists go by the position of a saved school. A senior has six, so the fifth and sixth have
  // null progress, and the sixth has no chance either.
  const progress = ['In Progress', 'In Progress', 'Applied', 'Accepted'];
  const chance = ['Reach', 'Target', 'Safety', 'Target', 'Wild Card'];
  // Matches and saved schools must tell the same story: the provider counts as saved only for a
  // senior, and only then joins saved_schools, in last place. There, a check for INUN_ID or
  // provider_id tells the two kinds apart, and the other id is null. Scores run 5, 4, 3 and then
  // null. Each match or saved school is a day older than the one before it, apart from the
  // provider's match at three days. Older answers are spread last, so they win over current ones
  // with the same key.
  await insertRows(database, {
    matched_schools: [
      ...chosen.map((school, index) => ({
        inun_id: school.INUN_ID,
        provider_id: null,
        saved: index < saved.length,
        // the back end can't always tell why
        why_you_matched: index === chosen.length - 1 ? null : fitStudent(school, answers)?.reasons,
        created_at: daysAgo(index + 1),
      })),
      {
        inun_id: null,
        provider_id: provider.provider_id,
        saved: isSenior,
        why_you_matched: [{ category: 'career', reason: provider.description, score: 0.8 }],
        created_at: daysAgo(3),
      },
    ].map((match) => ({
      ...match,
      id: random.uuid(),
      supabase_id: id,
      revealed: true,
      dismissed: false,
      updated_at: match.created_at,
    })),
    saved_schools: [...saved, ...(isSenior ? [provider] : [])].map((entity, index) => ({
      id: random.uuid(),
      supabase_id: id,
      inun_id: 'INUN_ID' in entity ? entity.INUN_ID : null,
      provider_id: 'provider_id' in entity ? entity.provider_id : null,
      deleted: false,
      source: index === 0 ? 'ONBOARDING' : 'MATCHES',
      notes: index === 1 ? 'Loved the library. Ask about the music dorm!' : null,
      reasons: index === 1 ? ['setting', 'student_body'] : null,
      score: index < 3 ? 5 - index : null,
      application_status:
        isSenior && 'INUN_ID' in entity ? { progress: progress[index] ?? null, chance: chance[index] } : null,
      created_at: daysAgo(index + 1),
      updated_at: daysAgo(index),
    })),
    user_onboarding_answers: Object.entries({
      ...answers,
      ...(hasOlderAnswers && olderAnswers),
    }).map(([key, answer]) => ({
      id: random.uuid(),
      supabase_id: id,
      question_id: questionId(key),
      answer_value: { answer },
    })),
  });

  await swipeCards(database, id, { seen: isSenior ? 30 : 12, saved: saved.length }, now);
  if (!isSenior) return;
  // The cast promises two schools; startTasks reads the id of both.
  await startTasks(database, id, saved as [SchoolPayload, SchoolPayload], random, now);
  await addHabits(database, id, now);
}

/**
 * Counts days of 24 hours and gives UTC text. A negative number of days leads into the future,
 * which startTasks uses for due dates.
 */
const daysBefore = (now: Date, days: number) => new Date(now.getTime() - days * 86_400_000).toISOString();

async function writeProfile(
  database: PGlite | Transaction,
  { id, firstName, lastName, email, phone, state }: DemoStudent,
  now: Date,
): Promise<void> {
  const isSenior = state === 'applying';
  // The keys go into the SQL as column names, so each must be a column of users. The year of birth
  // is 17 or 16 years back, in step with the graduation year in answersOf.
  const profile = {
    id,
    first_name: firstName,
    last_name: lastName,
    full_name: `${firstName} ${lastName}`,
    email,
    phone,
    dob: `${now.getUTCFullYear() - (isSenior ? 17 : 16)}-05-14`,
    information_consent: isSenior,
    sms_verification: true,
    user_type: 'phone',
  };
  // the profile itself is there since the sign-up
  const columns = Object.keys(profile).join(', ');
  // jsonb_populate_record turns the JSON into a row of users, which converts text to the column
  // types, such as the date of birth. The same column list on both sides pairs the values, and
  // columns outside it keep what they have.
  await database.query(
    `UPDATE users SET (${columns}) = (SELECT ${columns} FROM jsonb_populate_record(NULL::users, $1)) WHERE id = $2`,
    [JSON.stringify(profile), id],
  );
}

/** The first cards of the feed have been answered. */
async function swipeCards(
  database: PGlite | Transaction,
  id: string,
  { seen, saved }: { seen: number; saved: number },
  now: Date,
): Promise<void> {
  // Touches cards up to place `seen` and sets each one five hours before the next: with 12 seen,
  // card 2 moves back 50 hours and card 12 not at all. Ids divisible by 7 are disliked, and that
  // test comes first, so 91 is disliked although 13 divides it too. Cards of other types than the
  // three listed are viewed without a reaction. IS NOT DISTINCT FROM gives them false where =
  // would give null.
  await database.query(
    `UPDATE user_prompts SET created_at = user_prompts.created_at - ($2::int - sort_order) * interval '5 hours', viewed = true, reacted = reaction IS NOT NULL, user_deleted = reaction IS NOT DISTINCT FROM 'NOT_IMPORTANT',
       user_response = CASE WHEN reaction IS NOT NULL THEN jsonb_build_object('reaction', reaction, 'actionTime', $3::bigint) END
     FROM (SELECT prompt_id, CASE WHEN prompt_type NOT IN ('image', 'career', 'video') THEN NULL
             WHEN prompt_id % 7 = 0 THEN 'NOT_IMPORTANT' WHEN prompt_id % 13 = 0 THEN 'EXTRA_IMPORTANT'
             ELSE 'IMPORTANT' END AS reaction FROM prompts_json) AS choice
     WHERE choice.prompt_id = user_prompts.prompt_id AND supabase_id = $1 AND sort_order <= $2`,
    [id, seen, now.getTime() - 86_400_000],
  );
  // The || replaces just these two keys and keeps the rest of the progress.
  await database.query(
    `UPDATE user_global_progress SET progress = progress || jsonb_build_object('prompts_swiped', $2::int, 'schools_saved', $3::int)
     WHERE supabase_id = $1`,
    [id, seen, saved],
  );
}

/** Tasks of the student's own, and a beginning in each checklist. */
async function startTasks(
  database: PGlite | Transaction,
  id: string,
  [first, second]: [SchoolPayload, SchoolPayload],
  random: Random,
  now: Date,
): Promise<void> {
  // The sign is turned round, so inDays(6) is six days ahead and inDays(-1) is yesterday, which
  // makes the test scores overdue. The slice keeps only the date.
  const inDays = (days: number) => daysBefore(now, -days).slice(0, 10);
  const own = {
    [random.uuid()]: toOwnTask('Book a campus tour', first, { due_date: inDays(6), expected_effort: 1 }, 1),
    [random.uuid()]: toOwnTask('Draft the "Why us?" essay', first, { due_date: inDays(20), expected_effort: 3 }, 2),
    [random.uuid()]: toOwnTask('Send my test scores', second, { due_date: inDays(-1), expected_effort: 2 }, 3),
  };
  // Merges by key, so tasks already in this checklist stay.
  await database.query(
    `UPDATE user_checklists SET task_status = task_status || $2::jsonb WHERE supabase_id = $1 AND checklist_id = 'my-own'`,
    [id, JSON.stringify(own)],
  );
  // the first task of each checklist is done
  await database.query(
    `UPDATE user_checklists SET checklist_started_at = $2::text::timestamptz, task_status = jsonb_set(task_status,
       ARRAY[checklist_id || '-1'], jsonb_build_object('completed', true, 'completed_at', $2::text, 'order', 1))
     WHERE supabase_id = $1 AND task_status ? (checklist_id || '-1')`,
    [id, daysBefore(now, 4)],
  );
}

/** A task that the student has added, for one of their schools. */
const toOwnTask = (title: string, { INUN_ID }: SchoolPayload, details: object, order: number) => ({
  custom_title: title,
  school_inun: INUN_ID,
  tag: 'Application',
  completed: false,
  completed_at: null,
  order,
  ...details,
});

/** The questionnaire as the app stores it. */
function answersOf(favorite: SchoolPayload, now: Date, isSenior: boolean): Answers {
  // bringToState stores one row per key and finds its question with questionId, so a new key needs
  // a question there. A senior graduates in the current enrollment year, others one year later.
  return {
    user_type_selection: 'hs_student',
    graduation_year: enrollmentYear(now) + (isSenior ? 0 : 1),
    exploring_currently: ['colleges', 'gap_year_programs'],
    exploring_progress: {
      colleges: isSenior ? 3 : 2,
      jobs: 0,
      workforce_training: 0,
      career_pathways: 0,
      extracurriculars: 0,
      summer_programs: 0,
      scholarships: 0,
    },
    zip_code: '47649',
    highschool_attended: { id: 20, full_name: 'Elm Fork High School', city: 'Elm Fork', state: 'IN', ceeb: '150020' },
    how_do_you_identify: {
      gender: { id: 4, code: 'ns', gender: 'Prefer not to say' },
      race_ethnicity: { id: 8, code: 'multi_racial', raceEthnicity: 'Multi-Racial' },
    },
    academic_interests: ['art', 'computerscience', 'naturalsciences'],
    criteria_interests: ['campus', 'social', 'career'],
    identity_classification: ['first_gen'],
    campus_setting: ['urban', 'college_town'],
    size_of_school_range: ['<1,000', '15,000+'],
    school_proximity: { type: 'openToWherever' },
    international_program: false,
    onboarding_financial_need: 'IMPORTANT',
    unweighted_gpa: { numerator: '3.6', denominator: '4' },
    know_if_colleges_applying_to: [
      {
        id: favorite.INUN_ID,
        ipeds_id: 0,
        inum_id: favorite.INUN_ID,
        name: favorite.NAME,
        short_name: favorite.NOVARI_NAME_SHORT,
      },
    ],
    finish_onboarding: true,
  };
}
