/*
 * Turns each row of schoolTable into a demo school with a flat payload of figures, texts and
 * flags. Most figures follow from the row's acceptance rate, with some spread added by a Random
 * made from the school's name. That one object is drawn from in the order of the code, also inside
 * backgrounds, so adding or moving a draw can change the values after it. The text of ABOUT_US has
 * a Random of its own and stays out of that order.
 */
import { schoolPhoto, website } from './media.ts';
import { type AcademicArea, academicAreas, programs } from './programs.ts';
import { Random } from './Random.ts';
import { type SchoolEntry, schoolTable, stateCenters } from './schoolTable.ts';

/**
 * Values are flat, which is why the photo addresses are joined with commas. The Record part lets
 * buildSchool add keys made at run time, such as COMMON_PATHS_1, while the named keys keep their
 * exact types.
 */
export type SchoolPayload = Record<string, string | number | boolean | null> & {
  INUN_ID: number;
  NAME: string;
  NOVARI_NAME_SHORT: string;
  CITY: string;
  STATE_CODE: string;
  ACCEPTANCE_RATE: number;
  PRIMARY_HEX_CODE: string;
  SECONDARY_HEX_CODE: string;
};

/**
 * inunId and payload.INUN_ID come from the same argument of buildSchool and must stay equal.
 * buildSchool leaves missingPhotos unset.
 */
export type School = {
  inunId: number;
  entry: SchoolEntry;
  payload: SchoolPayload;
  areas: AcademicArea[];
  /** Numbers of photos that nobody has taken. */
  missingPhotos?: number[];
};

/**
 * The pool from which buildSchool draws a school's areas. It asks for six outside universities,
 * but technical lists five, art two and music one, so those pools are shorter than the request.
 */
const strengths: Record<SchoolEntry['kind'], AcademicArea[]> = {
  university: academicAreas,
  college: ['humanities', 'socialsciences', 'naturalsciences', 'art', 'education', 'mathematics', 'communications'],
  technical: ['engineering', 'computerscience', 'mathematics', 'naturalsciences', 'business'],
  art: ['art', 'communications'],
  music: ['art'],
};

/**
 * These phrases are set into sentences after "in" and "Picture", so they start in lower case and
 * have no full stop. The same goes for characters, which follow "is".
 */
const settings = {
  small: 'a friendly college town where most things are a ten-minute walk away',
  subrb: 'a leafy suburb with a train into the city every half hour',
  urban: 'the middle of the city, with internships and good noodles around the corner',
  rural: 'the countryside, where the trails start right behind the dorms',
};

const characters = {
  university: 'a place with room for every kind of student',
  college: 'a close-knit college where professors know your name by the second week',
  technical: 'a hands-on school where students build things from the first semester',
  art: 'a studio school where your portfolio grows every week',
  music: 'a small conservatory where there is always somebody practicing next door',
};

const traditions = [
  'On the first snow day, classes pause for an hour and the whole campus builds snowmen shaped like the mascot.',
  'Every spring, students race home-made boats across the campus pond. Most of them sink.',
  'The library cat has its own student ID and, so far, a spotless attendance record.',
  'Before finals, the dean flips pancakes for everybody at midnight.',
  'First-years plant a tree in their first week and get to visit it at graduation.',
  'The bell tower plays requests on Fridays. The record is eleven pop songs in a row.',
  'There is a secret slide in the student center. Everybody knows where it is.',
  'Once a year, students and professors swap places for a day.',
];

/**
 * Three jobs for each area. buildSchool wants five from the areas of a school, and a music school,
 * with art alone, has just three to offer.
 */
const careers: Record<AcademicArea, string[]> = {
  art: ['Graphic designer', 'Museum educator', 'Animator'],
  business: ['Financial analyst', 'Marketing manager', 'Startup founder'],
  communications: ['Journalist', 'Podcast producer', 'Public relations specialist'],
  computerscience: ['Software developer', 'Data scientist', 'Security analyst'],
  education: ['Elementary school teacher', 'School counselor', 'Curriculum designer'],
  engineering: ['Mechanical engineer', 'Civil engineer', 'Product designer'],
  health: ['Registered nurse', 'Physical therapist', 'Nutritionist'],
  humanities: ['Editor', 'Translator', 'Nonprofit manager'],
  mathematics: ['Statistician', 'Actuary', 'Operations researcher'],
  naturalsciences: ['Lab scientist', 'Park ranger', 'Environmental consultant'],
  socialsciences: ['Social worker', 'Policy analyst', 'Urban planner'],
};

/**
 * The id is passed apart from the entry, so the same entry can be built under another number. Only
 * the ids and photo addresses differ then, as the draws depend on the entry.
 */
export function buildSchools(): School[] {
  return schoolTable.map((entry) => buildSchool(entry, entry.inunId));
}

/**
 * Works out the figures that several fields share, then the payload, and last adds career paths
 * and programs to that same payload object.
 */
export function buildSchool(entry: SchoolEntry, inunId: number): School {
  const random = new Random(entry.name);
  const areas = random.some(strengths[entry.kind], entry.kind === 'university' ? random.between(7, 11) : 6);
  // A state without a center falls back to a point near the middle of the contiguous United
  // States. The payload then shifts the point a little, so that schools of one state don't sit on
  // top of each other.
  const [latitude, longitude] = stateCenters[entry.state] ?? [39.8, -98.6];
  // Acceptance is a fraction, so this is one too: 0.2 accepted gives 0.8. The scores, graduation,
  // retention and earnings all rise with it.
  const selective = 1 - entry.acceptance;
  // Rounded before the last factor, so the score is a multiple of ten: 0.8 gives 132.8, then 133,
  // then 1330. The payload spreads that to 1260 and 1420.
  const sat = Math.round(96 + selective * 46) * 10;
  const act = Math.round(19 + selective * 14);
  // For 0.8 this is 0.796 before the random part. The cap of 0.95 lies below the 0.98 of
  // GRS_BACH_TOT_P, which adds 0.08, so the four-year rate stays under the total.
  const graduation = Math.min(0.95, 0.38 + selective * 0.52 + random.share(-0.04, 0.04));
  // Whole thousands: 0.8 gives 20.8, so 59000, or 68000 with engineering among the areas.
  const earnings = 38000 + Math.round(selective * 26 + (areas.includes('engineering') ? 9 : 0)) * 1000;
  // Drawn here although the payload uses it much later; moving it into the literal would change
  // the order of draws.
  const isTestOptional = random.chance(0.6);
  // Public schools add 12 to 22 thousand to this for COTSON, private ones nothing. NET_PRICE is a
  // share of it, rounded to tens.
  const listPrice = entry.isPublic ? random.between(21, 31) * 1000 : random.between(52, 84) * 1000;
  const isSmall = entry.students < 3000;
  const site = website(entry.short);

  // The fields are evaluated from top to bottom, so their order is also the order of draws.
  // AP_RECD_1ST_N divides by at least 0.15, which keeps a very selective school from getting a
  // huge number: 2000 students at 0.05 count as at 0.15. Units differ: GRS rates are strings like
  // "0.796", RETENTION_FRSH_P is a whole percent. Music schools have null in the athletics fields.
  const payload: SchoolPayload = {
    INUN_ID: inunId,
    NAME: entry.name,
    INSTNM: entry.name,
    NOVARI_NAME: entry.name,
    NOVARI_NAME_SHORT: entry.short,
    CITY: entry.city,
    STATE_CODE: entry.state,
    LATITUDE: round(latitude + random.share(-0.6, 0.6)),
    LONGITUDE: round(longitude + random.share(-0.6, 0.6)),
    CMPS_SETTING: entry.setting,
    CONTROL: entry.isPublic ? '1' : '2',
    // one of them, in capitals, as the records come
    MASCOT_NAME: oneOf(entry.mascot).toUpperCase(),
    ABOUT_US: about(entry, new Random(`about ${entry.name}`)),
    FUNFACT_1: random.pick(traditions),
    IMAGE_URLS: [1, 2, 3, 4, 5].map((number) => schoolPhoto(inunId, number)).join(','),
    SCHOOL_IMAGE: schoolPhoto(inunId, 1),
    PRIMARY_HEX_CODE: entry.colors[0],
    SECONDARY_HEX_CODE: entry.colors[1],
    verified: entry.note === 'partner',
    fast_tracked: entry.note === 'partner',

    ACCEPTANCE_RATE: entry.acceptance,
    SAT1_COMP_25TH_P: sat - 70,
    SAT1_COMP_75TH_P: Math.min(1590, sat + 90),
    ACT_COMP_25TH_P: act - 2,
    ACT_COMP_75TH_P: Math.min(36, act + 3),
    TEST_BLIND: entry.state === 'CA' && entry.isPublic ? 'X' : null,
    FAIRTEST_OPTIONAL: isTestOptional ? 'X' : null,
    AP_RECD_1ST_N: Math.round((entry.students * random.share(0.9, 2.6)) / Math.max(entry.acceptance, 0.15)),
    MAIN_CALENDAR: random.pick(['SEM', 'SEM', 'SEM', 'QTR', 'TRI', '414']),

    EN_TOT_UG_N: entry.students,
    EN_TOT_FT_UG_N: Math.round(entry.students * random.share(0.82, 0.98)),
    EN_GENDER_WMN_P: entry.note === 'women' ? 1 : entry.note === 'men' ? 0 : random.share(0.42, 0.62),
    ...backgrounds(entry, random),

    GRS_BACH_4YR_P: graduation.toFixed(3),
    GRS_BACH_TOT_P: Math.min(0.98, graduation + 0.08).toFixed(3),
    RETENTION_FRSH_P: Math.min(98, Math.round(66 + selective * 31)),
    EARLY_MEDIAN_EARNINGS: earnings,
    MID_MEDIAN_EARNINGS: Math.round((earnings * random.share(1.6, 2)) / 100) * 100,
    JOB_SATISFACTION_RATE: Math.round(random.share(0.44, 0.83) * 100) / 100,

    NET_PRICE: Math.round((listPrice * random.share(0.34, 0.62)) / 10) * 10,
    CINSON: listPrice,
    COTSON: entry.isPublic ? listPrice + random.between(12, 22) * 1000 : listPrice,
    COTSOFF: listPrice + random.between(1, 4) * 1000,
    URL_ADDRESS_PRICE_CALC: `${site}/net-price`,

    HOUS_FRSH_POLICY: isSmall ? 'G' : random.pick(['G', 'P', 'N']),
    HOUS_REQ_YR: isSmall ? random.between(1, 4) : random.between(1, 2),
    RM_BD_D: random.between(98, 172) * 100,

    INTC_MEN: entry.kind === 'music' ? null : random.between(4, 16),
    INTC_WMN: entry.kind === 'music' ? null : random.between(5, 18),
    ATHLETICS_CONFERENCE: entry.kind === 'music' ? null : random.pick(conferences),
    ATHLETICS_DIVISION:
      entry.kind === 'music' ? null : `DIVISION ${isSmall ? 'III' : entry.students > 15000 ? 'I' : 'II'}`,

    URL_ADDRESS: site,
    URL_FACEBOOK: `${site}/facebook`,
    URL_INSTAGRAM: `${site}/instagram`,
    URL_LINKEDIN: random.chance(0.7) ? `${site}/linkedin` : null,
    URL_TWITTER: random.chance(0.4) ? `${site}/twitter` : null,
    URL_YOUTUBE: random.chance(0.6) ? `${site}/youtube` : null,
  };

  const paths = random.some(
    areas.flatMap((area) => careers[area]),
    5,
  );
  // Keys count from 1. If fewer than five paths were drawn, the remaining keys are absent, not
  // null.
  paths.forEach((path, index) => {
    payload[`COMMON_PATHS_${index + 1}`] = path;
  });
  // Goes through all areas, not just the school's own, so that a program that isn't offered is an
  // explicit false.
  for (const area of academicAreas) {
    for (const program of Object.keys(programs[area])) {
      // The chance is drawn only for the school's own areas, because && stops before it for the
      // others.
      payload[`ACADEMICS_${program}`] = areas.includes(area) && random.chance(isSmall ? 0.6 : 0.85);
    }
  }
  // the fast track names them as examples of what to search for
  if (payload.fast_tracked) Object.assign(payload, { ACADEMICS_ENGLISH: true, ACADEMICS_INTERNATIONALBUSINESS: true });
  return { inunId, entry, payload, areas };
}

/** "Red Foxes" → "Red Fox" */
function oneOf(mascots: string): string {
  // Changes the end of the last word only, and each step sees the result of the one before. "ies"
  // has to come before the plain "s": "Huskies" becomes "Husky", not "Huskie". "Eagles" loses just
  // its "s", and a name without such an ending stays as it is.
  return mascots
    .replace(/Geese$/, 'Goose')
    .replace(/ies$/, 'y')
    .replace(/(?<=x|ch)es$|s$/, '');
}

const conferences = [
  'Lakes & Pines Conference',
  'Harbor League',
  'Great Meadow Conference',
  'Copper Valley Conference',
];

/**
 * Joins an opening, a sentence for the note if there is one, and a closing with the number of
 * students.
 */
function about(entry: SchoolEntry, random: Random): string {
  const { name, short, mascot, kind, setting, note, students } = entry;
  const particular = {
    hbcu: 'As a historically Black university, it has been a home for bold ideas and proud alumni for generations.',
    hsi: 'More than a third of its students are Hispanic, and many are the first in their family to go to college.',
    women: 'It is a college for women, where every team captain, editor and lab lead is one.',
    men: 'It admits men as undergraduates and shares classes with its neighbors.',
    faith: 'It grew out of a faith community, and students of every belief are welcome.',
    partner: 'It works closely with Novari, so you can find out early whether it fits.',
  };
  // Rounded to hundreds, so 2349 reads "2,300". The fixed locale keeps the comma on every machine.
  const count = (Math.round(students / 100) * 100).toLocaleString('en-US');
  return [
    random.pick([
      `${name} is ${characters[kind]}. You will find it in ${settings[setting]}.`,
      `Picture ${settings[setting]}. That is where ${name} feels at home. It is ${characters[kind]}.`,
    ]),
    ...(note ? [particular[note]] : []),
    random.pick([
      `About ${count} undergraduates call themselves ${mascot}, and they will save you a seat.`,
      `Ask any of its ${count} students about their first week: most of them got lost, and most found a friend that way.`,
      `With ${count} undergraduates, ${short} is big enough for new faces and small enough to meet them twice.`,
    ]),
  ].join(' ');
}

/** Shares of all students that add up to 1. */
function backgrounds(entry: SchoolEntry, random: Random): Record<string, number> {
  // Only the proportions count; the weights needn't reach 100. A weight fixed by a note takes no
  // draw, so the note also affects the draws that follow in buildSchool.
  const weights: Record<string, number> = {
    EN_WHITE_NONHISPANIC_P: entry.note === 'hbcu' ? 4 : entry.note === 'hsi' ? 25 : random.between(38, 68),
    EN_BLACK_NONHISPANIC_P: entry.note === 'hbcu' ? 82 : random.between(4, 14),
    EN_HISPANIC_ETHNICITY_P: entry.note === 'hsi' ? 48 : random.between(5, 18),
    EN_ASIAN_NONHISPANIC_P: entry.note === 'hbcu' ? 1 : random.between(3, 18),
    EN_NATIVE_NONHISPANIC_P: 1,
    EN_ISLANDER_NONHISPANIC_P: entry.state === 'HI' ? 9 : 0.2,
    EN_MULTIRACE_NONHISPANIC_P: random.between(3, 7),
    EN_NONRES_ALIEN_P: random.between(2, 11),
    EN_RACE_ETHNICITY_UNKNOWN_P: random.between(1, 5),
  };
  const total = Object.values(weights).reduce((sum, weight) => sum + weight, 0);
  // If the weights total 99.2, one of 82 becomes 0.8266. Rounding each share can leave the sum a
  // few ten-thousandths off 1.
  return Object.fromEntries(Object.entries(weights).map(([name, weight]) => [name, round(weight / total)]));
}

/**
 * Four decimals, for coordinates and shares. As a const it exists only once the module has loaded,
 * so buildSchool can't be called before that.
 */
const round = (value: number) => Math.round(value * 10000) / 10000;
