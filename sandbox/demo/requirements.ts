/*
 * Invents the application requirements of each school: deadlines, essays, portals, fees and
 * recommendations. The acceptance rate and public or private control decide which rules apply, the
 * distance of a school's `inunId` from the first one picks the exceptions, and a `Random` made
 * from the school's name fills in the rest. Dates, portal and essays are worked out first, because
 * the final record copies from them, once flat and once inside `payload`. The current day comes in
 * as `today` and is not read from a clock here.
 */
import { Random } from './Random.ts';
import type { School } from './schools.ts';

/**
 * Used both for a school's own supplements and for the prompts of a portal. Portal prompts have
 * null for `forSchool` and `deadline`, as they belong to no single school.
 */
export type Essay = {
  id: number;
  documentId: string;
  title: string;
  prompt: string;
  word_count: number | null;
  character_count: number | null;
  deadline: string | null;
  forSchool: string | null;
  is_supplemental: boolean;
  requirement_type: 'required' | 'optional' | 'conditional';
  condition_detail: string | null;
  supplemental_slot: number;
};

type Portal = {
  id: number;
  documentId: string;
  portal_name: string;
  portal_deadline: null;
  /**
   * How many essays an applicant has to write, not how many are listed: State Apply has 2 here and
   * four entries in `application_essays`.
   */
  essay_count: number;
  application_essays: Essay[];
};

/** One main essay answers one of these, whatever school it is for. */
const portals: { name: string; chooses: number; prompts: string[] }[] = [
  {
    name: 'Common App',
    chooses: 1,
    prompts: [
      'Tell us about something small that matters a lot to you. How did it become important?',
      'Describe a time when a plan fell apart. What did you do next, and what stayed with you?',
      'When did you last change your mind about something you were sure of?',
      'Who made your life easier without being asked? What do you pass on because of it?',
      'What could you explain for an hour without notes, and why does it never bore you?',
      'Write about any topic you like. It may be an essay that you already have.',
    ],
  },
  {
    name: 'State Apply',
    chooses: 2,
    prompts: [
      'Describe how you have led a group, in school or anywhere else.',
      'What have you done to make your school or neighborhood a better place?',
      'Which subject do you love, and how have you followed it outside of class?',
      'What has been hard for you, and what helped?',
    ],
  },
];

/**
 * Each prompt is a function, so that the school's short name and mascot can be put into the text.
 * The mascot follows 'one of the', so it has to read as a group, as in 'one of the Gearbirds'.
 */
const supplements: [title: string, prompt: (school: string, mascot: string) => string, words: number][] = [
  ['Why us?', (school) => `Out of thousands of colleges, why ${school}? Be specific; we know about the brochure.`, 250],
  ['Community', (school) => `Which community are you part of, and what would you bring from it to ${school}?`, 250],
  [
    'Your major',
    () => 'How did you come to your intended field of study? If you are undecided, tell us what pulls you.',
    200,
  ],
  [
    'Roommate letter',
    (_, mascot) => `Write a short letter to your future roommate, one of the ${mascot} like you.`,
    300,
  ],
  [
    'A good question',
    () => 'Ask a question that you would like to spend four years on. No need to answer it yet.',
    150,
  ],
];

/**
 * Deadlines lie ahead of `today`, or a demo in spring would show only missed ones. A few schools differ, so that there is
 * something of everything: a first deadline that has just passed or comes this week, two portals or none, no fee known.
 */
export const buildRequirements = (schools: School[], today: Date) =>
  schools.map((school) => buildRequirement(school, school.inunId - (schools[0]?.inunId ?? 0), today));

/** From seniors down to freshmen: how many years after `today` each class applies. */
export const classes = [0, 1, 2, 3];

/**
 * `index` is the distance in `inunId` from the first school of the list, not the position. In a
 * list with gaps it skips numbers, and another first school shifts all the exceptions below.
 */
function buildRequirement({ inunId, entry, payload }: School, index: number, today: Date) {
  const random = new Random(`requirements of ${entry.name}`);
  const isSelective = entry.acceptance < 0.4;
  const isRolling = entry.acceptance > 0.85;
  // Only selective private schools offer early decision; all others that are not rolling get early
  // action. At 0.11 and private a school has `ed_1`, at 0.33 and public it has `ea_1`.
  const hasDecision = isSelective && !entry.isPublic;

  // The ranges keep rounds in order even though `dayAfter` may add up to 16 days: a first early
  // action drawn at day 40 lands by day 56, before the second can start at day 60. Rolling schools
  // have at most a priority date.
  const dates = {
    ea_1: isRolling || hasDecision ? null : dayAfter(today, random.between(18, 40)),
    ea_2: !isRolling && !hasDecision && random.chance(0.3) ? dayAfter(today, random.between(60, 75)) : null,
    ed_1: hasDecision ? dayAfter(today, random.between(12, 35)) : null,
    ed_2: hasDecision && random.chance(0.7) ? dayAfter(today, random.between(55, 70)) : null,
    priority: random.chance(0.4) ? dayAfter(today, random.between(45, 60)) : null,
    regular_deadline: isRolling ? null : dayAfter(today, random.between(80, 130)),
  };

  const first = hasDecision ? 'ed_1' : 'ea_1';
  // Moves the first deadline to six days ago at index 1, 5, 9 and so on; the next line moves it to
  // five days ahead at 3, 7, 11. The check for null keeps rolling schools without one. `addDays`
  // is used because `dayAfter` would push the date on to the 1st or 15th.
  if (dates[first] && index % 4 === 1) dates[first] = addDays(today, -6);
  if (dates[first] && index % 4 === 3) dates[first] = addDays(today, 5);

  const documentId = `requirements-${inunId}`;
  const portal = buildPortal(entry.isPublic && !isSelective ? 1 : 0);
  // No portal wins over two: index 22 fits both tests and gets none. The name hides the prompt
  // table of the same name inside this function, while `buildPortal` still reads the table.
  const portals = index % 9 === 4 ? [] : index % 5 === 2 ? [buildPortal(0), buildPortal(1)] : [portal];
  const supplemental = random.some(supplements, isSelective ? random.between(2, 4) : random.between(0, 1));
  // The slot decides how binding an essay is: the first two are required, the third is optional,
  // the fourth conditional. Slot 3 has to be tested before `slot > 1`, which would also match it.
  // Ids are `inunId` times ten plus the slot, so 6576 gives 65760, 65761 and so on.
  const essays: Essay[] = supplemental.map(([title, prompt, words], slot) => ({
    id: inunId * 10 + slot,
    documentId: `essay-${inunId}-${slot + 1}`,
    title,
    prompt: prompt(entry.short, entry.mascot),
    word_count: words,
    character_count: null,
    deadline: dates.regular_deadline,
    forSchool: entry.name,
    is_supplemental: true,
    requirement_type: slot === 3 ? 'conditional' : slot > 1 ? 'optional' : 'required',
    condition_detail: slot === 3 ? 'for scholarship applicants' : null,
    supplemental_slot: slot + 1,
  }));

  // Spread into the record and into its `payload`, so both show the same draws. A fee of 0 means
  // free, whereas null at index 5, 11, 17 means unknown.
  const facts = {
    enrollment_year: enrollmentYear(today),
    essay_type: portal.portal_name,
    supplemental_count: essays.length,
    app_fee_domestic: random.pick([0, 25, 40, 50, 65, 75]),
    app_fee_international: index % 6 === 5 ? null : random.pick([50, 75, 90]),
    counselor_rec: isSelective || random.chance(0.4),
    teacher_rec_count: isSelective ? 2 : random.between(0, 1),
    interview: random.pick(['Optional', 'Not offered', 'Recommended']),
    essay_optional: entry.acceptance > 0.8,
    rolling_deadline: isRolling,
  };

  // Inside `payload`, `regular_deadline` has to stay below `...dates`: it replaces the null of a
  // rolling school with an empty string.
  return {
    id: index + 1,
    requirement_id: documentId,
    strapi_document_id: documentId,
    inun_id: inunId,
    forschool: payload.NAME,
    status: 'PUBLISHED',
    ...facts,
    ...dates,
    ea_1_dt: dates.ea_1,
    ea_2_dt: dates.ea_2,
    ed_1_dt: dates.ed_1,
    ed_2_dt: dates.ed_2,
    rd_dt: dates.regular_deadline,
    rolling_dt: isRolling ? dayAfter(today, 200) : null,
    priority_dt: dates.priority,
    supplemental_essays: essays,
    nested_portal_essays: portals,
    payload: {
      id: index + 1,
      documentId,
      inun_id: inunId,
      school: payload.NAME,
      forSchool: payload.NAME,
      ...facts,
      ...dates,
      regular_deadline: dates.regular_deadline ?? '',
      app_portals: portals.map(({ id, portal_name }) => ({ id, portal: portal_name })),
      additional_deadlines: [],
      publishedAt: today.toISOString(),
      essays: { id: index + 1, application_portal: portal, supplemental_essays: essays },
    },
  };
}

function buildPortal(number: 0 | 1): Portal {
  const portal = portals[number] as (typeof portals)[number];
  return {
    id: number + 1,
    documentId: `portal-${number + 1}`,
    portal_name: portal.name,
    portal_deadline: null,
    essay_count: portal.chooses,
    application_essays: portal.prompts.map((prompt, slot) => ({
      id: (number + 1) * 100 + slot,
      documentId: `portal-essay-${number + 1}-${slot + 1}`,
      title: `${portal.name} prompt ${slot + 1}`,
      prompt,
      word_count: number === 0 ? 650 : 350,
      character_count: null,
      deadline: null,
      forSchool: null,
      is_supplemental: false,
      requirement_type: 'required',
      condition_detail: `choose ${portal.chooses} of ${portal.prompts.length}`,
      supplemental_slot: slot + 1,
    })),
  };
}

function addDays(today: Date, days: number): string {
  return new Date(today.getTime() + days * 86_400_000).toISOString().slice(0, 10);
}

/** Schools like the 1st and the 15th of a month. */
function dayAfter(today: Date, days: number): string {
  const date = new Date(Date.UTC(today.getUTCFullYear(), today.getUTCMonth(), today.getUTCDate() + days));
  // Ends after 16 steps at most, since every month has both days. From the 20th of a month with 30
  // days, 18 days lead to the 8th of the next, and the loop goes on to the 15th.
  while (date.getUTCDate() !== 1 && date.getUTCDate() !== 15) date.setUTCDate(date.getUTCDate() + 1);
  return date.toISOString().slice(0, 10);
}

/** When those start college who apply now. */
export const enrollmentYear = (today: Date) => today.getUTCFullYear() + (today.getUTCMonth() >= 6 ? 1 : 0);
