/*
 * Checks the scoring through its results: one profile that earns the most, one that earns nothing,
 * and a table of small profiles that pin down single rules.
 */
import { expect, test } from 'vitest';
import { calculateMatchRate, getMatchRateBreakdown } from './matchRate';

/**
 * Only the length matters to the scoring, so the entries are mere indexes.
 */
const list = (length: number) => Array.from({ length }, (_, index) => index);

/**
 * Also holds answers that look empty but count: an empty exploring_currently, a GPA numerator of
 * '0', a sai of 0 and a states field with no states in it. Nine schools and nine interests go
 * beyond their caps.
 */
const everything = {
  user_type_selection: 'hs_student',
  graduation_year: 2027,
  exploring_currently: [],
  exploring_progress: { colleges: 0 },
  know_if_colleges_applying_to: list(9),
  academic_interests: list(9),
  unweighted_gpa: { numerator: '0', denominator: '4' },
  zip_code: '46307',
  school_proximity: { states: [] },
  campus_setting: ['urban'],
  size_of_school_range: ['<1,000', '15,000+'],
  criteria_interests: ['campus'],
  identity_classification: null,
  fit_classification: ['hbcu'],
  onboarding_financial_need: 'NONE',
  how_do_you_identify: { gender: {}, race: {}, ethnicity: {} },
  sat_score: { sat: { sat_score: 400 } },
  act_score: { act: { act_score: 1 } },
  highschool_attended: {},
  onboarding_financial_sai: 0,
  onboarding_financial_parental_income_range: ['250'],
};

// Of eight further schools 4 points count, and of eight further interests 2.
test('a student who tells everything reaches 78', () => {
  expect(getMatchRateBreakdown('gpa', everything)).toMatchObject({
    progressRate: 65,
    thoroughnessBonus: 13,
    total: 78,
  });
  expect(getMatchRateBreakdown('gpa', {})).toMatchObject({ total: 0, progressFactors: [], thoroughnessFactors: [] });
});

// Each profile holds a single topic, so the rate is that topic's worth: three areas give 5 for the
// answer and 2 for the further ones.
test.each([
  { is: 'one school', profile: { know_if_colleges_applying_to: list(1) }, rate: 5 },
  { is: 'two schools', profile: { know_if_colleges_applying_to: list(2) }, rate: 6 },
  { is: 'three areas', profile: { academic_interests: list(3) }, rate: 7 },
  { is: 'a home abroad', profile: { zip_code: null, which_country_are_you_based_in: 'FR' }, rate: 0 },
  { is: 'an empty GPA', profile: { unweighted_gpa: { numerator: '', denominator: '4' } }, rate: 0 },
  { is: 'an SAT score of 0', profile: { sat_score: { sat: { sat_score: 0 } } }, rate: 0 },
  { is: 'no high school', profile: { highschool_attended: null }, rate: 0 },
  { is: 'half an identity', profile: { how_do_you_identify: { gender: {}, race_ethnicity: null } }, rate: 0 },
  { is: 'half an older identity', profile: { how_do_you_identify: { gender: {}, race: {} } }, rate: 0 },
  {
    is: 'answers of another form',
    profile: { campus_setting: 'urban', school_proximity: 'near', sat_score: 3 },
    rate: 0,
  },
])('$is is worth $rate', ({ profile, rate }) => {
  // Answers of an unexpected form must give 0 rather than throw.
  expect(calculateMatchRate(profile)).toBe(rate);
});
