/*
 * Checks how entries are selected from a list, the two forms of an answer, and GraphQL queries
 * from text to result. The first tests share three hats that differ in size, flag, icon and draft
 * state; the last one brings its own content.
 */
import { expect, test } from 'vitest';
import { entry, none } from '../../demo/content/entries.ts';
import { answerGraphql } from './answerGraphql.ts';
import { selectEntries } from './selectEntries.ts';
import { toFlat, toVersion4 } from './toVersion4.ts';

/**
 * Its documentId makes it something to wrap in the older form; the formats have none and stay as
 * they are.
 */
const picture = { id: 7, documentId: 'file-7', url: '/hat.png', formats: { small: { url: '/small_hat.png' } } };
const hats = [
  { ...entry(1, 'red', { name: 'Red', size: 9, featured: true, icon: picture, sizes: [{ id: 1, size: 9 }] }) },
  { ...entry(2, 'blue', { name: 'Blue', size: 10, featured: false, icon: none, sizes: [] }) },
  { ...entry(3, 'green', { name: 'Green', size: 10, featured: false, icon: none, sizes: [] }), draft: true },
];
const names = (selection: Parameters<typeof selectEntries>[1]) =>
  selectEntries(hats, selection).entries.map(({ name }) => name);

// Flags and page numbers come as texts here, as in an address. Sizes 10 and 9 would sort the other
// way round as texts. Page 2 with one entry a page is the second published hat.
test.each([
  { asked: 'nothing: what is published', selection: {}, found: ['Red', 'Blue'] },
  { asked: 'drafts too', selection: { status: 'draft' }, found: ['Red', 'Blue', 'Green'] },
  { asked: 'a flag, as text', selection: { filters: { featured: { $eq: 'false' } } }, found: ['Blue'] },
  { asked: 'a field of a part', selection: { filters: { icon: { url: '/hat.png' } } }, found: ['Red'] },
  { asked: 'some ids', selection: { filters: { documentId: { $in: ['blue', 'pink'] } } }, found: ['Blue'] },
  { asked: 'numbers, not texts, in order', selection: { sort: ['size:desc'] }, found: ['Blue', 'Red'] },
  { asked: 'the second page', selection: { pagination: { page: '2', pageSize: '1' } }, found: ['Blue'] },
])('a list asked for $asked', ({ selection, found }) => {
  expect(names(selection)).toEqual(found);
});

test('the older form wraps what has an identity, and keeps an empty relation recognizable', () => {
  expect(toVersion4(hats[0])).toMatchObject({
    id: 1,
    documentId: 'red',
    attributes: {
      name: 'Red',
      icon: { data: { id: 7, attributes: { url: '/hat.png', formats: { small: { url: '/small_hat.png' } } } } },
      sizes: [{ id: 1, size: 9 }],
    },
  });
  // A relation to nothing gives `data: null` in the older form and plain null in the newer one.
  expect(toVersion4(hats[1])).toMatchObject({ attributes: { icon: { data: null } } });
  expect(toFlat(hats[1])).toMatchObject({ name: 'Blue', icon: null });
});

test('a query gets exactly what it asks for, with defaults, nested arguments and one of several types', () => {
  // Neither has a documentId; the fragment in the query goes by __typename alone.
  const media = [
    { __typename: 'Story', title: 'A day', slides: 3 },
    { __typename: 'Photo', title: 'The quad', width: 12 },
  ];
  const content = { schools: [{ ...entry(1, 'a', { inun_id: 5, majors: [{ id: 1 }, { id: 2 }], media }) }] };
  // No $size is given below, so it falls back to 1 and only the first of the two majors is left.
  // Only a Story is asked for its slides.
  const query = `query Find($filters: Filter, $size: Int = 1, $list: [String!]! = ["id:desc"]) {
    schools(filters: $filters, sort: $list, status: PUBLISHED) {
      number: inun_id
      majors(pagination: { pageSize: $size }) { id }
      media { title ... on Story { slides } }
      missing { id }
    }
  }`;
  expect(answerGraphql(query, { filters: { inun_id: { eq: 5 } } }, content)).toEqual({
    schools: [
      { number: 5, majors: [{ id: 1 }], media: [{ title: 'A day', slides: 3 }, { title: 'The quad' }], missing: null },
    ],
  });
  expect(answerGraphql(query, { filters: { inun_id: { eq: 6 } } }, content)).toEqual({ schools: [] });
  // The outer brace is never closed, so the reader meets the end where it expects a name.
  expect(() => answerGraphql('{ schools { inun_id }', {}, content)).toThrow('Syntax Error');
  expect(() => answerGraphql('{ hats { id } }', {}, content)).toThrow('Cannot query field "hats"');
});
