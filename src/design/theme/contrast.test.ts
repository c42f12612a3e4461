/*
 * Checks that black at the computed opacity over white leaves a grey giving about 4.5 contrast.
 */
import { expect, test } from 'vitest';
import { getContrast, getShadeOpacity } from './contrast';

test.each(['#ffffff', '#fdb768', '#a7a8aa'])('%s can be read on its shade over a white picture', (text) => {
  const grey = Math.round(255 * (1 - getShadeOpacity(text)));
  expect(getContrast(text, `rgb(${grey}, ${grey}, ${grey})`)).toBeCloseTo(4.5, 1);
});
