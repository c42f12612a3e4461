/*
 * Checks what the saved list shows for a given view, and which entity types are offered as chips.
 * Three entries serve all the tests: two schools and one institution, with differing dates, names,
 * scores and stages. Each case states just what differs from wholeList.
 */
import { expect, test } from 'vitest';
import type { SavedEntity } from '@/services/entities/SavedEntity';
import { findEntityTypes, showEntries, stageOptions, toEntries, wholeList } from './savedList';

/**
 * Months count from 0, so 9 is October, and a higher day means saved later. The extra fields are
 * spread last and therefore win over the defaults.
 */
const save = (entityId: string, day: number, more: object = {}) =>
  ({
    entityId,
    entityType: 'school',
    name: `School ${entityId}`,
    created_at: new Date(2025, 9, day),
    ...more,
  }) as SavedEntity;

/**
 * The second argument gives stages by entity id. School 1 has been applied to, school 2 has a
 * chance but no progress, and "p" has no record.
 */
const entries = toEntries(
  [
    save('1', 1, { name: 'Alder College', score: 3 }),
    save('p', 2, { name: 'Ocean Year', entityType: 'institution', score: 5 }),
    save('2', 3, { name: '' }),
  ],
  { 1: { progress: 'Applied' }, 2: { chance: 'Reach' } },
);
/**
 * Begins with all stages and takes the named ones away, so a case reads as what the student has
 * unticked.
 */
const without = (...labels: string[]) =>
  stageOptions.filter(({ label }) => !labels.includes(label)).map(({ stage }) => stage);
const every = stageOptions.map(({ label }) => label);

test.each([
  { is: 'everything, the latest first', view: {}, shown: ['2', 'p', '1'] },
  { is: 'without submitted applications', view: { stages: without('Application Submitted') }, shown: ['2', 'p'] },
  { is: 'a programme, which has no stage', view: { stages: without(...every) }, shown: ['p'] },
  { is: 'the best rated first, unrated last', view: { sorting: 'score' }, shown: ['p', '1', '2'] },
  { is: 'by name, nameless last', view: { sorting: 'name' }, shown: ['1', 'p', '2'] },
  { is: 'schools alone', view: { entityType: 'school' }, shown: ['2', '1'] },
] as const)('the saved list shows $is', ({ view, shown }) => {
  // A case with an empty view tests wholeList as it is, whose order is the latest first.
  const ids = showEntries(entries, { ...wholeList, ...view } as typeof wholeList).map(({ entityId }) => entityId);
  expect(ids).toEqual(shown);
});

test('a chip for each kind that the stages leave over', () => {
  expect(findEntityTypes(entries, wholeList)).toEqual(['school', 'institution']);
  // Without any stage both schools drop out and the institution stays. The view asks for schools,
  // yet the chip offered is the institution's: the chosen type does not narrow the chips.
  expect(findEntityTypes(entries, { ...wholeList, stages: [], entityType: 'school' })).toEqual(['institution']);
});
