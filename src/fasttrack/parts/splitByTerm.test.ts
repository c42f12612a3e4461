/*
 * Checks that splitByTerm marks each match whatever its case, takes signs such as "(" literally,
 * marks nothing for an empty term, and loses no letter of the text.
 */
import { expect, test } from 'vitest';
import { splitByTerm } from './splitByTerm';

test.each([
  { text: 'St. Mary (North)', term: 'mary (', marked: ['Mary ('] },
  { text: 'Elm Elementary', term: 'ELM', marked: ['Elm'] },
  { text: 'Elm Elementary', term: 'el', marked: ['El', 'El'] },
  { text: 'Elm', term: '', marked: [] },
])('"$term" in "$text" marks $marked and keeps every letter', ({ text, term, marked }) => {
  const parts = splitByTerm(text, term);
  expect(parts.filter(({ isTerm }) => isTerm).map((part) => part.text)).toEqual(marked);
  expect(parts.map((part) => part.text).join('')).toBe(text);
});
