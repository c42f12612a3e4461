import { expect, test } from 'vitest';
import { outsideAddress } from './outsideAddress';

test.each([
  ['https://www.school.edu/apply?year=2027', 'https://www.school.edu/apply?year=2027'],
  ['HTTP://school.edu', 'HTTP://school.edu'],
  [' mailto:admissions@school.edu ', 'mailto:admissions@school.edu'],
  ['tel:+12195550114', 'tel:+12195550114'],
  ['www.school.edu/visit', 'https://www.school.edu/visit'],
  ['javascript:alert(1)', null],
  ['\njavascript:alert(1)//https://school.edu', null],
  ['intent://scan/#Intent;scheme=zxing;end', null],
  ['file:///data/user/0', null],
  ['novari://settings', null],
  ['/explore/swipes', null],
  ['https://', null],
  ['Apply by mail', null],
  ['', null],
  [null, null],
])('%j is opened as %j', (address, opened) => {
  expect(outsideAddress(address)).toBe(opened);
});
