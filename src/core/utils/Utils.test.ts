/*
 * Pins down how places, figures, titles and failures are worded, with the edge cases where
 * rounding, odd input or missing data decide the result.
 */
import { expect, test, vi } from 'vitest';
import { RequestError } from '@/core/http/RequestError';
import { openAddress } from '@/platform/openAddress';
import { goToGoogleMaps, toTitleCase, Utils } from './Utils';

// It has to answer true: on false goToGoogleMaps throws.
vi.mock('@/platform/openAddress', () => ({ openAddress: vi.fn(async () => true) }));

test('the whole name of a place reaches the map', async () => {
  await goToGoogleMaps('Texas A&M #1, Cañon + 2=3');
  // Parsing the address undoes the escaping. A bare & or # would cut the name short, and a bare +
  // would come back as a space.
  const { searchParams } = new URL(vi.mocked(openAddress).mock.calls[0]?.[0] ?? '');
  expect(searchParams.get('query')).toBe('Texas A&M #1, Cañon + 2=3');
});

// The unit is chosen before rounding: 999999 / 100 rounds to 10000, and a tenth of that gives
// 1000k, not 1M. Likewise 1050 goes from 10.5 to 11 to 1.1k.
test.each([
  [999, '999'],
  [-5, '-5'],
  [1000, '1k'],
  [1049, '1k'],
  ['1050', '1.1k'],
  [1150, '1.2k'],
  [999_999, '1000k'],
  [1_000_000, '1M'],
  [1_000_000_000, '-'],
  ['35,200', '35.2k'],
  ['many', '-'],
  ['', '-'],
  [null, '-'],
  ['12%', '-'],
  ['1234abc', '-'],
])('%j students are shown as %s', (value, shown) => {
  expect(Utils.formatNumberToShort(value)).toBe(shown);
});

test('ordinals and thousands read as people say them', () => {
  // The remainder by 100 is checked for 11 to 13 first, so 111 ends in th but 101 in st.
  expect([0, 1, 2, 3, 4, 11, 12, 13, 21, 101, 111].map(Utils.formatOrdinal).join(' ')).toBe(
    '0th 1st 2nd 3rd 4th 11th 12th 13th 21st 101st 111th',
  );
  expect([12, 123, 1234, 1_234_567].map(Utils.formatNumberWithCommas)).toEqual(['12', '123', '1,234', '1,234,567']);
});

test.each([
  ["SAINT MARY'S-college", 'Saint Marys College'],
  ['school_of art & design', 'School Of Art Design'],
  ['école 12b', 'École 12 B'],
  ['', ''],
])('%j as a title is %j', (text, title) => {
  expect(toTitleCase(text)).toBe(title);
});

const timedOut = 'Oops! Our system timed out - try restarting the app';
const answer = (status: number, data?: unknown) => new RequestError('failed', { status, statusText: '', data });

// Status 999 stands for a RequestError without a status, 0 for any other failure.
test.each([
  {
    failure: answer(422, { error: { code: 'taken', message: 'This number is taken.' } }),
    told: { status: 422, code: 'taken', message: 'This number is taken.' },
  },
  { failure: answer(502, '<html>'), told: { status: 502, code: '', message: timedOut } },
  { failure: new RequestError('offline'), told: { status: 999, code: '', message: timedOut } },
  { failure: new TypeError('a fault of ours'), told: { status: 0, code: 'frontend_error', message: timedOut } },
])('after "$failure.message" the student is told $told', ({ failure, told }) => {
  expect(Utils.getRequestError(failure)).toEqual(told);
});
