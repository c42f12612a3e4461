import { expect, test } from 'vitest';
import type { EssayPortal } from '@/services/applications/ApplicationRequirementsResult';
import {
  getAcceptancePercentage,
  getAthleticsFigures,
  getCareerFigures,
  getEssayLines,
  getGenderShares,
  getGraduationRate,
  getHousingFigures,
  getTestScores,
} from './schoolFigures';

test.each([
  [0.5, 50],
  [0.6523, 66],
  [0.55, 56],
  ['0.5' as never, 50],
  [null, 0],
])('a graduation rate of %s is %s%%', (GRS_BACH_4YR_P, percentage) => {
  expect(getGraduationRate({ GRS_BACH_4YR_P })).toBe(percentage);
});

test.each([
  [0.255, 26],
  [0.004, 0],
  [undefined, 0],
])('an acceptance rate of %s is %s%%', (ACCEPTANCE_RATE, percentage) => {
  expect(getAcceptancePercentage({ ACCEPTANCE_RATE })).toBe(percentage);
});

test('a test needs both ends of its range', () => {
  expect(getTestScores({ SAT1_COMP_25TH_P: 1200, SAT1_COMP_75TH_P: 1400, ACT_COMP_25TH_P: 24 })).toEqual([
    { test: 'SAT', range: '1200 - 1400' },
  ]);
});

const portal = (essay_count: number) => [{ essay_count } as EssayPortal];
test.each([
  { main: 1, supplemental: 2, lines: ['3 essays required', '1 main essay', '2 supplemental essays'] },
  { main: 0, supplemental: 1, lines: ['1 essay required', '1 supplemental essay'] },
  { main: 0, supplemental: null, lines: [] },
])('$main main and $supplemental supplemental essays', ({ main, supplemental, lines }) => {
  expect(getEssayLines({ nested_portal_essays: portal(main), supplemental_count: supplemental })).toEqual(lines);
});

test('an empty career path is left out, and cents are cut off', () => {
  const school = { COMMON_PATHS_1: '', COMMON_PATHS_2: 'Editor', EARLY_MEDIAN_EARNINGS: 52_300.9 };
  expect(getCareerFigures(school)).toMatchObject({
    commonPaths: ['Editor'],
    earlyEarnings: 52_300,
    jobSatisfactionRate: 0,
  });
});

test.each([
  [0.486, { women: 49, men: 51 }],
  [0, { women: 0, men: 100 }],
  [null, undefined],
])('a share of women of %s', (EN_GENDER_WMN_P, shares) => {
  expect(getGenderShares({ EN_GENDER_WMN_P })).toEqual(shares);
});

test('athletics: teams add up, the division is short, the mascot is no shout', () => {
  const school = { INTC_MEN: 10, INTC_WMN: 12, ATHLETICS_DIVISION: 'DIVISION III', MASCOT_NAME: 'RIVER OTTERS' };
  expect(getAthleticsFigures(school)).toMatchObject({ teams: 22, shortDivision: 'DIII', mascot: 'River otters' });
  expect(getAthleticsFigures({ INTC_MEN: 10 })).toMatchObject({ teams: 10, shortDivision: '', colors: [] });
});

test('housing: only two policies promise a room', () => {
  expect(getHousingFigures({ HOUS_FRSH_POLICY: 'P', HOUS_REQ_YR: '2' as never })).toMatchObject({
    policy: 'Prioritized',
    yearsRequired: 2,
  });
  expect(getHousingFigures({ HOUS_FRSH_POLICY: 'N' }).policy).toBeUndefined();
});
