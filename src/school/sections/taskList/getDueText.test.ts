/*
 * Checks the words and colour of a due date against one fixed evening.
 */
import { expect, test } from 'vitest';
import { dateUtils } from '@/core/utils/dateUtils';
import { lightTheme } from '@/design/theme/lightTheme';
import { getDueText } from './getDueText';

dateUtils.configure();
const { brand, error, success } = lightTheme.colors;

test.each([
  { due: '2026-11-14', text: 'Overdue', color: error[700] },
  { due: '2026-11-15', text: 'Overdue', color: error[500] },
  { due: '2026-11-22', text: 'Nov 22nd', color: error[500] },
  { due: '2026-11-23', text: 'Nov 23rd', color: brand.veziDudRed },
  { due: '2026-12-16', text: 'Dec 16th', color: success[500] },
])('on the evening of 15 November a task due on $due reads "$text"', ({ due, text, color }) => {
  // Date counts months from 0, so 10 is November. At 21:00 the 22nd still counts as 7 days away,
  // because getDueText counts from the start of the day.
  expect(getDueText(due, new Date(2026, 10, 15, 21))).toEqual({ text, color });
  expect(getDueText(null)).toBeUndefined();
});
