/*
 * Scores a student's profile by running it through two tables of rules, one for answered questions
 * and one for extra details. Each rule reads the profile by itself, so the order within a table
 * affects only the order of the breakdown. getMatchRateBreakdown applies both tables and adds up
 * the points, and the smaller functions below it pick one figure from its result. Nothing is
 * stored between calls: the same profile gives the same rate.
 */
import type { OnboardingProfile } from '@/services/onboarding/OnboardingProfile';
import type { QuestionId } from './flow/questionFlow';

/**
 * All or nothing: an answer that passes the check earns the full points.
 */
type ProgressFactor = {
  questionId: QuestionId;
  points: number;
  hasSubstantiveAnswer: (profile: OnboardingProfile) => boolean;
};
/**
 * calculate may return more than maxBonus; the breakdown cuts it down.
 */
type ThoroughnessFactor = { name: string; maxBonus: number; calculate: (profile: OnboardingProfile) => number };

/**
 * Zero, an empty string, an empty list and false all count as present.
 */
const isPresent = (value: unknown) => value !== undefined && value !== null;
/**
 * For typed-in values, where an empty string means no answer but '0' is one.
 */
const isFilled = (value: unknown) => isPresent(value) && value !== '';
/**
 * Anything but an array counts as 0, so a string's length is never taken for a number of answers.
 */
const countOf = (value: unknown) => (Array.isArray(value) ? value.length : 0);
/**
 * The checks come first because "in" throws on a primitive or null. The field's value may itself
 * be null or empty.
 */
const has = (value: unknown, field: string) => typeof value === 'object' && value !== null && field in value;
/** One for each entry after the first. */
const furtherOnes = (value: unknown) => Math.max(countOf(value) - 1, 0);

/** Older answers tell race and ethnicity apart. */
function isIdentified(answer: OnboardingProfile[string]): boolean {
  // Gender is needed in both forms of the answer. Past this line the answer is known to exist.
  if (!isPresent(answer?.gender)) return false;
  // The mere presence of the field decides the form: with race_ethnicity null the answer is
  // incomplete, even if race and ethnicity are there as well.
  if (has(answer, 'race_ethnicity')) return isPresent(answer.race_ethnicity);
  return isPresent(answer.race) && isPresent(answer.ethnicity);
}

/**
 * A change of points here moves the maximum and the documented range of the rate.
 */
const PROGRESS_FACTORS: readonly ProgressFactor[] = [
  { questionId: 'userType', points: 5, hasSubstantiveAnswer: (it) => isPresent(it.user_type_selection) },
  { questionId: 'graduate', points: 5, hasSubstantiveAnswer: (it) => isPresent(it.graduation_year) },
  { questionId: 'primaryInterest', points: 5, hasSubstantiveAnswer: (it) => isPresent(it.exploring_currently) },
  { questionId: 'searchStage', points: 5, hasSubstantiveAnswer: (it) => isPresent(it.exploring_progress) },
  {
    questionId: 'selectSchools',
    points: 5,
    // The first school earns these points; further ones count as thoroughness below.
    hasSubstantiveAnswer: (it) => countOf(it.know_if_colleges_applying_to) > 0,
  },
  { questionId: 'whatDoYouWantToStudy', points: 5, hasSubstantiveAnswer: (it) => countOf(it.academic_interests) > 0 },
  { questionId: 'gpa', points: 5, hasSubstantiveAnswer: (it) => isFilled(it.unweighted_gpa?.numerator) },
  { questionId: 'zipCode', points: 5, hasSubstantiveAnswer: (it) => isFilled(it.zip_code) },
  {
    questionId: 'whereYouWantToStudy',
    points: 5,
    // An empty list of states is enough, since only the field has to be there.
    hasSubstantiveAnswer: (it) => has(it.school_proximity, 'type') || has(it.school_proximity, 'states'),
  },
  { questionId: 'campusSettings', points: 3, hasSubstantiveAnswer: (it) => countOf(it.campus_setting) > 0 },
  { questionId: 'sizeOfSchool', points: 3, hasSubstantiveAnswer: (it) => countOf(it.size_of_school_range) === 2 },
  { questionId: 'criteriaInterests', points: 3, hasSubstantiveAnswer: (it) => countOf(it.criteria_interests) > 0 },
  {
    questionId: 'interests',
    points: 3,
    // Either list will do, and a null one counts as 0.
    hasSubstantiveAnswer: (it) => countOf(it.identity_classification) + countOf(it.fit_classification) > 0,
  },
  { questionId: 'financialNeed', points: 3, hasSubstantiveAnswer: (it) => isPresent(it.onboarding_financial_need) },
  { questionId: 'identification', points: 5, hasSubstantiveAnswer: (it) => isIdentified(it.how_do_you_identify) },
];

/**
 * Missing scores end up as undefined, which is not greater than 0, so they earn nothing.
 */
const THOROUGHNESS_FACTORS: readonly ThoroughnessFactor[] = [
  { name: 'satScore', maxBonus: 2, calculate: (it) => (it.sat_score?.sat?.sat_score > 0 ? 2 : 0) },
  { name: 'actScore', maxBonus: 2, calculate: (it) => (it.act_score?.act?.act_score > 0 ? 2 : 0) },
  { name: 'highSchool', maxBonus: 1, calculate: (it) => Number(isPresent(it.highschool_attended)) },
  { name: 'additionalSchools', maxBonus: 4, calculate: (it) => furtherOnes(it.know_if_colleges_applying_to) },
  { name: 'additionalInterests', maxBonus: 2, calculate: (it) => furtherOnes(it.academic_interests) },
  {
    name: 'financialDetails',
    maxBonus: 2,
    // One point for each of the two details; an income of any form counts unless it is null or
    // undefined.
    calculate: (it) =>
      Number(isPresent(it.onboarding_financial_sai)) + Number(isPresent(it.onboarding_financial_parental_income_range)),
  },
];

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);
/**
 * Ten questions at 5 points and five at 3 make 65.
 */
const maxProgress = sum(PROGRESS_FACTORS.map(({ points }) => points));
/**
 * 2 + 2 + 1 + 4 + 2 + 2 make 13.
 */
const maxThoroughness = sum(THOROUGHNESS_FACTORS.map(({ maxBonus }) => maxBonus));

/** What the match rate is made of, factor by factor. */
export function getMatchRateBreakdown(_questionId: QuestionId, profile: OnboardingProfile) {
  const progressFactors = PROGRESS_FACTORS.filter((factor) => factor.hasSubstantiveAnswer(profile)).map(
    ({ questionId, points }) => ({ questionId, earned: points }),
  );
  // Capped before the sum: six schools are five further ones, yet earn 4. Factors that earn
  // nothing are left out of the list.
  const thoroughnessFactors = THOROUGHNESS_FACTORS.map(({ name, maxBonus, calculate }) => ({
    name,
    earned: Math.min(calculate(profile), maxBonus),
  })).filter(({ earned }) => earned > 0);

  const progressRate = sum(progressFactors.map(({ earned }) => earned));
  const thoroughnessBonus = sum(thoroughnessFactors.map(({ earned }) => earned));
  // The two maximums are fixed by the tables, whatever the profile.
  return {
    progressRate,
    thoroughnessBonus,
    progressFactors,
    thoroughnessFactors,
    total: progressRate + thoroughnessBonus,
    maxProgress,
    maxThoroughness,
  };
}

/** Points for each question with an answer that says something: 0 to 65. */
export const calculateProgressRate = (profile: OnboardingProfile): number =>
  getMatchRateBreakdown('userType', profile).progressRate;

/** Points for details beyond that: 0 to 13. */
export const calculateThoroughnessBonus = (profile: OnboardingProfile): number =>
  getMatchRateBreakdown('userType', profile).thoroughnessBonus;

/** How well the app knows a student, from 0 to 78. Shown in percent, although nobody reaches 100. */
export const calculateMatchRate = (profile: OnboardingProfile): number =>
  getMatchRateBreakdown('userType', profile).total;

/** The match rate for a screen. The question on that screen doesn't change it. */
export const useOnboardingMatchRate = (_questionId: QuestionId, profile: OnboardingProfile): number =>
  calculateMatchRate(profile);
