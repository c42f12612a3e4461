import { expect, test } from 'vitest';
import type { ApplicationRequirementsResult } from '@/services/applications/ApplicationRequirementsResult';
import { readApplication } from './readApplication';

test.each([
  { ACCEPTANCE_RATE: 0.39, FAIRTEST_OPTIONAL: 'X', testingPolicy: 'optional', areScoresAdvised: true },
  { ACCEPTANCE_RATE: 0.4, FAIRTEST_OPTIONAL: 'X', testingPolicy: 'optional', areScoresAdvised: false },
  { ACCEPTANCE_RATE: null, FAIRTEST_OPTIONAL: 'X', testingPolicy: 'optional', areScoresAdvised: false },
  { ACCEPTANCE_RATE: 0.2, FAIRTEST_OPTIONAL: null, testingPolicy: 'required', areScoresAdvised: false },
  { ACCEPTANCE_RATE: 0.2, FAIRTEST_OPTIONAL: 'X', TEST_BLIND: 'X', testingPolicy: 'free', areScoresAdvised: true },
])('test scores where $ACCEPTANCE_RATE get in and scores are $testingPolicy', (school) => {
  const { testingPolicy, areScoresAdvised, ...row } = school;
  const requirements = { ApplicationRequirementsData: [row] } as unknown as ApplicationRequirementsResult;
  expect(readApplication(requirements)).toMatchObject({ testingPolicy, areScoresAdvised });
});

test('a school of which nothing is known still has a page', () => {
  expect(readApplication(null)).toMatchObject({ domesticFee: null, teacherCount: 0, isCounselorRequired: false });
});
