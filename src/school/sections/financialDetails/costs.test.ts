import { expect, test } from 'vitest';
import { isInState } from './costs';

// 06390 is Fishers Island, which belongs to New York although its neighbours are in Connecticut
test.each([
  { zip: '06390', state: 'NY', inState: true },
  { zip: '06391', state: 'NY', inState: false },
  { zip: '1234', state: 'NY', inState: false },
  { zip: '90210', state: null, inState: false },
  { zip: null, state: 'NY', inState: undefined },
])('who lives at $zip is in the state of a school in $state: $inState', ({ zip, state, inState }) => {
  expect(isInState(zip, { STATE_CODE: state })).toBe(inState);
});
