/*
 * Turns a stored profile into the texts and ticks of the GPA form, checks them and turns them back
 * into answers. readGpaForm comes first, toggleField changes the optional fields, findGpaErrors
 * decides whether the student may go on, and getGpaAnswers compares the form with the stored
 * profile. Numbers stay text until the end, so a half-typed '3.' is not rewritten. Form and
 * profile are left unchanged: an edit gives a new form.
 */
import type { GivenAnswer } from '@/services/onboarding/GivenAnswer';
import type { OnboardingProfile } from '@/services/onboarding/OnboardingProfile';

export const UNWEIGHTED_SCALE_OPTIONS = [
  { value: 4, label: '4.00' },
  { value: 12, label: '12.0' },
  { value: 100, label: '100' },
] as const;

/**
 * The union 4 | 12 | 100, so a new option above doesn't compile until WEIGHTED_MAXIMA has a
 * maximum for it.
 */
type GpaScale = (typeof UNWEIGHTED_SCALE_OPTIONS)[number]['value'];

/** Extra points for harder classes. */
const WEIGHTED_MAXIMA: Record<GpaScale, number> = { 4: 5, 12: 14, 100: 110 };

/** What a student may add, in the order in which it is listed and stored. */
export const OPTIONAL_FIELDS = [
  { id: 'sat', label: 'SAT Score' },
  { id: 'act', label: 'ACT Score' },
  { id: 'ap', label: 'AP Classes' },
  { id: 'ib', label: "I'm in an IB program" },
  { id: 'dualCredit', label: 'I have taken Dual Credit courses' },
] as const;

export type OptionalFieldId = (typeof OPTIONAL_FIELDS)[number]['id'];

/** Numbers are as typed. */
export type GpaForm = {
  unweightedGpa: string;
  unweightedGpaScale: GpaScale;
  weightedGpa: string;
  addedFields: readonly OptionalFieldId[];
  sat: string;
  act: string;
  ap: readonly string[];
  ib: { inProgram: boolean; predictedScore: string };
  dualCredit: { hasTaken: boolean; estimatedCredits: string };
};

/**
 * A missing key means no error. OqGpa counts the keys, so one must not be set to undefined or to
 * an empty text.
 */
type GpaErrors = Partial<Record<'unweightedGpa' | 'weightedGpa' | OptionalFieldId, string>>;

const NOT_ADDED = {
  sat: '',
  act: '',
  ap: [],
  ib: { inProgram: false, predictedScore: '' },
  dualCredit: { hasTaken: false, estimatedCredits: '' },
};

const toText = (value: unknown) => (value === null || value === undefined ? '' : String(value));
/**
 * [] counts as not stored, but {} counts as stored: a score object without its number still ticks
 * the field.
 */
const isStored = (answer: unknown) => (Array.isArray(answer) ? answer.length > 0 : Boolean(answer));

export function readGpaForm(profile: OnboardingProfile): GpaForm {
  const { unweighted_gpa: unweighted, sat_score, act_score, classes_ap, classes_ib, classes_dual_credit } = profile;
  // The denominator is compared as a number, so '12' finds 12. A missing one gives NaN and one
  // such as '5' matches no option; both fall back to 4.
  const scale = UNWEIGHTED_SCALE_OPTIONS.find(({ value }) => value === Number(unweighted?.denominator));
  const stored = { sat: sat_score, act: act_score, ap: classes_ap, ib: classes_ib, dualCredit: classes_dual_credit };
  return {
    unweightedGpa: toText(unweighted?.numerator),
    unweightedGpaScale: scale?.value ?? 4,
    weightedGpa: toText(profile.weighted_gpa?.numerator),
    addedFields: OPTIONAL_FIELDS.map(({ id }) => id).filter((id) => isStored(stored[id])),
    sat: toText(sat_score?.sat?.sat_score),
    act: toText(act_score?.act?.act_score),
    ap: Array.isArray(classes_ap) ? classes_ap : [],
    ib: { inProgram: classes_ib?.in_ib_program ?? false, predictedScore: toText(classes_ib?.predicted_score) },
    dualCredit: {
      hasTaken: classes_dual_credit?.dual_credit_taken ?? false,
      estimatedCredits: toText(classes_dual_credit?.estimated_credits_by_graduation),
    },
  };
}

/** Adds an optional field, or takes it away with what was entered. */
export function toggleField(form: GpaForm, id: OptionalFieldId): GpaForm {
  if (form.addedFields.includes(id)) {
    // The value has to be cleared along with the tick: findGpaErrors checks a score even when its
    // field is not ticked, so a leftover '9999' would block the button with its message hidden.
    return { ...form, [id]: NOT_ADDED[id], addedFields: form.addedFields.filter((other) => other !== id) };
  }
  // For IB and dual credit the tick is itself the answer, so they start as true with the number
  // left open. SAT, ACT and AP have nothing to preset and count as an error until they are filled
  // in.
  return {
    ...form,
    addedFields: [...form.addedFields, id],
    ...(id === 'ib' && { ib: { inProgram: true, predictedScore: '' } }),
    ...(id === 'dualCredit' && { dualCredit: { hasTaken: true, estimatedCredits: '' } }),
  };
}

/**
 * Takes '3', '3.', '3.75' and '.5', but not '', '.', '3.5.7', a sign or an exponent. Number alone
 * would take '' as 0 and '1e1' as 10.
 */
const decimal = /^(\d+\.?\d*|\.\d+)$/;
const isWithin = (text: string, least: number, most: number) =>
  decimal.test(text) && Number(text) >= least && Number(text) <= most;

/** What keeps the student from going on, by field. */
export function findGpaErrors(form: GpaForm): GpaErrors {
  const { unweightedGpa, unweightedGpaScale: scale, weightedGpa, addedFields } = form;
  const errors: GpaErrors = {};

  if (unweightedGpa === '') errors.unweightedGpa = 'Required';
  else if (!isWithin(unweightedGpa, 0, scale)) errors.unweightedGpa = `Enter a value between 0 and ${scale}`;
  const most = WEIGHTED_MAXIMA[scale];
  if (weightedGpa !== '' && !isWithin(weightedGpa, 0, most)) {
    errors.weightedGpa = `Enter a value between 0 and ${most}`;
  }

  // Digits only, so '25.5' fails although it lies within the ACT range. An empty text passes,
  // because whether a score is needed depends on the ticks, which are looked at below; an empty IB
  // prediction is allowed.
  const checkScore = (id: 'sat' | 'act' | 'ib', text: string, least: number, highest: number) => {
    if (text !== '' && !(/^\d+$/.test(text) && isWithin(text, least, highest))) {
      errors[id] = `Must be between ${least} and ${highest}`;
    }
  };
  checkScore('sat', form.sat, 400, 1600);
  checkScore('act', form.act, 1, 36);
  checkScore('ib', form.ib.predictedScore, 1, 45);
  if (addedFields.includes('sat') && form.sat === '') errors.sat = 'Enter your SAT score or remove this field';
  if (addedFields.includes('act') && form.act === '') errors.act = 'Enter your ACT score or remove this field';
  if (addedFields.includes('ap') && form.ap.length === 0) errors.ap = 'Choose your AP classes or remove this field';
  return errors;
}

const toWhole = (text: string) => (text === '' ? null : Number.parseInt(text, 10));
/**
 * The denominator is the chosen scale, also for a weighted GPA above it: '13' on scale 12 is
 * stored as '13' over '12', not over 14.
 */
const toGpa = (numerator: string, scale: GpaScale) => ({ numerator, denominator: String(scale) });

export const getUnweightedGpa = ({ unweightedGpa, unweightedGpaScale }: GpaForm) =>
  toGpa(unweightedGpa, unweightedGpaScale);

/** What to store, in this order. An answer that was given before and is gone now is cleared. */
export function getGpaAnswers(form: GpaForm, stored: OnboardingProfile): GivenAnswer[] {
  const { weightedGpa, addedFields, sat, act, ap, ib, dualCredit } = form;
  // A falsy value here means nothing to store: '' for a score, false for the others. The numbers
  // sit inside objects, so an estimate of 0 credits is still stored.
  const values: Record<OptionalFieldId, { questionKey: string; value: unknown }> = {
    sat: {
      questionKey: 'sat_score',
      value: sat && { sat: { selected_option: 'taken_sat', sat_score: toWhole(sat) } },
    },
    act: {
      questionKey: 'act_score',
      value: act && { act: { selected_option: 'taken_act', act_score: toWhole(act) } },
    },
    ap: { questionKey: 'classes_ap', value: ap.length > 0 && ap },
    ib: {
      questionKey: 'classes_ib',
      value: ib.inProgram && { in_ib_program: true, predicted_score: toWhole(ib.predictedScore) },
    },
    dualCredit: {
      questionKey: 'classes_dual_credit',
      value: dualCredit.hasTaken && {
        dual_credit_taken: true,
        estimated_credits_by_graduation: toWhole(dualCredit.estimatedCredits),
      },
    },
  };

  const answers: GivenAnswer[] = [{ questionKey: 'unweighted_gpa', answer: getUnweightedGpa(form) }];
  if (weightedGpa !== '') {
    answers.push({ questionKey: 'weighted_gpa', answer: toGpa(weightedGpa, form.unweightedGpaScale) });
  } else if (stored.weighted_gpa?.numerator) {
    answers.push({ questionKey: 'weighted_gpa', answer: null });
  }
  for (const { id } of OPTIONAL_FIELDS) {
    const { questionKey, value } = values[id];
    // A ticked field with a value is stored. Failing that, null clears an answer that was stored,
    // and a field that never was adds nothing.
    if (addedFields.includes(id) && value) answers.push({ questionKey, answer: value });
    else if (isStored(stored[questionKey])) answers.push({ questionKey, answer: null });
  }
  return answers;
}
