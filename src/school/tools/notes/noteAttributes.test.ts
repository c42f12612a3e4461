/*
 * Checks the pure functions behind the notes: when there is something to save, and which keys are
 * written in which order. One stored example serves as the base for the table of changes.
 */
import { expect, test } from 'vitest';
import { getSelectedKeys, haveNotesChanged, toSelection } from './noteAttributes';

const stored = { notes: 'Great library', reasons: ['cost', 'location'] };
const selection = toSelection(stored.reasons);

// Toggling `size` on and off leaves `size: false`, which is filtered out, so both sides compare as
// "cost,location". The reversed order gives the same text, since keys are sorted first.
test.each([
  { is: 'nothing', notes: 'Great library', chosen: selection, changed: false },
  { is: 'the text', notes: '', chosen: selection, changed: true },
  { is: 'one more reason', notes: 'Great library', chosen: { ...selection, size: true }, changed: true },
  { is: 'a reason there and back', notes: 'Great library', chosen: { ...selection, size: false }, changed: false },
  { is: 'the order', notes: 'Great library', chosen: { location: true, cost: true }, changed: false },
])('a student who changed $is can save: $changed', ({ notes, chosen, changed }) => {
  expect(haveNotesChanged(stored, notes, chosen)).toBe(changed);
});

test('a school without notes starts empty, and stays as it is', () => {
  // Null notes compare as an empty text, and reasons that aren't an array count as none.
  expect(haveNotesChanged({ notes: null, reasons: 'location' }, '', toSelection('location'))).toBe(false);
});

test('a new reason follows the stored ones, and unknown ones are kept', () => {
  // "weather" isn't among the offered attributes, yet saving mustn't drop it.
  expect(getSelectedKeys({ ...toSelection(['weather', 'location']), housing: true })).toEqual([
    'weather',
    'location',
    'housing',
  ]);
});
