/*
 * Checks the merge that decides what a save stores: an answer equal to what the page showed gives
 * way to the profile's present value, and one that differs is kept as entered. The last test runs
 * `renewShown` first, because a half-failed save moves what counts as shown.
 */
import { expect, test } from 'vitest';
import { keepNewer, renewShown } from './keepNewer';

const shown = { unweighted_gpa: { numerator: 3.2, denominator: 4 }, sat_score: 1200 };
const current = { unweighted_gpa: { numerator: 3.8, denominator: 4 }, sat_score: 1300, zip_code: '46307' };

// The first row lists its keys in another order than `shown` does, so the comparison has to go by
// content.
test.each([
  {
    is: 'left as it was',
    key: 'unweighted_gpa',
    answer: { denominator: 4, numerator: 3.2 },
    stored: current.unweighted_gpa,
  },
  { is: 'empty, and was', key: 'zip_code', answer: null, stored: '46307' },
  { is: 'changed', key: 'sat_score', answer: 1250, stored: 1250 },
  { is: 'taken away', key: 'sat_score', answer: null, stored: null },
  { is: 'skipped on every device', key: 'campus_setting', answer: null, stored: null },
])('an answer that is $is, while other devices changed theirs, is stored as $stored', ({ key, answer, stored }) => {
  expect(keepNewer([{ questionKey: key, answer }], shown, current)).toEqual([{ questionKey: key, answer: stored }]);
});

test('a value that is set back to what it was, after half of a save had failed, is stored', () => {
  const [tried, failed] = [1250, { numerator: 3.9, denominator: 4 }];
  const answers = [
    { questionKey: 'sat_score', answer: tried },
    { questionKey: 'unweighted_gpa', answer: failed },
  ];
  // The score got through and the grade didn't, so `renewShown` takes over 1250 but leaves the
  // grade at 3.2.
  const stored = { ...shown, sat_score: tried };
  const setBack = { questionKey: 'sat_score', answer: shown.sat_score };
  // Against the first `shown`, 1200 would count as left and the stored 1250 would stay. Against
  // the renewed one it differs, so it goes through.
  expect(keepNewer([setBack], renewShown(shown, answers, stored), stored)).toEqual([setBack]);
});
