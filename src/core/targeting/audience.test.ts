/*
 * Runs the same audience rules through the cohort filter and the banner filter, and pins down
 * where the two agree and differ. Raw answers pass through normalizeProfileDataForBannerSegments
 * first, so the cases cover the whole way from an answer to a shown item. A case writes its rules
 * once, in the flat form of a cohort, and asRelations nests them for the banner. The tests after
 * the table take ethnicity, a profile that isn't loaded yet, and regions.
 */
import { expect, test } from 'vitest';
import type { BannerSegments } from '@/core/cms/BannerEntry';
import type { Segments } from '@/core/cms/Segments';
import { filterBannersBySegments } from './filterBannersBySegments';
import { filterByCohorts } from './filterByCohorts';
import { normalizeProfileDataForBannerSegments } from './normalizeProfileDataForBannerSegments';

/**
 * Becomes home state WY and the region West alone, since without the type mapPick only selected
 * states count. Race W and ethnicity H are read apart because race_ethnicity holds no code.
 */
const student = normalizeProfileDataForBannerSegments({
  academic_interests: ['Biology', 'Art'],
  school_proximity: {
    states: [
      { region: 'West', selected: true },
      { region: 'South', selected: false },
    ],
  },
  zip_code: '83414',
  graduation_year: 2027,
  how_do_you_identify: { gender: { code: 'F' }, race_ethnicity: {}, race: { code: 'W' }, ethnicity: { code: 'H' } },
});
/**
 * Gender, race, ethnicity and year are unknown here, so rules about them are left out, while a
 * rule about the state stays and fails.
 */
const nobodyInParticular = normalizeProfileDataForBannerSegments({});

const art = { segments_academics_lists: [{ academic: 'Art' }] };
const south = { segments_regional_lists: [{ region: 'South' }] };
const wyoming = { segments_states_lists: [{ state_code: 'WY' }] };
const women = { segments_gender_lists: [{ code: 'F', gender: 'Woman' }] };
const men = { segments_gender_lists: [{ code: 'M', gender: 'Man' }] };

type Case = { is: string; segments: Partial<Segments>; profile?: typeof student; cohort: boolean; banner: boolean };

/**
 * AND over no checks is true and OR over none is false, which decides the cases where no rule is
 * left. For the year, "2026;2027" is split at the semicolon and searched for the text 2027.
 */
const cases: Case[] = [
  { is: 'all rules that match', segments: { segment_logic: 'AND', ...art, ...wyoming }, cohort: true, banner: true },
  {
    is: 'all rules, one of which fails',
    segments: { segment_logic: 'AND', ...art, ...south },
    cohort: false,
    banner: false,
  },
  {
    is: 'any rule, one of which matches',
    segments: { segment_logic: 'OR', ...south, ...women },
    cohort: true,
    banner: true,
  },
  { is: 'any rule of none', segments: { segment_logic: 'OR' }, cohort: false, banner: false },
  {
    is: 'no rule that matches, though one does',
    segments: { segment_logic: 'NOT_ANY', ...art },
    cohort: false,
    banner: true,
  },
  { is: 'no rule that matches', segments: { segment_logic: 'NOT_ANY', ...south }, cohort: true, banner: true },
  { is: 'rules without a logic', segments: { ...south }, cohort: true, banner: true },
  { is: 'their year', segments: { segment_logic: 'AND', graduation_year: '2026;2027' }, cohort: true, banner: true },
  { is: 'an emptied year', segments: { segment_logic: 'AND', graduation_year: '' }, cohort: false, banner: false },
  {
    is: 'men, when the student kept their gender to themselves',
    segments: { segment_logic: 'AND', ...men },
    profile: nobodyInParticular,
    cohort: true,
    banner: true,
  },
  {
    is: 'a state, when the student gave no ZIP code',
    segments: { segment_logic: 'AND', ...wyoming },
    profile: nobodyInParticular,
    cohort: false,
    banner: false,
  },
];

/** The same rules as a banner carries them: each list is a relation with its fields one level down. */
const asRelations = (segments: Partial<Segments>) =>
  Object.fromEntries(
    Object.entries(segments).map(([name, value]) => [
      name,
      Array.isArray(value) ? { data: value.map((attributes) => ({ attributes })) } : value,
    ]),
  ) as BannerSegments;

/**
 * The entry stays even when its banner is filtered out, so the length of the inner list has to be
 * checked.
 */
const seesBanner = (segments: BannerSegments, profile?: typeof student) =>
  filterBannersBySegments([{ id: 1, attributes: { banner: [{ id: 1, segments }] } }], profile)[0]?.attributes.banner
    ?.length === 1;

test.each(cases)('content for $is', ({ segments, profile = student, cohort, banner }) => {
  expect(filterByCohorts([{ cohorts: [{ name: '', segments }] }], profile)).toHaveLength(cohort ? 1 : 0);
  expect(seesBanner(asRelations(segments), profile)).toBe(banner);
});

test('an ethnicity is told by its name in a cohort and by its code in a banner', () => {
  // H stands only in the ethnicity field, so the cohort matches, while the banner compares H with
  // "other" and fails.
  const segments = { segment_logic: 'AND', segments_ethnicity_lists: [{ ethnicity: 'H', code: 'other' }] };
  expect(filterByCohorts([{ cohorts: [{ name: '', segments }] }], student)).toHaveLength(1);
  expect(seesBanner(asRelations(segments), student)).toBe(false);
});

test('before the answers are loaded only content for everybody shows', () => {
  const forAll = { id: 'all', cohorts: [] };
  // Null segments would admit any student with a profile; here the missing profile alone keeps the
  // item back.
  const forSome = { id: 'some', cohorts: [{ name: '', segments: null }] };
  expect(filterByCohorts([forSome, forAll])).toEqual([forAll]);
  // An empty object still counts as segments, so this banner needs a profile.
  expect(seesBanner({})).toBe(false);
  // an entry keeps its place even when nothing of it is left
  expect(filterBannersBySegments([{ id: 1, attributes: {} }])).toEqual([{ id: 1, attributes: { banner: null } }]);
});

test.each([
  {
    is: 'picked on the map',
    answer: { type: 'mapPick', states: [{ region: 'West' }, { region: 'South' }, { region: 'West' }] },
    regions: ['West', 'South'],
  },
  { is: 'nothing picked', answer: { type: 'mapPick' }, regions: [] },
  { is: 'taken back', answer: null, regions: [] },
])('regions $is', ({ answer, regions }) => {
  // West is picked twice and kept once, in order of first appearance. The picked states carry no
  // selected flag, yet they count because of their type.
  expect(normalizeProfileDataForBannerSegments({ school_proximity: answer }).regionalPreferences).toEqual(regions);
});
