/*
 * Plays out what becomes of a student's typed text when the stored one changes under her:
 * `keepUnstored` lets go of what is stored already, and `joinTyped` makes the text to save or show
 * from the rest.
 */
import { expect, test } from 'vitest';
import { joinTyped, keepUnstored } from './joinTyped';

// A stored text goes in front of hers only if it isn't empty, differs from hers and isn't in
// `seen`. An emptied field counts as typed, so '' over a seen 'A cat' saves ''.
test.each([
  { when: 'nothing has come since', seen: ['A cat'], text: 'A cat, far', stored: 'A cat', saved: 'A cat, far' },
  { when: 'they are stored', seen: [''], text: 'Far', stored: 'Far', saved: 'Far' },
  { when: 'the stored ones came late', seen: [''], text: 'Far', stored: 'A cat', saved: 'A cat\nFar' },
  { when: 'another phone changed them', seen: ['A cat'], text: 'Far', stored: 'Two cats', saved: 'Two cats\nFar' },
  { when: 'another phone emptied them', seen: ['A cat'], text: 'A cat, far', stored: '', saved: 'A cat, far' },
  { when: 'she typed on after saving', seen: ['', 'A', 'A cat'], text: 'A cat, far', stored: 'A', saved: 'A cat, far' },
  { when: 'she emptied what was there', seen: ['A cat'], text: '', stored: 'A cat', saved: '' },
])('what a student types is saved without a loss when $when', ({ saved, stored, text, seen }) => {
  expect(joinTyped({ text, seen: new Set(seen) }, stored)).toBe(saved);
});

test.each([
  { when: 'hers was stored', text: 'A cat', isSaved: true, stored: 'A cat', shown: 'Two cats' },
  { when: 'hers could not be stored', text: 'A cat', isSaved: true, stored: '', shown: 'Two cats\nA cat' },
  { when: 'she has typed on', text: 'A cat, far', isSaved: false, stored: 'A cat', shown: 'Two cats\nA cat, far' },
])('another phone changes the text after she pressed "Save", and $when', ({ shown, stored, text, isSaved }) => {
  // When hers was stored this is undefined, and `joinTyped` then gives the other phone's text
  // alone.
  const typed = keepUnstored({ text, seen: new Set(['', 'A cat']), isSaved }, stored);
  expect(joinTyped(typed, 'Two cats')).toBe(shown);
});
