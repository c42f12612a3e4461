/*
 * Pins dueLabel to a fixed moment, because hours count: 5 March is 14 hours away, not yet a whole
 * day, so it reads "today".
 */
import { expect, test } from 'vitest';
import { dueLabel } from './dueLabel';

test.each([
  { due: '2026-03-03', label: '1d overdue' },
  { due: '2026-03-04', label: 'today' },
  { due: '2026-03-05', label: 'today' },
  { due: '2026-03-11', label: '6d' },
  { due: '2026-03-12', label: '7d' },
  { due: '2026-03-13', label: 'Mar 13' },
  { due: 'soon', label: null },
])('on 4 March at ten, a task due on $due reads "$label"', ({ due, label }) => {
  expect(dueLabel(due, new Date(2026, 2, 4, 10))).toBe(label);
});
