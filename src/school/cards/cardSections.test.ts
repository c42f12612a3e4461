/*
 * Pins down which cards a school gets, in what order, and how high one of them is. Small partial
 * schools go through `getCardOrder`, and the resulting ids are joined with spaces so that each
 * expectation reads as one string.
 */
import { expect, test } from 'vitest';
import { type CardSchool, getCardHeight, getCardOrder } from './cardSections';

/**
 * The cast lets a case name only the fields it needs. `rest` is spread last, so it can replace the
 * defaults.
 */
const school = (schoolData: object, rest: object = {}) =>
  ({ schoolData, applicationData: null, derivedData: {}, ...rest }) as unknown as CardSchool;

const sparse = school({ NAME: 'Hill College', NET_PRICE: 0, HOUS_REQ_YR: null });
const rich = school(
  { NET_PRICE: 18_450, EN_TOT_FT_UG_N: 4000 },
  {
    applicationData: {
      ApplicationRequirementsData: [{}],
      SupplementalEssays: [{ essay_portal_or_supplemental: 'supplemental' }],
    },
  },
);

// In the third case the order lacks FinancialDetails and StudentBody: both get place 11, the
// number of sections, and the stable sort leaves them last in their default order.
test.each([
  { is: 'tells only its name', of: sparse, order: null, cards: 'Overview FastFacts Tasks' },
  {
    is: 'has more to tell',
    of: rich,
    order: null,
    cards: 'Overview FastFacts ApplicationDetails Essays FinancialDetails Tasks StudentBody',
  },
  {
    is: 'shows cards that the student never placed',
    of: rich,
    order: ['Overview', 'FastFacts', 'Tasks', 'Essays', 'ApplicationDetails'],
    cards: 'Overview FastFacts Tasks Essays ApplicationDetails FinancialDetails StudentBody',
  },
  {
    is: 'meets an order that moves the pinned cards',
    of: rich,
    order: ['Tasks', 'FastFacts', 'Overview'],
    cards: 'Overview FastFacts Tasks ApplicationDetails Essays FinancialDetails StudentBody',
  },
  {
    is: 'lacks requirements, which could not be read',
    of: school({}, { applicationData: { SupplementalEssays: undefined } }),
    order: [],
    cards: 'Overview FastFacts Tasks',
  },
])('cards of a school that $is', ({ of, order, cards }) => {
  expect(getCardOrder(of, order).join(' ')).toBe(cards);
});

test('career outcomes are higher with a ranking to show', () => {
  // Only the presence of the ranking matters for the height.
  const ranked = school({}, { derivedData: { earlyCareerSalaryRanking: { rank: 1 } } });
  expect([getCardHeight('CareerOutcomes', ranked), getCardHeight('CareerOutcomes', sparse)]).toEqual([360, 300]);
});
