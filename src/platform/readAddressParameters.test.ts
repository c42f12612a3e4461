/*
 * Checks how parameters are read from an address's query and fragment.
 */
import { expect, test } from 'vitest';
import { readAddressParameters } from './readAddressParameters';

// In "#/path?not=a-query" the "#" is split off first, so the "?" after it stays part of the name.
test.each([
  ['novari://#access_token=a.b-c&refresh_token=d', { access_token: 'a.b-c', refresh_token: 'd' }],
  ['novari://?error=denied&error_description=Not+now', { error: 'denied', error_description: 'Not now' }],
  ['https://app.test/signed-in?code=1#code=2&state=x%3Dy', { code: '2', state: 'x=y' }],
  ['https://app.test/#/path?not=a-query', { '/path?not': 'a-query' }],
  ['novari://', {}],
])('reads %s', (address, parameters) => {
  expect(readAddressParameters(address)).toEqual(parameters);
});
