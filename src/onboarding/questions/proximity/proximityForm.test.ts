/*
 * Checks the way from a stored answer to the form and back. The table sends answers of the present
 * and the earlier shape through `readProximityForm` and `getProximityAnswer`; the other tests
 * cover a change of option and the wish to study abroad.
 */
import { expect, test } from 'vitest';
import { chooseOption, getProximityAnswer, readProximityForm } from './proximityForm';

const montana = { name: 'MT', region: 'Rocky Mountains' };
const utah = { name: 'UT', region: 'Rocky Mountains' };
/**
 * The earlier shape lists unchosen states too, so Utah has to drop out on reading.
 */
const marked = [
  { ...montana, selected: true },
  { ...utah, selected: false },
];

// A distance of 0 must survive and not pass for a missing one. "Some miles" has no digits and
// falls back to 25. `marked.slice(1)` leaves just the unmarked Utah, so there is no answer.
test.each([
  { is: 'nothing', stored: undefined, answer: undefined },
  {
    is: 'a distance',
    stored: { type: 'closeToHome', distanceMiles: 0 },
    answer: { type: 'closeToHome', distanceMiles: 0 },
  },
  {
    is: 'states',
    stored: { type: 'mapPick', states: [montana, utah] },
    answer: { type: 'mapPick', states: [montana, utah] },
  },
  {
    is: 'an earlier distance',
    stored: { displayText: 'Within 50 miles of home' },
    answer: { type: 'closeToHome', distanceMiles: 50 },
  },
  {
    is: 'an earlier distance without a number',
    stored: { displayText: 'Some miles' },
    answer: { type: 'closeToHome', distanceMiles: 25 },
  },
  { is: 'anywhere, earlier', stored: { displayText: "I'm open to all" }, answer: { type: 'openToWherever' } },
  {
    is: 'earlier states with a text',
    stored: { displayText: 'Regions', states: marked },
    answer: { type: 'mapPick', states: [montana] },
  },
  { is: 'earlier states alone', stored: { states: marked }, answer: { type: 'mapPick', states: [montana] } },
  { is: 'earlier states, none chosen', stored: { states: marked.slice(1) }, answer: undefined },
])('a stored answer of $is is handed back as $answer', ({ stored, answer }) => {
  // `toEqual` would also fail on a `selected` mark left on a state.
  expect(getProximityAnswer(readProximityForm({ school_proximity: stored }))).toEqual(answer);
});

test('who changes to another option and back chooses the states anew', () => {
  const form = readProximityForm({ school_proximity: { type: 'mapPick', states: [montana] } });
  // `toBe` asks for the very same object: pressing the chosen option again must not clear its
  // states.
  expect(chooseOption(form, 'mapPick')).toBe(form);
  const back = chooseOption(chooseOption(form, 'closeToHome'), 'mapPick');
  // The map is chosen again, but the detour emptied its states, so an answer is missing.
  expect(getProximityAnswer(back)).toBeUndefined();
});

test('the wish to study abroad is there without a place too', () => {
  expect(readProximityForm({ international_program: true }).international).toBe(true);
});
