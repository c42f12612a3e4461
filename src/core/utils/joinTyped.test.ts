import { expect, test } from 'vitest';
import { joinTyped } from './joinTyped';

test.each([
  { when: 'nothing has come since', over: 'A cat', text: 'A cat and a dog', stored: 'A cat', saved: 'A cat and a dog' },
  { when: 'they are stored', over: '', text: 'Far', stored: 'Far', saved: 'Far' },
  { when: 'the stored ones came late', over: '', text: 'Far', stored: 'A cat', saved: 'A cat\nFar' },
  { when: 'another phone changed them', over: 'A cat', text: 'Far', stored: 'Two cats', saved: 'Two cats\nFar' },
  { when: 'another phone emptied them', over: 'A cat', text: 'A cat, far', stored: '', saved: 'A cat, far' },
  { when: 'she emptied what was there', over: 'A cat', text: '', stored: 'A cat', saved: '' },
])('what a student types is saved without a loss when $when', ({ saved, stored, ...typed }) => {
  expect(joinTyped(typed, stored)).toBe(saved);
});
