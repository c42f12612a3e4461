/*
 * Checks how readApplication sums up a school's row and what describeMissingEssays says of its
 * portals. Both are plain functions, so the cases pass in small partial rows, cast to the full
 * types, and compare the result.
 */
import { expect, test } from 'vitest';
import type { ApplicationRequirementsResult, EssayPortal } from '@/services/applications/ApplicationRequirementsResult';
import { describeMissingEssays, readApplication } from './readApplication';

// 0.39 and 0.4 pin the limit: only a rate below 0.4 counts as selective. In the last case both
// marks are set, so the policy is 'free' while scores are still advised.
test.each([
  { ACCEPTANCE_RATE: 0.39, FAIRTEST_OPTIONAL: 'X', testingPolicy: 'optional', areScoresAdvised: true },
  { ACCEPTANCE_RATE: 0.4, FAIRTEST_OPTIONAL: 'X', testingPolicy: 'optional', areScoresAdvised: false },
  { ACCEPTANCE_RATE: null, FAIRTEST_OPTIONAL: 'X', testingPolicy: 'optional', areScoresAdvised: false },
  { ACCEPTANCE_RATE: 0.2, FAIRTEST_OPTIONAL: null, testingPolicy: 'required', areScoresAdvised: false },
  { ACCEPTANCE_RATE: 0.2, FAIRTEST_OPTIONAL: 'X', TEST_BLIND: 'X', testingPolicy: 'free', areScoresAdvised: true },
])('test scores where $ACCEPTANCE_RATE get in and scores are $testingPolicy', (school) => {
  // Takes the expected values off, so that the row holds only the school's own fields.
  const { testingPolicy, areScoresAdvised, ...row } = school;
  const requirements = { ApplicationRequirementsData: [row] } as unknown as ApplicationRequirementsResult;
  expect(readApplication(requirements)).toMatchObject({ testingPolicy, areScoresAdvised });
});

test('a school of which nothing is known still has a page', () => {
  expect(readApplication(null)).toMatchObject({ domesticFee: null, teacherCount: 0, isCounselorRequired: false });
});

/**
 * Without a count, essay_count is undefined, which has to be treated like 0; 'Paper' below tests
 * that.
 */
const portal = (portal_name: string, essay_count?: number) => ({ portal_name, essay_count }) as EssayPortal;
test.each([
  { portals: [portal('Common App', 1)], says: 'This school takes the Common App essay' },
  {
    portals: [portal('Common App', 1), portal('State Apply', 2)],
    says: 'This school takes the Common App essay or the State Apply essays',
  },
  { portals: [portal('Plain Form', 0), portal('Paper')], says: 'This school has no essay requirements' },
  { portals: null, says: 'This school has no essay requirements' },
])('a school without essays of its own: "$says"', ({ portals, says }) => {
  expect(describeMissingEssays({ nested_portal_essays: portals }).description).toBe(says);
});
