/*
 * Checks the pure helpers behind the provider cards: collecting texts, wording costs, counts and
 * places, and choosing social links. Each test passes small hand-made objects straight to a
 * helper, so nothing is rendered.
 */
import { expect, test, vi } from 'vitest';
import type { EmergingPathwayProgram } from '@/services/entities/EmergingPathwayPayload';
import { collectTexts, costOf, countPrograms, placeOf } from './providerTexts';
import { chooseSocialLinks } from './socialLinks';

// socialLinks reads IconIndex.v2 while it loads, so the mock must contain v2. The icons themselves
// become undefined, which is why the tests compare names and not icons. Vitest hoists this call
// above the imports.
vi.mock('@/design/assets/IconIndex', () => ({ IconIndex: { v2: {} } }));

/**
 * The cast lets a test name only the fields that its helper reads.
 */
const program = (fields: Partial<EmergingPathwayProgram>) => fields as EmergingPathwayProgram;

test('a text that two programs, or two fields, have in common is one badge', () => {
  const costs = [program({ payment_options: ['grant'] }), program({ payment_options: ['grant', 'loan'] })];
  expect(collectTexts(costs, ({ payment_options }) => payment_options ?? [])).toEqual(['grant', 'loan']);
  const times = [
    program({ duration: '2 years', terms: ['Fall', '2 years'] }),
    program({ duration: null, terms: null }),
  ];
  // The fields flatten to '2 years', 'Fall', '2 years', null; the set drops the repeat and the
  // filter drops the null.
  expect(collectTexts(times, ({ duration, terms }) => [duration, ...(terms ?? [])])).toEqual(['2 years', 'Fall']);
});

// Not being paid wins over a tuition of 500, while a tuition of 0 counts as unknown and reads
// PAID, not $0.
test.each([
  { cost: { paid: true, tuition: 14800 }, shows: '$14800' },
  { cost: { paid: true, tuition: 0 }, shows: 'PAID' },
  { cost: { paid: true, tuition: undefined as never }, shows: 'PAID' },
  { cost: { paid: false, tuition: 500 }, shows: 'FREE' },
  { cost: null, shows: 'FREE' },
])('a cost of $cost reads $shows', ({ cost, shows }) => {
  expect(costOf({ program_cost: cost })).toBe(shows);
});

test('how many programs there are', () => {
  expect([[], [program({})], [program({}), program({})]].map(countPrograms)).toEqual([
    'No programs',
    '1 Program',
    '2 Programs',
  ]);
});

test.each([
  {
    is: 'a town',
    location: { type: 'In person', physical_location: { city: 'Umberfield', state: 'OH' } },
    text: 'Umberfield, OH',
  },
  { is: 'online', location: { type: 'Online' }, text: 'Online' },
  { is: 'not known', location: undefined as never, text: '' },
])('a place that is $is', ({ location, text }) => {
  expect(placeOf({ location })).toBe(text);
});

// Input order doesn't matter. After sorting, linkedin and bluesky are seventh and eighth and fall
// behind the cut at six; 'Web' goes earlier because names are matched by exact case.
test('six of eight networks are shown, and a name in capitals is none of them', () => {
  const names = ['bluesky', 'linkedin', 'facebook', 'x', 'youtube', 'tiktok', 'instagram', 'web', 'Web'];
  const links = chooseSocialLinks(names.map((name) => ({ name, url: '' })));
  expect(links.map(({ name }) => name)).toEqual(['web', 'instagram', 'tiktok', 'youtube', 'x', 'facebook']);
});
