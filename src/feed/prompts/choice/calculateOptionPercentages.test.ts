/*
 * Checks the shares that calculateOptionPercentages gives from counted answers, from editors'
 * weights, and with neither. Each row of the table is one case, and the shares are compared in the
 * order of the options.
 */
import { expect, test } from 'vitest';
import { calculateOptionPercentages } from './calculateOptionPercentages';

const options = (...values: (number | string | undefined)[]) =>
  values.map((choice_value, id) => ({ id, choice_display_text: 'ABCD'.charAt(id), choice_value }));
const four = options(undefined, undefined, undefined, undefined);
const stats = (total_responses: number, choice_counts: Record<string, number>) => ({
  response_stats: { total_responses, choice_counts },
});

// With answers, the student's own joins the total: the old answer Z makes it 3 of 4, so A gets 75.
// The weights 1, '2' and 4 add up to 7, which gives 14, 29 and 57. With no answers and no weights,
// four options share 100 evenly, and the choice of A changes nothing.
test.each([
  {
    is: 'others have answered',
    shown: four,
    metadata: stats(3, { A: 1, B: 1, C: 1 }),
    selected: '',
    shares: [33.3, 33.3, 33.3, 0],
  },
  {
    is: 'the student is one more',
    shown: four,
    metadata: stats(3, { A: 1, B: 1, C: 1 }),
    selected: 'D',
    shares: [25, 25, 25, 25],
  },
  {
    is: 'an old answer is no option any more',
    shown: options(1, 1),
    metadata: stats(3, { A: 3 }),
    selected: 'Z',
    shares: [75, 0],
  },
  {
    is: 'nobody has answered, but editors gave weights',
    shown: options(1, '2', 4, undefined),
    metadata: null,
    selected: '',
    shares: [14, 29, 57, 0],
  },
  { is: 'nothing is known', shown: four, metadata: stats(0, {}), selected: 'A', shares: [25, 25, 25, 25] },
])('shares when $is', ({ shown, metadata, selected, shares }) => {
  const computed = calculateOptionPercentages(shown, metadata, selected);
  expect(computed.map(({ choice_percentage }) => choice_percentage)).toEqual(shares);
});
