import { expect, test } from 'vitest';
import { getDeadlineChanges, toDeadlineRows } from './deadlineRows';

const now = new Date(2026, 10, 15, 9);
const scheduled = false;

test('a deadline is open until its own day begins', () => {
  const rows = toDeadlineRows(
    {
      deadline: {
        ed1: { date: '11/1/26', scheduled },
        ed2: { date: '1/5/27', scheduled },
        ea1: { date: '11/15/26', scheduled },
        ea2: { date: '', scheduled },
        rd: { date: 'Rolling', scheduled },
      },
    },
    now,
  );
  expect(rows.map(({ key, shownDate, isReadOnly }) => `${key} ${shownDate} ${isReadOnly}`)).toEqual([
    'ed1 NOVEMBER 1 true',
    'ed2 JANUARY 5 false',
    'ea1 NOVEMBER 15 true',
    'ea2  true',
    'rd ROLLING true',
  ]);
});

test.each([{ deadline: 'Rolling' as const }, {} as never, { deadline: { rd: null } }])(
  'without dates every row is closed: %o',
  (answer) => {
    expect(toDeadlineRows(answer, now).every(({ isReadOnly, shownDate }) => isReadOnly && !shownDate)).toBe(true);
  },
);

test('only what was switched on or off is sent', () => {
  const date = '1/5/27';
  const rows = toDeadlineRows(
    { deadline: { ed2: { date, scheduled: true }, ea2: { date, scheduled }, rd: { date, scheduled: true } } },
    now,
  );
  expect(getDeadlineChanges(rows, { ed2: false, ea2: true, rd: true })).toEqual({
    ed2: { date, action: 'remove' },
    ea2: { date, action: 'add' },
  });
});
