import { expect, test } from 'vitest';
import type { CmsFastTrack } from '@/core/cms/CmsSchoolRecord';
import type { ClassStanding } from '@/services/fasttrack/getClassStanding';
import type { FastTrackForm } from '../useFastTrackFormStore';
import { decideFastTrack } from './decideFastTrack';

const answers = {
  gpa: 3.6,
  outOf: 4,
  program: null,
  yearsHighSchoolMath: '3',
  yearsHighSchoolScience: '3',
  yearsHighSchoolForeignLanguage: '2',
};
const needs = (criterion_type: string, minimum_threshold: number, modifier_minimum: number | null = null) => ({
  id: '1',
  criterion_type,
  minimum_threshold,
  class_standing_modifier: 'junior',
  modifier_minimum,
});

test.each<{
  who: string;
  is: boolean;
  changes?: Partial<FastTrackForm>;
  standing?: ClassStanding | null;
  criteria?: CmsFastTrack['acceptance_criterion'];
  own?: boolean;
}>([
  { who: 'whoever is a junior, where nothing is asked', is: true },
  { who: 'a student who is none of the three', standing: null, is: false },
  { who: 'a junior below the minimum for juniors', criteria: [needs('gpa_numerator', 3, 3.7)], is: false },
  { who: 'a senior above theirs', standing: 'senior', criteria: [needs('gpa_numerator', 3, 3.7)], is: true },
  { who: 'a junior where juniors have none', criteria: [needs('gpa_numerator', 3.6)], is: true },
  { who: 'a GPA that is the minimum', changes: { gpa: 3.33 }, criteria: [needs('gpa_numerator', 3.33)], is: true },
  {
    who: '90 of 100, which is 3.5',
    changes: { gpa: 90, outOf: 100 },
    criteria: [needs('gpa_numerator', 3.51)],
    is: false,
  },
  {
    who: '"5 years or more"',
    changes: { yearsHighSchoolMath: '5+' },
    criteria: [needs('yearsHighSchoolMath', 5)],
    is: true,
  },
  { who: 'a criterion that the app does not know', criteria: [needs('essays', 1)], is: false },
  { who: 'two years of science at the strict school', own: true, changes: { yearsHighSchoolScience: '2' }, is: false },
  { who: 'three years for nursing there', own: true, changes: { program: 'BSN-Nursing' }, is: false },
  {
    who: 'enough for nursing there',
    own: true,
    changes: { program: 'BSN-Nursing', yearsHighSchoolMath: '4', yearsHighSchoolScience: '5+' },
    is: true,
  },
])('$who: accepted $is', ({ is, changes, standing = 'junior', criteria = [], own = false }) => {
  const decision = decideFastTrack({
    answers: { ...answers, ...changes },
    classStanding: standing ?? undefined,
    rules: { acceptance_criterion: criteria },
    hasOwnYearRules: own,
  });
  expect(decision).toEqual({ isAccepted: is, scholarship: is ? 0 : null });
});

const tier = (points_threshold: number, amount: number) => ({ id: '1', display_name: null, points_threshold, amount });

test.each([
  { gpa: 3.6, standing: 'senior', points: 15, amount: 2500 },
  { gpa: 3.6, standing: 'senior', points: 30, amount: 5000 },
  { gpa: 3.6, standing: 'senior', points: 35, amount: 0 },
  { gpa: 3.6, standing: 'junior', points: 30, amount: 1000 },
  { gpa: 2.9, standing: 'senior', points: 30, amount: 0 },
] as const)('a $standing with $gpa, worth $points points, gets $$amount', ({ gpa, standing, points, amount }) => {
  const band = { id: '1', criterion_type: 'gpa', minValue: 3, maxValue: 3.6 };
  const { scholarship } = decideFastTrack({
    answers: { ...answers, gpa },
    classStanding: standing,
    hasOwnYearRules: false,
    rules: {
      scholarship_points_criterion: [
        { ...band, points, class_standing_modifier: 'senior' },
        { ...band, points: 5, class_standing_modifier: null },
      ],
      scholarship_tiers: [tier(30, 5000), tier(10, 1000), tier(20, 2500)],
    },
  });
  expect(scholarship).toBe(amount);
});
