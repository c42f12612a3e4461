/*
 * Checks the grouping with mixed case, a digit and an accented letter.
 */
import { expect, test } from 'vitest';
import type { EntityCollection } from '@/core/cms/EntityCollection';
import { getSections } from './getSections';

test('collections stand under their first letter, in the order in which they came', () => {
  const names = ['Zebra', 'art', 'Apple', '4-H', 'Ålesund'];
  // The cast is enough because grouping reads nothing but the name.
  const collections = names.map((name) => ({ attributes: { name } }) as EntityCollection);
  // Brackets mark the letter rows, so a heading can't pass for a collection.
  const rows = getSections(collections).map((row) => (typeof row === 'string' ? `[${row}]` : row.attributes.name));
  expect(rows).toEqual(['[4]', '4-H', '[A]', 'art', 'Apple', '[Å]', 'Ålesund', '[Z]', 'Zebra']);
});
