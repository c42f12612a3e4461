import { expect, test } from 'vitest';
import { zipToState } from './zipToState';

test.each([
  { zip: '02139', code: 'MA' },
  // single codes that lie in a neighbour's range
  { zip: '83414', code: 'WY' },
  { zip: '20598', code: 'VA' },
  { zip: '39800', code: 'GA' },
  { zip: '00501', code: 'NY' },
  { zip: '06390', code: 'NY' },
  { zip: '05544', code: 'MA' },
  // both ends of a range belong to it
  { zip: '73199', code: 'OK' },
  { zip: '73200', code: undefined },
  { zip: '73301', code: 'TX' },
  { zip: '0213', code: undefined },
  { zip: '021390', code: undefined },
  { zip: 'ABCDE', code: undefined },
])('the ZIP code $zip lies in $code', ({ zip, code }) => {
  expect(zipToState(zip)?.[1]).toBe(code);
});
