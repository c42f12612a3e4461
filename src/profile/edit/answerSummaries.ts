/*
 * Turns the stored onboarding profile into one short line for each question a student can edit.
 * EDITABLE_QUESTIONS is the way in: an item's `describe` picks its fields out of the profile and
 * leaves the wording to the helpers above it. Where there is nothing to show the result is
 * undefined, not an empty string, because the page puts its own words there with `??`. Stored
 * values may be missing or of an older shape, so the helpers check before they read.
 */
import {
  formatIdentificationForDisplay,
  type StoredIdentification,
} from '@/onboarding/questions/identification/identificationOptions';
import { academicsMap } from '@/services/onboarding/academicsMap';
import { getCriteriaTitles, getFitTitles, getIdentityTitles } from '@/services/onboarding/answerOptions';
import { financialDefinitions } from '@/services/onboarding/financialDefinitions';
import type { OnboardingProfile } from '@/services/onboarding/OnboardingProfile';

const campusSettings: Record<string, string> = {
  urban: 'Urban',
  suburban: 'Suburban',
  college_town: 'College Town',
  rural: 'Rural',
};

/** Answers of earlier versions; today's steps have labels of their own. */
const earlierNeeds: Record<string, string> = {
  NONE: "I don't need financial aid",
  THINKING: 'Thinking about it',
  LIGHT: 'Some financial aid needed',
  MODERATE: 'Moderate financial aid needed',
  STRONG: 'Strong financial aid needed',
};

/**
 * Null, undefined and anything else that isn't an array become an empty list. The items themselves
 * aren't checked: `Item` is the caller's claim.
 */
const listOf = <Item = string>(value: unknown): Item[] => (Array.isArray(value) ? value : []);
/**
 * Keeps the stored order and leaves out codes the table doesn't have: ['urban', 'x'] gives
 * ['Urban']. `Object.hasOwn` keeps inherited names such as 'constructor' from matching.
 */
const titlesIn = (table: Record<string, string>, codes: unknown) =>
  listOf(codes).flatMap((code) => (Object.hasOwn(table, code) ? [table[code] as string] : []));

const getCampusSettingTitles = (ids: unknown) => titlesIn(campusSettings, ids);

/** Up to two by name, more as a number. */
function summarize(titles: readonly string[], plural: string): string | undefined {
  // Two titles read "Art, Health Sciences"; a third turns the line into "3 areas selected".
  if (titles.length > 2) return `${titles.length} ${plural} selected`;
  // Joining an empty list gives '', which `||` turns into undefined.
  return titles.join(', ') || undefined;
}

type Place = { name: string; selected?: boolean };
/**
 * All fields are optional because the stored shapes differ; the function below tells them apart by
 * what is present.
 */
type Proximity = { type?: string; distanceMiles?: number; states?: Place[]; displayText?: string };

/** Where the student would like to study; earlier versions stored the text itself, or every state. */
function formatProximityForDisplay(value: Proximity | null | undefined): string | undefined {
  if (!value) return undefined;
  const { type, distanceMiles, states, displayText } = value;
  const names = (places: Place[]) => places.map(({ name }) => name).join(', ') || undefined;
  // Compared with undefined so that a distance of 0 still counts. Without a distance, the value
  // falls through to the last line.
  if (type === 'closeToHome' && distanceMiles !== undefined) return `Within ${distanceMiles} miles of home`;
  // The states of a map pick are all named, without a look at `selected`. An empty list ends here
  // as undefined, and `displayText` isn't asked.
  if (type === 'mapPick' && Array.isArray(states)) return names(states);
  if (type === 'openToWherever') return 'Open to anywhere';
  // Stored text comes first. Else the list may hold states that weren't chosen, so only the marked
  // ones are named: OR true and WA false give "OR".
  return displayText || names(listOf<Place>(states).filter(({ selected }) => selected === true));
}

function describeScores({ unweighted_gpa: gpa, sat_score, act_score }: OnboardingProfile): string | undefined {
  const [sat, act] = [sat_score?.sat?.sat_score, act_score?.act?.act_score];
  // `Number` gives 0 for '' and NaN for undefined, so neither makes a GPA part. A missing
  // denominator counts as 4: '3.8' reads "GPA: 3.8/4".
  const parts = [
    Number(gpa?.numerator) ? `GPA: ${gpa.numerator}/${gpa.denominator || 4}` : undefined,
    sat ? `SAT: ${sat}` : undefined,
    act ? `ACT: ${act}` : undefined,
  ];
  // Absent parts go before the join, so a separator stands only between two scores that exist.
  return parts.filter(Boolean).join(' | ') || undefined;
}

/**
 * The earlier codes are tried first, then the labels of today's steps; a value found in neither is
 * shown as it is stored.
 */
const describeNeed = (value: string | null | undefined) =>
  value
    ? (earlierNeeds[value] ?? financialDefinitions.find((step) => step.value === value)?.label ?? value)
    : undefined;

function describeSchools(value: unknown): string | undefined {
  const schools = listOf<{ name: string }>(value);
  // Unlike `summarize`, this counts from two schools on; a single one is named, and an empty list
  // gives undefined.
  return schools.length > 1 ? `${schools.length} schools selected` : schools[0]?.name;
}

/** The answers that a student can change, in the order of the page, each with a line that says what it is now. */
export const EDITABLE_QUESTIONS = [
  {
    id: 'graduate',
    title: 'Graduation Year',
    describe: ({ graduation_year: year }: OnboardingProfile) => (year ? String(year) : undefined),
  },
  {
    id: 'zipCode',
    title: 'Location & High School',
    // The ZIP code wins when both are stored; the country shows only without one.
    describe: ({ zip_code: zip, which_country_are_you_based_in: country }: OnboardingProfile) =>
      zip ? `ZIP: ${zip}` : country ? `Country: ${country}` : undefined,
  },
  { id: 'gpa', title: 'Academic Stats', describe: describeScores },
  {
    id: 'selectSchools',
    title: 'Schools Interested In',
    describe: (profile: OnboardingProfile) => describeSchools(profile.know_if_colleges_applying_to),
  },
  {
    id: 'whatDoYouWantToStudy',
    title: 'What to Study',
    describe: (profile: OnboardingProfile) => summarize(titlesIn(academicsMap, profile.academic_interests), 'areas'),
  },
  {
    id: 'whereYouWantToStudy',
    title: 'Where to Study',
    describe: (profile: OnboardingProfile) => formatProximityForDisplay(profile.school_proximity),
  },
  {
    id: 'campusSettings',
    title: 'Campus Settings',
    // Lists the settings by name, however many there are, instead of going over to a number.
    describe: (profile: OnboardingProfile) => getCampusSettingTitles(profile.campus_setting).join(', ') || undefined,
  },
  {
    id: 'sizeOfSchool',
    title: 'School Size',
    // Only a complete pair is a range: [1000, 5000] reads "1000 - 5000", while a list of any other
    // length counts as no answer.
    describe: ({ size_of_school_range: range }: OnboardingProfile) =>
      listOf(range).length === 2 ? listOf(range).join(' - ') : undefined,
  },
  {
    id: 'criteriaInterests',
    title: 'Search Criteria',
    describe: (profile: OnboardingProfile) =>
      summarize(getCriteriaTitles(listOf(profile.criteria_interests)), 'criteria'),
  },
  {
    id: 'interests',
    title: 'Interests & Identity',
    // Both lists are counted as one: two identity titles and one fit title read "3 interests
    // selected".
    describe: ({ identity_classification: identity, fit_classification: fit }: OnboardingProfile) =>
      summarize([...getIdentityTitles(listOf(identity)), ...getFitTitles(listOf(fit))], 'interests'),
  },
  {
    id: 'financialNeed',
    title: 'Financial Need',
    describe: (profile: OnboardingProfile) => describeNeed(profile.onboarding_financial_need),
  },
  {
    id: 'identification',
    title: 'How You Identify',
    describe: (profile: OnboardingProfile) =>
      formatIdentificationForDisplay((profile.how_do_you_identify ?? {}) as StoredIdentification),
  },
] as const;
