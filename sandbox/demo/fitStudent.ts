import { zipToState } from '../../src/core/targeting/zipToState.ts';
import { type AcademicArea, programs } from './programs.ts';
import type { SchoolPayload } from './schools.ts';
import { stateCenters } from './schoolTable.ts';
import { withArticle } from './withArticle.ts';

/** A student's answers by question, as the app stores them. */
export type Answers = Record<string, unknown>;

/** `reasons` are those that a student reads. The better a school fits, the higher its `score`. */
export type Fit = { score: number; reasons: { category: string; reason: string; score: number }[] };

/** The demo's schools stand about the middle of their state: who wants to stay close gets the states around, too. */
const NEIGHBORHOOD = 250;

const settings: Record<string, { code: string; text: string }> = {
  small: { code: 'college_town', text: 'a real college town' },
  subrb: { code: 'suburban', text: 'a calm suburb close to a city' },
  urban: { code: 'urban', text: 'the middle of a city' },
  rural: { code: 'rural', text: 'lots of nature' },
};

/** How well a school fits what the student has answered; null when it lies where she doesn't want to go. */
export function fitStudent(school: SchoolPayload, answers: Answers): Fit | null {
  const name = school.NOVARI_NAME_SHORT;
  const fit: Fit = { score: 0, reasons: [] };
  const speakFor = (category: string, weight: number, reason: string) => {
    fit.score += weight;
    fit.reasons.push({ category, reason, score: weight / 10 });
  };

  const place = answers.school_proximity as {
    type?: string;
    distanceMiles?: number;
    states?: { name: string }[];
  } | null;
  if (place?.type === 'mapPick') {
    if (!place.states?.some((state) => state.name === school.STATE_CODE)) return null;
    speakFor('location', 9, `You would like to study in ${school.STATE_CODE}, and that is where ${name} is.`);
  }
  const home = homeOf(answers);
  if (place?.type === 'closeToHome' && home) {
    const miles = milesBetween(home, school);
    if (miles > Math.max(NEIGHBORHOOD, place.distanceMiles ?? 0)) return null;
    if (home === school.STATE_CODE) {
      speakFor('location', 9, `You want to stay close to home, and ${name} is in your own state.`);
    } else fit.score += 5 - miles / 100;
  }

  const setting = settings[String(school.CMPS_SETTING)];
  if (setting && listOf(answers.campus_setting).includes(setting.code)) {
    speakFor('setting', 8, `You are looking for the right place to live, and ${name} offers ${setting.text}.`);
  }
  const subjects = listOf(answers.academic_interests)
    .flatMap((area) => Object.entries(programs[area as AcademicArea] ?? {}))
    .filter(([program]) => school[`ACADEMICS_${program}`])
    .map(([, title]) => title);
  if (subjects.length > 0) {
    const examples = [...new Set([subjects[0], subjects.at(-1)])].join(' and ');
    speakFor('academics', 7, `Of the subjects that you like, ${name} teaches ${examples}.`);
  }
  if (isOfSize(Number(school.EN_TOT_UG_N), listOf(answers.size_of_school_range))) {
    const students = Number(school.EN_TOT_UG_N).toLocaleString('en-US');
    speakFor('size', 5, `It has the size that you like: ${students} undergraduates.`);
  }
  speakFor(
    'career',
    1,
    `Many of its graduates work as ${withArticle(String(school.COMMON_PATHS_1 ?? 'professional'))}.`,
  );
  return { ...fit, reasons: fit.reasons.slice(0, 3) };
}

const listOf = (answer: unknown): string[] => (Array.isArray(answer) ? answer : []);

/** The state that a student lives in. */
function homeOf({ highschool_attended: school, zip_code: zip }: Answers): string | undefined {
  return (school as { state?: string } | null)?.state?.toUpperCase() ?? zipToState(String(zip ?? ''))?.[1];
}

function milesBetween(home: string, { LATITUDE, LONGITUDE }: SchoolPayload): number {
  const [latitude, longitude] = stateCenters[home] ?? [39.8, -98.6];
  const north = (Number(LATITUDE) - latitude) * 69;
  const east = (Number(LONGITUDE) - longitude) * 69 * Math.cos((latitude * Math.PI) / 180);
  return Math.hypot(north, east);
}

/** The range is two labels such as "1,000 - 4,999"; the whole scale is nobody's wish. */
function isOfSize(students: number, [low, high]: string[]): boolean {
  if (!low || !high || (low === '<1,000' && high === '15,000+')) return false;
  const numbersIn = (label: string) => label.match(/[\d,]+/g)?.map((number) => Number(number.replace(',', ''))) ?? [];
  const least = low.startsWith('<') ? 0 : (numbersIn(low)[0] ?? 0);
  const most = high.endsWith('+') ? Number.POSITIVE_INFINITY : (numbersIn(high).at(-1) ?? 0);
  return students >= least && students <= most;
}
