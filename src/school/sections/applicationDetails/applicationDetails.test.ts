/*
 * Checks the rules behind the application card: which deadline it shows when closed, how the
 * admission badge reads, and which requirements are listed. The helpers are plain functions, so
 * the cases run without rendering anything.
 */
import { expect, test } from 'vitest';
import type { ApplicationRequirementsRow, EssayPortal } from '@/services/applications/ApplicationRequirementsResult';
import { findHeroDeadline, getPriorityBadge, getRequirementCards, sortDeadlines } from './applicationDetails';

/**
 * The cast lets a case name just the columns it is about; the others are undefined when the
 * helpers read them.
 */
const row = (fields: Partial<ApplicationRequirementsRow>) => fields as ApplicationRequirementsRow;
/**
 * Months count from 0, so this is 15 November 2026 at ten in the morning. It is passed in so that
 * the results don't depend on the day the tests run.
 */
const today = new Date(2026, 10, 15, 10);

// In the second case a deadline dated today already counts as over, so the one of 1 January is
// chosen. In the third the later date is given first, so the answer depends on sorting by date.
test.each([
  {
    is: 'the regular one, though an early one comes first',
    dates: { ea_1_dt: '2026-12-01', regular_deadline: '2027-01-05' },
    hero: 'Regular Decision Deadline',
  },
  {
    is: 'the next early one',
    dates: { ea_1_dt: '2026-11-01', ed_1_dt: '2026-11-15', ea_2_dt: '2027-01-01' },
    hero: 'Early Action II Deadline',
  },
  {
    is: 'the first, when all are over',
    dates: { ed_1_dt: '2026-11-01', ea_1_dt: '2026-10-01' },
    hero: 'Early Action I Deadline',
  },
  { is: 'none', dates: {}, hero: undefined },
])('the closed card shows $is', ({ dates, hero }) => {
  expect(findHeroDeadline(sortDeadlines(row(dates)), today)?.type).toBe(hero);
});

test.each([
  {
    is: 'rolling with an early round',
    fields: { rolling_deadline: true, ed_1_dt: '2026-11-01' },
    badge: '✓ Early Admission',
  },
  { is: 'rolling', fields: { rolling_deadline: true }, badge: '✗ Early Admission' },
  { is: 'a priority deadline', fields: { priority: '2026-12-01' }, badge: '✓ Priority Deadline' },
  { is: 'neither', fields: {}, badge: '✗ Priority Admission' },
])('admission with $is reads "$badge"', ({ fields, badge }) => {
  const { icon, label } = getPriorityBadge(row(fields));
  // An icon other than checkMark reads as a cross here.
  expect(`${icon === 'checkMark' ? '✓' : '✗'} ${label}`).toBe(badge);
});

test('what has to be handed in: a fee of nothing is told, one that is not known is not', () => {
  // The sums run over several columns: 2 supplements and 1 portal essay make 3 essays, and a
  // counselor with 2 teachers makes 3 recommendations.
  const cards = getRequirementCards(
    row({
      supplemental_count: 2,
      nested_portal_essays: [{ essay_count: 1 } as EssayPortal],
      counselor_rec: true,
      teacher_rec_count: 2,
      FAIRTEST_OPTIONAL: 'X',
      app_fee_domestic: 0,
    }),
  );
  // "Test Optional" has no number; join turns the undefined into nothing and trim removes the
  // space left in front.
  expect(cards.map(({ number, text }) => [number, text].join(' ').trim())).toEqual([
    '3 Essays Required',
    '3 Recommendations',
    'Test Optional',
    '$0 Domestic Fee',
  ]);
  // Without a row there are still two cards, both with a 0.
  expect(getRequirementCards(undefined).map(({ number }) => number)).toEqual([0, 0]);
});
