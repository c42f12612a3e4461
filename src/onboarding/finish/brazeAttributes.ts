/*
 * Translates the stored answers into attributes for the marketing service and sends them.
 * `setBrazeAttributes` has the whole profile mapped first, each answer by the entry for its
 * question in `brazeAttributeMap`, and then sends the results one by one. Throughout, `undefined`
 * means that nothing is sent, whereas `null` and an empty text are values and are passed on.
 */
import { zipToState } from '@/core/targeting/zipToState';
import { marketing } from '@/platform/marketing';
import type { MarketingAttribute } from '@/platform/marketing.types';
import type { OnboardingProfile } from '@/services/onboarding/OnboardingProfile';

type Answer = OnboardingProfile[string];
/**
 * One answer may give several attributes, so each mapper returns a record and not a single value.
 */
type Attributes = Record<string, MarketingAttribute | undefined>;

const asIs = (name: string) => (answer: Answer) => ({ [name]: answer });
/**
 * `['art', 'health']` becomes "art,health" and an empty list becomes "". A skipped question gives
 * `undefined` and is not sent.
 */
const joined = (name: string) => (answer: string[] | null) => ({ [name]: answer?.join(',') });
const lowerCased = (text: unknown) => (typeof text === 'string' ? text.toLowerCase() : undefined);

/** What is no number is left out. */
function toNumber(text: unknown): number | undefined {
  // `Number` would turn both `null` and an empty text into 0, a grade nobody gave. They are made
  // `NaN` first and so end as `undefined`, like "3.5.7".
  const number = Number(text === null || text === '' ? Number.NaN : text);
  return Number.isFinite(number) ? number : undefined;
}

/** "<1,000" → 0, "5,000 - 9,999" → 5000, "15,000+" → 15000 */
function toStudentCount(label: string): number | undefined {
  // Comes before the parsing, because a text that starts with "<" would parse to `NaN`.
  if (label.startsWith('<')) return 0;
  // Only the first comma is removed, which is enough: "5,000 - 9,999" becomes "5000 - 9,999", and
  // `parseInt` stops at the space.
  const count = Number.parseInt(label.replace(',', ''), 10);
  return Number.isNaN(count) ? undefined : count;
}

/**
 * `selected` is only looked at in answers without a `type`; in the others every listed state was
 * chosen.
 */
type State = { name: string; region: string; selected?: boolean };

function toPlaces(answer: { type?: string; states?: State[] } | null): Attributes {
  // earlier versions stored every state, with a mark on the chosen ones
  const isEarlier = answer !== null && !('type' in answer);
  if (!isEarlier && answer?.type !== 'mapPick') return { geo_preference: 'proximity' };
  // For an answer with a `type` the first half of the condition is true and all states pass.
  // Without one, Montana with `selected: false` drops out and Utah with `true` stays, as "UT:Rocky
  // Mountains".
  const states = (answer.states ?? []).filter(({ selected }) => !isEarlier || selected);
  return { geo_preference: 'regional', regional_preference: states.map(({ name, region }) => `${name}:${region}`) };
}

/** By stored question: what the marketing service gets to know of the answer. */
const brazeAttributeMap: Record<string, (answer: Answer) => Attributes> = {
  graduation_year: asIs('graduation_year'),
  campus_setting: asIs('setting'),
  school_proximity: toPlaces,
  unweighted_gpa: (answer) => ({
    GPA_numerator: toNumber(answer?.numerator),
    GPA_denominator: toNumber(answer?.denominator),
  }),
  // A skipped zip code gives `null` for zip and country but an empty text for the state. The same
  // empty text stands for a zip code to which no state is found.
  zip_code: (zip) => ({
    home_zip: zip,
    home_state: zipToState(zip ?? '')?.[1] ?? '',
    home_country: zip === null ? null : 'US',
  }),
  // `['<1,000', '15,000+']` gives the preference "<1,000-15,000+" with 0 and 15000 as its limits.
  // A skipped question sends an empty list and two `null` values, which replace what was sent
  // before.
  size_of_school_range: (labels: [string, string] | null) =>
    labels
      ? {
          size_preference: [labels.join('-')],
          size_min: toStudentCount(labels[0]),
          size_max: toStudentCount(labels[1]),
        }
      : { size_preference: [], size_min: null, size_max: null },
  highschool_attended: (school) => ({
    high_school: school?.full_name ?? null,
    high_school_CEEB: school?.ceeb ?? null,
  }),
  // The answer is stored in two shapes, with the race under `race` or under `race_ethnicity`. The
  // presence of the key decides, and parts that are missing or `null` give `undefined`.
  how_do_you_identify: (answer) => ({
    gender: lowerCased(answer?.gender?.gender),
    race: lowerCased(answer && 'race' in answer ? answer.race?.race : answer?.race_ethnicity?.raceEthnicity),
    ethnicity: lowerCased(answer?.ethnicity?.ethnicity),
  }),
  self_selectivity_rating: asIs('self_selectivity_rating'),
  academic_interests: joined('academic_interests'),
  identity_classification: joined('identifying_characteristics'),
  fit_classification: joined('institution_interests'),
  criteria_interests: joined('criteria_interests'),
  mailing_address: asIs('mailing_address'),
  email_address: asIs('email_address'),
  onboarding_financial_need: asIs('financial_need'),
  international_program: asIs('international_program_openness'),
};

/** The attributes of all answers. One that can't be read costs only itself. */
export function mapToBrazeAttributes(profile: OnboardingProfile): Attributes {
  const attributes: Attributes = {};
  for (const [key, answer] of Object.entries(profile)) {
    // `Object.hasOwn` keeps a key such as `constructor` from finding an inherited function and
    // calling it as a mapper.
    if (answer === undefined || !Object.hasOwn(brazeAttributeMap, key)) continue;
    // A mapper that throws does so before `Object.assign` runs, so an unreadable answer leaves no
    // half of its attributes behind.
    try {
      Object.assign(attributes, brazeAttributeMap[key]?.(answer));
    } catch {
      console.warn(`[brazeAttributes] the answer to ${key} can't be read`);
    }
  }
  return attributes;
}

/** Tells the marketing service about the student. What isn't answered stays there as it was. */
export function setBrazeAttributes(profile: OnboardingProfile): void {
  for (const [name, value] of Object.entries(mapToBrazeAttributes(profile))) setAppendedBrazeAttribute(name, value);
}

export function setAppendedBrazeAttribute(name: string, value: MarketingAttribute | undefined): void {
  // `null` passes this check and reaches the service; only `undefined` is held back.
  if (value !== undefined) marketing.setCustomUserAttribute(name, value);
}
