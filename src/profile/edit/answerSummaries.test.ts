/*
 * Checks the lines that EDITABLE_QUESTIONS makes of stored answers. Each case gives a question's
 * id, a profile with just the fields that matter, and the text expected from that question's
 * `describe`.
 */
import { expect, test } from 'vitest';
import { EDITABLE_QUESTIONS } from './answerSummaries';

/**
 * Drawn from the list itself, so a misspelt id fails the type check. Otherwise `find` would give
 * undefined, and a case that expects undefined would pass for the wrong reason.
 */
type QuestionId = (typeof EDITABLE_QUESTIONS)[number]['id'];
const describeAnswer = (id: QuestionId, profile: object) =>
  EDITABLE_QUESTIONS.find((question) => question.id === id)?.describe(profile);

// The unknown code 'gone' is dropped without a gap, and three criteria become a number. An empty
// map pick stays unanswered in spite of its `displayText`.
test.each<{ id: QuestionId; profile: object; text: string | undefined }>([
  {
    id: 'gpa',
    profile: { unweighted_gpa: { numerator: '3.8' }, act_score: { act: { act_score: 31 } } },
    text: 'GPA: 3.8/4 | ACT: 31',
  },
  { id: 'gpa', profile: { unweighted_gpa: { numerator: '' } }, text: undefined },
  { id: 'zipCode', profile: { zip_code: null, which_country_are_you_based_in: 'Norway' }, text: 'Country: Norway' },
  { id: 'selectSchools', profile: { know_if_colleges_applying_to: [{ name: 'Lakeside' }] }, text: 'Lakeside' },
  {
    id: 'whatDoYouWantToStudy',
    profile: { academic_interests: ['art', 'gone', 'health'] },
    text: 'Art, Health Sciences',
  },
  {
    id: 'criteriaInterests',
    profile: { criteria_interests: ['campus', 'career', 'area'] },
    text: '3 criteria selected',
  },
  {
    id: 'whereYouWantToStudy',
    profile: { school_proximity: { type: 'closeToHome', distanceMiles: 50 } },
    text: 'Within 50 miles of home',
  },
  {
    id: 'whereYouWantToStudy',
    profile: { school_proximity: { type: 'mapPick', states: [], displayText: 'West' } },
    text: undefined,
  },
  {
    id: 'whereYouWantToStudy',
    profile: {
      school_proximity: {
        states: [
          { name: 'OR', selected: true },
          { name: 'WA', selected: false },
        ],
      },
    },
    text: 'OR',
  },
  { id: 'financialNeed', profile: { onboarding_financial_need: 'STRONG' }, text: 'Strong financial aid needed' },
  {
    id: 'financialNeed',
    profile: { onboarding_financial_need: 'NECESSARY' },
    text: 'I have critical need for financial aid',
  },
])('$id reads "$text"', ({ id, profile, text }) => {
  // `toBe` tells undefined from an empty string, which the page would show as a blank line.
  expect(describeAnswer(id, profile)).toBe(text);
});

test('nothing is answered before the answers have loaded', () => {
  expect(EDITABLE_QUESTIONS.map(({ describe }) => describe({}))).toEqual(EDITABLE_QUESTIONS.map(() => undefined));
});
